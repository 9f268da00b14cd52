/*
 * Offers suggestions as the user types and passes the typed or picked text to onSearch. The two
 * texts are kept apart: the field shows the pick if there is one, while the suggestions follow the
 * typed text. The form does not close itself; the map screen removes it once a search finds a
 * place or the user cancels.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelInput } from '@/components/forms/controls/OstrelInput';
import { _ } from '@/i18n/translate';
import { isDevMode } from '@/runtime/devMode';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useSuggestions } from './useSuggestions';

type Props = {
  /**
   * Read on mount only; from then on the form keeps its own text.
   */
  initialVal: string;
  countryId: string;
  /**
   * After a pick the loading veil stays up until this promise resolves, so it must not resolve
   * before the search is over.
   */
  onSearch: (text: string) => Promise<void>;
  onCancel: () => void;
};

const look = css.delivery_points.searchbar;
/**
 * The colour goes to the icon itself, the rest of the style to the box around it.
 */
const { color: cancelColor, ...cancelBox } = look.cancel;

export function DeliveryPointSearchForm({ initialVal, countryId, onSearch, onCancel }: Props) {
  const [typed, setTyped] = useState(initialVal);
  /** A chosen suggestion stands in the field without asking for further ones. */
  const [chosen, setChosen] = useState<string>();
  const [loading, setLoading] = useState(false);
  const suggestions = useSuggestions(typed, countryId);
  // With "War" typed and "Warszawa" picked, this is "Warszawa" while useSuggestions still gets
  // "War". Submitting from the keyboard sends this value too.
  const q = chosen ?? typed;

  // The pick has to go first of all: while it is set it hides the typed text, and the field would
  // not follow the keys.
  function type(text: string) {
    setChosen(undefined);
    setTyped(text);
  }

  // When no place is found the form is still there after the veil goes, with the pick in its field
  // ready to be edited.
  async function choose(description: string) {
    setChosen(description);
    setLoading(true);
    await onSearch(description);
    setLoading(false);
  }

  return (
    <View style={look.wrapper}>
      <View style={[centeredRow, look.form]}>
        <View style={look.input}>
          <OstrelInput
            autoFocus
            autoCorrect={false}
            value={q}
            placeholder={_('placeholders.search')}
            returnKeyType="search"
            fontSizeLevel={3}
            containerStyle={look.input}
            inputContainerStyle={look.input_inner}
            inputStyle={look.input_txt}
            onChangeText={type}
            onSubmitEditing={() => onSearch(q)}
          />
          {isDevMode() && q !== '' && (
            <Icon
              icon="search.clear"
              {...look.clear_icon}
              aria-label={_('actions.clear')}
              onPress={() => type('')}
            />
          )}
        </View>
        <Icon
          icon="search.remove"
          color={cancelColor}
          containerStyle={cancelBox}
          aria-label={_('actions.cancel')}
          onPress={onCancel}
        />
      </View>
      {suggestions.length > 0 && (
        <View style={look.suggestions.wrapper}>
          {suggestions.map(({ desc, address, city }) => (
            <TouchableNice key={desc} aria-label={desc} onPress={() => choose(desc)}>
              <View style={look.suggestions.item}>
                <Icon icon="map.suggestion" />
                <View style={[css.flex1, look.suggestions.item_desc]}>
                  <OstrelTextTranslated left p2 pad0 numberOfLines={1}>
                    {address}
                  </OstrelTextTranslated>
                  {city ? (
                    <OstrelTextTranslated left p4 pad0 grey numberOfLines={1}>
                      {city}
                    </OstrelTextTranslated>
                  ) : null}
                </View>
              </View>
            </TouchableNice>
          ))}
        </View>
      )}
      {loading && <FSLoading alpha={0.7} />}
    </View>
  );
}
