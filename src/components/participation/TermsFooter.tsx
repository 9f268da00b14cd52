/*
 * Keeps the consent to a programme's terms in a hook and draws it as a switch, the terms and a
 * join button. The hook's result is exactly the footer's props, so one call can feed several
 * footers, which then switch and turn red together. A press on the button either runs the caller's
 * `join` or marks the consent as refused, and the next change of the switch clears that mark.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelSwitch } from '@/components/forms/controls/OstrelSwitch';
import { _, translateDynamic } from '@/i18n/translate';
import { toast } from '@/runtime/toast';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { autoUrl } from '@/utils/text/markup';

const { footer } = css.participation;

/** A programme's terms, with a link that leaves the app. */
export const termsText = (prefix: string) =>
  autoUrl(translateDynamic(`${prefix}.regulations`), { external: true });

/** The consent to the terms, which several footers of one page may share. */
export function useTerms(prefix: string, join: () => unknown, acceptedAtFirst = false) {
  // `acceptedAtFirst` counts on the first render only; a later change of it leaves the switch as
  // it is.
  const [accepted, setAccepted] = useState(acceptedAtFirst);
  const [refused, setRefused] = useState(false);
  return {
    prefix,
    accepted,
    refused,
    onChange(value: boolean) {
      setAccepted(value);
      setRefused(false);
    },
    onJoin() {
      // The result of `join` is passed on, so a promise from it reaches the button's `onPress`.
      if (accepted) return join();
      setRefused(true);
      return toast(`${prefix}.accept_regulations`, 'short');
    },
  };
}

export function TermsFooter({ prefix, accepted, refused, onChange, onJoin }: ReturnType<typeof useTerms>) {
  return (
    <View>
      <View style={[footer.regulations, { columnGap: em(1) }]}>
        <OstrelSwitch
          aria-label={_('actions.accept_terms')}
          value={accepted}
          error={refused}
          errorColor={refused ? palette.iRed : palette.inactive}
          onChange={onChange}
        />
        <View style={css.flex1}>
          <OstrelTextTranslated p3 left>
            {termsText(prefix)}
          </OstrelTextTranslated>
        </View>
      </View>
      <OstrelButton fullWidth title={`${prefix}.button`} containerStyle={footer.button} onPress={onJoin} />
    </View>
  );
}
