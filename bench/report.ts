/** Prints a figure beside the most that it may be. */
export function report(what: string, figure: number, budget: number, unit = '') {
  const amount = (value: number) => `${Number(value.toFixed(1))} ${unit}`.trim().padStart(10);
  console.log(
    `\n${what.padEnd(58)}${amount(figure)}   budget${amount(budget)}   ${figure <= budget ? 'met' : 'MISSED'}`,
  );
}

export function percentile(values: number[], share: number) {
  return [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;
}
