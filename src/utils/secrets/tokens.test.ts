import { createHash } from 'node:crypto';
import fc from 'fast-check';
import { codeLetter } from '@/utils/text/codeLetter';
import { decryptPass, encryptPass } from './password';
import { md5, nextID, randomToken, saltyToken, token } from './tokens';

const LOGIN = 'anna@shopper.example';

test('tokens are the texts that the server expects', () => {
  expect(token('abc')).toBe('r8uTLvvJu9WAtSwT');
  expect(token('abc', 4)).toBe('080l');
  expect(token('abc', '4.7')).toBe('080l');
  expect([token('abc', 'x'), token('abc', null)]).toEqual([token('abc'), token('abc')]);
  expect(token('abc', 0)).toHaveLength(1);
  expect(saltyToken('hasło', LOGIN, 32)).toBe(token(`${token(LOGIN, LOGIN.length)}hasło`, 32));
  expect(saltyToken('abc')).toBe(token(`${token('', 0)}abc`));
  expect(md5('żółć 🔑')).toBe(createHash('md5').update('żółć 🔑').digest('hex'));
});

test('ids do not repeat', () => {
  const first = nextID();
  expect(nextID('k')).toBe(`k${first + 1}`);
  expect(new Set(Array.from({ length: 200 }, () => randomToken())).size).toBe(200);
});

test('a remembered password comes back, whatever it begins with', () => {
  const examples: [string][] = [['32'], ['3232abc'], ['1'], ['zażółć 🔑'], ['x'.repeat(256)]];
  fc.assert(
    fc.property(
      fc.string({ minLength: 1 }),
      (password) => decryptPass(LOGIN, encryptPass(LOGIN, password)) === password,
    ),
    { examples, numRuns: 30 },
  );
});

test('what cannot be read back gives a wrong password, and what cannot be stored throws', () => {
  expect(decryptPass('other', encryptPass(LOGIN, 'secret'))).toBe(token('other'));
  expect(decryptPass(LOGIN, encryptPass(LOGIN, ''))).toBe(token(LOGIN));
  expect(() => encryptPass(LOGIN, 'x'.repeat(257))).toThrow();
});

test('only known letters on known grids can be drawn', () => {
  expect([codeLetter('L'), codeLetter('Q'), codeLetter('L', '5x5')]).toEqual([
    [1, 4, 7, 8, 9],
    [9, 99, 999],
    undefined,
  ]);
});
