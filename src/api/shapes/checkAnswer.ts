import { pick } from 'es-toolkit';
import type { Endpoints } from '@/api/endpoints/table';
import type { AnyRecord } from '@/utils/typeTests';
import { accountShapes } from './account';
import { cartShapes } from './cart';
import { catalogueShapes } from './catalogue';
import { checkoutShapes } from './checkout';
import { clubShapes } from './club';
import type { AnswerShapes } from './common';
import { orderShapes } from './orders';
import { pageShapes } from './pages';
import { productShapes } from './product';
import { type Reader, readFields } from './readers';
import { resaleShapes } from './resale';
import { marketingShapes, programmeShapes, sessionShapes } from './services';
import { streetwearShapes } from './streetwear';

const SHAPES: Partial<Record<string, Record<string, Reader<unknown>>>> = {
  ...accountShapes,
  ...cartShapes,
  ...catalogueShapes,
  ...checkoutShapes,
  ...clubShapes,
  ...marketingShapes,
  ...orderShapes,
  ...pageShapes,
  ...productShapes,
  ...programmeShapes,
  ...resaleShapes,
  ...sessionShapes,
  ...streetwearShapes,
} satisfies AnswerShapes<Endpoints>;

/**
 * The answer with every field of its wire type as that type says. Inside it, what does not fit is left out or
 * replaced. An answer whose own field is something else throws: without it, it could pass for an empty cart.
 */
export function checkAnswer(path: string, method: string, answer: AnyRecord) {
  const [name, item] = path.split('/');
  const fields = SHAPES[`${name}:${method}${item ? ':id' : ''}`];
  if (!fields) return answer;

  const checked = readFields(answer, fields);
  if (!checked) throw new TypeError('A needed field is unreadable');
  const lost = Object.keys(fields).find((field) => answer[field] && !(field in checked));
  if (lost) throw new TypeError(`"${lost}" is unreadable`);
  // What the answer lacks stays missing: the caller says which fields it cannot do without.
  return pick(checked, Object.keys(answer));
}
