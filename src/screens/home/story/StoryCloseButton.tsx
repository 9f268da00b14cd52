/*
 * Draws the cross that closes the story's modal, held at the right edge of its container. The
 * label gives screen readers a name for what is otherwise just an icon.
 */
import { Icon } from '@/components/brand/icon/Icon';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

export function StoryCloseButton({ color }: { color?: string }) {
  return (
    <TouchableNiceBase
      aria-label={_('actions.close')}
      style={[css.story.closeIcon, { position: 'absolute', right: 0 }]}
      onPress={() => NavigationService.closeModal()}
    >
      <Icon icon="header.x" color={color} />
    </TouchableNiceBase>
  );
}
