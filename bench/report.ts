/** How often a timing is taken. Its figure is the median. */
export const ROUNDS = Number(process.env.ROUNDS ?? 5);

/** Prints a figure beside the most that it may be. */
export function report(what: string, figure: number, budget: number, unit = '') {
  const amount = (value: number) => `${Number(value.toFixed(1))} ${unit}`.trim().padStart(10);
  console.log(
    `\n${what.padEnd(62)}${amount(figure)}   budget${amount(budget)}   ${figure <= budget ? 'met' : 'MISSED'}`,
  );
}

export function percentile(values: number[], share: number) {
  return [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;
}

export const median = (values: number[]) => percentile(values, 0.5);
