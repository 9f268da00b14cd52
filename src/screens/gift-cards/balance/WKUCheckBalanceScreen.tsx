/*
 * Asks for a gift card's data and then shows the card's details in the same place. check sends the
 * form, the store keeps the answer as last_card_info, and showDetails records that a check went
 * through during this visit. The details need that flag together with a stored card that is_ok and
 * has a number. Resetting the stored card is therefore enough to bring the form back, even though
 * the flag stays true.
 */
import { useState } from 'react';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { inputs } from '@/components/forms/inputs';
import type { FormValues } from '@/components/forms/types';
import { alert } from '@/components/modals/alertShortcuts';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { CardFormPage } from '@/screens/gift-cards/shared/CardFormPage';
import { Intro } from '@/screens/gift-cards/shared/Intro';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { wkuActions } from '@/store/wku/actions';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { throws } from '@/utils/async/callbacks';
import { CardDetails } from './CardDetails';

const FOCUS_DELAY_MS = 500;

export function WKUCheckBalanceScreen({ componentId }: ScreenProps<'wku_check_balance'>) {
  const dispatch = useAppDispatch();
  // Serves both views: it feeds the details, and its number prefills the form when the user
  // returns to the screen.
  const card = useAppSelector((state) => state.wku.last_card_info);
  // The stored card outlives the visit, but its funds show only to someone who has just given the PIN.
  const [showDetails, setShowDetails] = useState(false);
  useDebugName('wku_check_balance', { showDetails });

  async function check(values: FormValues<typeof inputs.prepaid_card>) {
    const { is_ok, message } = await dispatch(wkuActions.checkPrepaidCard(values, throws));
    // A refusal with a message is shown and leaves the flag as it was. Without a message the flag
    // is set, but the render still asks for card.is_ok before it shows any details.
    if (!is_ok && message) alert(message);
    else setShowDetails(true);
  }

  // Testing card.number does not narrow the type of card as a whole, so the number is written into
  // the copy again to meet the props of CardDetails.
  return (
    <AnimatedView style={css.flex1}>
      {showDetails && card.is_ok && card.number ? (
        <CardDetails
          card={{ ...card, number: card.number }}
          onCheckAnother={() => dispatch(wkuActions.resetPrepaidCard())}
        />
      ) : (
        <CardFormPage
          id="wku_check_balance"
          inputs={inputs.prepaid_card}
          initialVals={{ number: card.number }}
          focusAfter={FOCUS_DELAY_MS}
          header={<Intro title="wku.check_balance.title" desc="wku.check_balance.desc" />}
          footer={
            <OstrelLink
              noPad
              book
              title="wku.check_balance.remind_pin"
              route="wku_remind_pin"
              containerStyle={{ alignSelf: 'flex-end', marginTop: em(0.5) }}
            />
          }
          onSubmit={check}
          onCancel={() => NavigationService.back(componentId)}
        />
      )}
    </AnimatedView>
  );
}
