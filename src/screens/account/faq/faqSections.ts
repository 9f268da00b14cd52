import { sum } from 'es-toolkit';
import type { WireFaqSection } from '@/api/wire/info';
import { em } from '@/styles/units';

/** The sections that have a question or an answer holding the query, with those questions only. */
export function getSections(faq: readonly WireFaqSection[], query: string) {
  const matches = (text: string) => text.toLowerCase().includes(query.toLowerCase());
  return faq
    .map(({ title = '', id = title, questions = [], ...section }) => ({
      ...section,
      id,
      title: title.trim(),
      questions: questions
        .map(({ question = '', answer = '' }) => ({ title: question.trim(), content: answer.trim() }))
        .filter(({ title, content }) => matches(title) || matches(content)),
    }))
    .filter(({ questions }) => questions.length > 0);
}

export type ShownSection = ReturnType<typeof getSections>[number];

/** Where a section starts, given the heights of those above it. */
export function sectionOffset(heightsAbove: number[]) {
  const top = sum(heightsAbove);
  return top + Math.min(top, em(1));
}
