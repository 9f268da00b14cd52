/*
 * Starts the sandbox server, on port 4300 unless `PORT` is set, and prints its address with the
 * member's login.
 */
import { sampleAccounts } from './data/sampleAccounts';
import { startSandbox } from './server';

const port = Number(process.env.PORT ?? 4300);
/**
 * Unset, zero and non-numeric values all become `undefined`.
 */
const metroPort = Number(process.env.METRO_PORT) || undefined;

startSandbox({ port, metroPort }).then(({ origin }) => {
  const { email, password } = sampleAccounts.member;
  console.log(`Ostrel is running at ${origin}\nSample login: ${email} / ${password}`);
});
