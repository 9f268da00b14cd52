import { flag, id, listOf, number, plain, type Read, type Shape, shape, text } from './readers';

const lineFields = { text, bold: flag, upper: flag, color: text, fontSize: plain };
export type LandingLine = Shape<typeof lineFields>;

const landingButton = shape({
  ...lineFields,
  title: text,
  /** How many buttons share the row that this one opens: 1, 2 or 3. */
  size: number,
  bg: text,
  opacity: number,
  border: text,
  /** A deep link. */
  onPress: text,
});
export type LandingButton = Read<typeof landingButton>;

/** A landing page of the first format. */
export const oldLandingPage = shape({
  img: text,
  text: shape({ lines: listOf(shape(lineFields)), bg: text, color: text, fontSize: plain }),
  buttons: listOf(landingButton),
  buttonsHaveBg: flag,
});
export type WireOldLandingPage = Read<typeof oldLandingPage>;

export const faqSection = shape({
  id,
  title: text,
  icon: text,
  icon_data_image: text,
  questions: listOf(shape({ id, question: text, answer: text })),
});
export type WireFaqSection = Read<typeof faqSection>;

export const siteFields = { title: text, body: text };
export type WireSite = Shape<typeof siteFields>;
