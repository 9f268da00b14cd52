/*
 * Draws a section heading whose fixed height can also be read from outside, as a property of the
 * component.
 */
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';

/** The heading of a letter-indexed section. */
export function ListTitleRow({ title }: { title: string }) {
  return (
    <OstrelTextTranslated
      h1
      left
      role="heading"
      style={[css.designers.letter_label, { height: ListTitleRow.HEIGHT }]}
    >
      {title}
    </OstrelTextTranslated>
  );
}

ListTitleRow.HEIGHT = 40;
