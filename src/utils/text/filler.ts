import { capitalize } from 'es-toolkit';
import { random } from '@/utils/numbers/random';

const VOWELS = 'aeiouy';
const CONSONANTS = 'bcdfghjklmnpqrstvwxz';

export const getLettersForRandoms = () => ({ a: VOWELS.repeat(20), b: CONSONANTS.repeat(10) });

const randomLetter = (vowel: boolean) => getLettersForRandoms()[vowel ? 'a' : 'b'].charAt(random(0, 52));
const randomCount = (least: number, most: number) => random(least, Math.max(least, most));

/** A pronounceable word. The length is drawn anew before each letter, which favours short words. */
export function randomWord(minLetters = 4, maxLetters = 10): string {
  let word = randomLetter(random(0, 1) === 0);
  while (word.length < randomCount(minLetters, maxLetters)) word += randomLetter(word.length % 2 === 0);
  return word;
}

export function randomSyllable(minLetters = 2, maxLetters = 5): string {
  const letters = [...randomWord(minLetters, maxLetters)];
  if (letters.length > 1 && !letters.some((letter) => VOWELS.includes(letter))) {
    letters[random(0, letters.length - 1)] = VOWELS.charAt(random(0, VOWELS.length - 1));
  }
  return letters.join('');
}

export function randomSentence(minWords = 4, maxWords = 10, minLetters = 4, maxLetters = 10): string {
  const count = randomCount(minWords, maxWords);
  const words = Array.from({ length: count }, () => {
    const word = randomWord(minLetters, maxLetters);
    return count > 5 && random(1, 5) === 1 ? `${word} ${randomSyllable(1, 2)}` : word;
  });
  return capitalize(words.join(' '));
}
