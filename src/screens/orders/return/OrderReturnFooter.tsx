/*
 * Lets the shopper choose, for one order line, how many pieces go back, why, and with what
 * comment. The footer keeps none of this itself: it draws what `choice` holds, and each pick
 * leaves through `onChange` as a ReturnFormChange. Quantity and reason are picked in native
 * selectors, while the comment is typed in place. The quantity row appears only for more than one
 * piece, and the comment field only for a reason with `is_comment`.
 */
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { OrderItemRecord } from '@/api/records/order';
import type { WireReturnReason } from '@/api/wire/order';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { Form } from '@/components/forms/Form';
import type { FormInputs } from '@/components/forms/types';
import { openNativeSelector } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { noFlex } from '@/styles/fragments';
import type { LineChoice, ReturnFormChange } from './returnForm';

/**
 * `choice` is undefined until something has been picked for the line.
 */
export type ReturnLineProps = {
  line: OrderItemRecord;
  choice?: LineChoice;
  reasons: readonly WireReturnReason[];
  onChange: (change: ReturnFormChange) => void;
};

const COMMENT_FORM = {
  reason: {
    placeholder: 'order.return.other_reason',
    multiline: true,
    returnKeyType: 'done',
    submitBehavior: 'blurAndSubmit',
  },
} satisfies FormInputs;

/** Reports every keystroke, so that a comment typed just before sending is sent. */
function ReasonInput({ value = '', onChange }: { value?: string; onChange: (text: string) => void }) {
  // With no submit button, onSave is the way out for the text. The field name it passes is
  // ignored, as the form has one field.
  return (
    <Form
      inputs={COMMENT_FORM}
      initialVals={{ reason: value }}
      onSave={(_name, text) => onChange(String(text))}
      hideSubmitButton
      dontSubmit
      showLoader={false}
      containerStyle={styles.comment}
    />
  );
}

/**
 * Pass undefined, not an empty text, when nothing is chosen: only null or undefined makes the
 * title fall back to the prompt.
 */
function ChoiceRow({ chosen, prompt, onPress }: { chosen?: string; prompt: string; onPress: () => void }) {
  return (
    <OstrelClickableItem
      translated
      fontSizeLevel={3}
      title={chosen ?? prompt}
      leftChecked={Boolean(chosen)}
      arrowDir={chosen ? 'none' : 'down'}
      onPress={onPress}
      style={styles.row}
    />
  );
}

export function OrderReturnFooter({
  line,
  choice: { count, reason, comment } = {},
  reasons,
  onChange,
}: ReturnLineProps) {
  // A line without a count is taken as one piece, which hides the quantity row.
  const { count: pieces = 1 } = line;

  function changeCount() {
    // range leaves out its end, hence the + 1: a line of 3 pieces offers 1, 2 and 3.
    const options = range(1, pieces + 1).map((id) => ({ id, name: String(id) }));
    // The id 0 matches none of the options, which start at 1, and so stands for no choice yet.
    openNativeSelector(
      { id: count ?? 0 },
      options,
      ({ id }) => onChange({ type: 'changeCount', line, count: id }),
      {
        props: { title: 'order.return.choose_qty', sorted: false },
      },
    );
  }

  function changeReason() {
    // Each option carries its whole reason, so that the form stores `is_comment` and the title
    // along with the id.
    const options = reasons.map((one) => ({
      id: one.id,
      name: one.title,
      props: { upper: false },
      reason: one,
    }));
    openNativeSelector(
      { id: reason?.id },
      options,
      (option) => onChange({ type: 'setReason', line, reason: option.reason }),
      {
        props: { title: 'order.return.choose_reason', sorted: false },
      },
    );
  }

  // The key gives the comment field a fresh start for each reason. The form takes its text as an
  // initial value, so the old comment could otherwise stay in view after changeForm has dropped
  // it.
  return (
    <View>
      {pieces > 1 && (
        <ChoiceRow
          chosen={count ? _('order.return.item_count', [count]) : undefined}
          prompt={_('order.return.choose_qty')}
          onPress={changeCount}
        />
      )}
      <ChoiceRow chosen={reason?.title} prompt={_('order.return.choose_reason')} onPress={changeReason} />
      {reason?.is_comment ? (
        <ReasonInput
          key={reason.id}
          value={comment}
          onChange={(text) => onChange({ type: 'setComment', line, comment: text })}
        />
      ) : null}
    </View>
  );
}

const { input } = css.order.return;

const styles = StyleSheet.create({
  row: { ...input, ...noFlex, marginLeft: 0, marginRight: 0 },
  comment: { marginBottom: input.marginBottom },
});
