/*
 * Shows the kit's buttons, inputs, headers and list items on one screen, with a status line that
 * names the last action. Handlers write into that one string, so a press can be checked by reading
 * the text. The disabled and loading samples have no handler and are there for their look.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { imageAssets } from '@/styles/imageAssets';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { ActionPopup } from '@/ui/buttons/ActionPopup';
import { Button } from '@/ui/buttons/Button';
import { ButtonBack } from '@/ui/buttons/variants';
import { Checkbox } from '@/ui/elements/Checkbox';
import { Input } from '@/ui/elements/Input';
import { AppHeader } from '@/ui/header/AppHeader';
import { AppHeaderSearch } from '@/ui/header/AppHeaderSearch';
import { HeaderButtonIcon } from '@/ui/header/HeaderButtonIcon';
import { HeaderButtonNavigateBack } from '@/ui/header/headerButtons';
import { ListItem } from '@/ui/list/ListItem';
import { ScreenView } from '@/ui/screen/ScreenView';
import { Text } from '@/ui/text/Text';

/**
 * Has to be longer than two lines, or the collapsible text that shows it would have nothing to
 * fold. The tag near the end embeds a link in the sentence; what the text reports on a press is
 * written to the status as type and target.
 */
const STORY =
  'This coat is cut from double-faced cashmere and finished by hand in a small workshop near Florence. It falls below the knee, closes with a belt and is covered by our <URL@regulations:Terms of Service/> for two years.';

export default function KitControls() {
  // Each action replaces the text, so the status shows just the latest one and no history.
  const [last, setLast] = useState('nothing');
  const [checked, setChecked] = useState(false);
  // Builds a handler that ignores its arguments, so a press event never ends up in the status.
  // Controls whose arguments matter, such as the search field and the popup, use their own
  // closures instead.
  const say = (text: string) => () => setLast(text);
  // The header's back button and `ButtonBack` both write "back", so the status cannot tell them
  // apart. In the popup, Copy brings its own handler, while the popup's `onPress` writes the event
  // and then the position. Settings, the second tool button, has no handler.
  return (
    <ScreenView full>
      <AppHeader
        subtitle="New season"
        leftComponent={<HeaderButtonNavigateBack onPress={say('back')} />}
        rightComponent={<HeaderButtonIcon icon="heart" position="right" badge={120} />}
      />
      <AppHeaderSearch title="Designers" onSearch={(query) => setLast(`search ${query}`)} />
      <View style={{ padding: 12, gap: 12 }}>
        <Text role="status">{last}</Text>
        <Text
          collapsible
          maxLines={2}
          testID="story"
          onPress={(type, target) => setLast(`${type} ${target}`)}
        >
          {STORY}
        </Text>
        <Button wide title="actions.add_to_cart" icon={{ name: 'add' }} onPress={say('added')} />
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Button disabled title="actions.pay" />
          <Button loading title="actions.save" />
          <Button clear color="red" title="actions.remove" />
          <ButtonBack onPress={say('back')} />
          <ActionPopup
            actions={['actions.edit', { name: 'actions.copy', onPress: say('copied') }]}
            onPress={(position, event) => setLast(`${event} ${position}`)}
          />
        </View>
        <Checkbox title="Gift wrap" checked={checked} onPress={() => setChecked(!checked)} />
        <Input label="E-mail" placeholder="name@example.com" errorMessage="This field is required" />
      </View>
      <ListItem
        borderTop
        chevron
        title="Orders"
        subtitle="Two on their way"
        leftIcon={{ name: 'home' }}
        onPress={say('orders')}
      />
      <ListItem checkmark title="Gift" rightTitle="120 zł" leftImage={imageAssets.gift.src} />
      <ActionButton
        aria-label="Tools"
        buttons={[
          { name: 'refresh', label: 'actions.retry', onPress: say('retried') },
          { name: 'settings', title: 'Settings' },
        ]}
      />
    </ScreenView>
  );
}
