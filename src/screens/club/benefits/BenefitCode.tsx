/*
 * Shows a club benefit's code, or a button that fetches it. `reveal` takes no code from its
 * request: the code is read from the `benefit` prop, and the card changes once the prop carries
 * one. From then on a press copies the code and a long press shares it.
 */
import { useState } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { alert } from '@/components/modals/alertShortcuts';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { share } from '@/platform/share/share';
import { copyWithToast } from '@/runtime/copyWithToast';
import { toast } from '@/runtime/toast';
import { useAppDispatch } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import type { ClubBenefit } from '@/store/ostrelClub/state';
import { css } from '@/styles/css';
import { icos } from '@/styles/units';
import { throws } from '@/utils/async/callbacks';
import { awaitSomeTime } from '@/utils/time/durations';
import { handOver } from './handOver';

const look = css.ostrel_club.benefits.card;
/**
 * Waited before the request is sent, so the button shows its loading for at least this long, even
 * when the answer is quick.
 */
const REVEAL_DELAY_MS = 500;

/** The member's personal code, or the button that asks for it. */
export function BenefitCode({
  benefit: { id, code, codeEndDate, hasBenefitCodes },
}: {
  benefit: ClubBenefit;
}) {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);

  // The button is disabled while this runs, which keeps a second press from asking for another
  // code. A message in the answer is shown as a toast, an error as an alert.
  async function reveal() {
    setLoading(true);
    try {
      await awaitSomeTime(REVEAL_DELAY_MS);
      const { message } = await dispatch(ostrelClubActions.getBenefitCode(id, throws));
      if (message) toast(message);
    } catch (error) {
      alert(getTranslatedOrNot(error));
    }
    // Also reached after an error, so that the button can be pressed again.
    setLoading(false);
  }

  // Without a code there is a button only if the benefit hands out codes; otherwise nothing is
  // drawn.
  if (!code)
    return hasBenefitCodes ? (
      <OstrelButton
        fullWidth
        title="oc_benefits.show_code"
        loading={loading}
        disabled={loading}
        containerStyle={look.button}
        onPress={reveal}
      />
    ) : null;

  // The title is the code itself and not a translation key, hence `translated`, and
  // `upper={false}` leaves its letter case alone. The end date gets a line only when there is one.
  return (
    <>
      <OstrelButton
        fullWidth
        translated
        iconRight
        upper={false}
        variant="white"
        title={code}
        icon={<Icon icon="copy" size={icos.smaller} containerStyle={look.icon} />}
        activeOpacity={0.25}
        containerStyle={look.button}
        buttonStyle={look.button_copy}
        onPress={() => copyWithToast(code)}
        onLongPress={() => handOver(() => share({ message: code }))}
      />
      {codeEndDate ? (
        <OstrelTextTranslated p3 left style={look.button}>
          {_('oc_benefits.code_end_date', [codeEndDate])}
        </OstrelTextTranslated>
      ) : null}
    </>
  );
}
