/*
 * Draws the account card for the region and the language. The region row leads to the country
 * screen, while the language buttons report a press to the parent through `setLang` and mark the
 * pressed one at once. The parent owns the real language, and this card keeps no more than the
 * press that runs ahead of it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { UserCustomHead } from '@/screens/account/shared/UserCustomHead';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { CardRow } from './CardRow';
import { languageRows } from './languageRows';

type LanguageProps = {
  lang: string;
  langs: readonly string[];
  /** The pressed language is marked already: `cancel` marks `lang` again. */
  setLang: (code: string, cancel: () => void) => void;
};

type Props = LanguageProps & { country?: string; currencyId?: string };

function Languages({ lang, langs, setLang }: LanguageProps) {
  // Undefined until a press, and again after a cancel; in both cases the mark falls back to
  // `lang`. While it is set it wins over `lang`, even if `lang` changes.
  const [pressed, setPressed] = useState<string>();
  const marked = pressed ?? lang;

  // Marks first and asks afterwards, so the button answers at once. The parent must call the
  // second argument if the change does not go through, or the mark stays on the refused language.
  function press(code: string) {
    setPressed(code);
    setLang(code, () => setPressed(undefined));
  }

  // `languageRows` counts in em, hence the division of the width by `em(1)`. Seven codes on 30 em
  // come back as rows of four and three, and `flex1` shares each row evenly among its buttons.
  return (
    <View role="radiogroup" style={styles.languages}>
      {languageRows(langs, vw() / em(1)).map((codes) => (
        <View key={codes[0]} style={styles.languageRow}>
          {codes.map((code) => (
            <View key={code} style={css.flex1}>
              <OstrelButton
                role="radio"
                aria-checked={code === marked}
                aria-label={code.toUpperCase()}
                translated
                squared
                fullWidth
                halfPad
                variant="light"
                title={code.toUpperCase()}
                icon={code === marked ? { name: 'check', size: em(1) } : undefined}
                iconRight
                buttonStyle={[styles.language, code !== marked && styles.unmarked]}
                onPress={() => press(code)}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

export function UserCardRegion({ country, currencyId, ...languages }: Props) {
  // 'Polska' and 'PLN' give 'Polska - PLN', and one part alone stands without the dash. With
  // neither, the row gets a blank title and the loader is drawn with it.
  const title = [country, currencyId].filter(Boolean).join(' - ');
  return (
    <AccountCard title="user.preferences.region">
      <View>
        <CardRow
          isFirst
          translated
          icon={icons.get('user.region')}
          title={title || ' '}
          onPress={() => NavigationService.navigate('region')}
        />
        {!title && <FSLoading style={styles.cover} />}
      </View>
      <OstrelText p4 grey left style={styles.hint}>
        user.region_hint
      </OstrelText>
      <UserCustomHead title="user.preferences.lang" />
      <Languages {...languages} />
    </AccountCard>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%' },
  hint: { marginHorizontal: em(1), marginBottom: em(0.5) },
  languages: { padding: em(1), gap: em(1) },
  languageRow: { ...row, gap: em(1) },
  language: { paddingLeft: 0, paddingRight: 0 },
  unmarked: { backgroundColor: palette.light, borderColor: palette.light },
});
