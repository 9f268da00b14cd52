/*
 * Draws one inbox row: a pressable picture and texts, a menu icon, optional buttons, and the
 * animation of a removed row. The outer view slides while the inner one fades, and the explosion
 * and the loading cover stand outside the inner view so that they do not fade with it. What a
 * press opens comes from prepareAction, and a press also reports back so that the message can be
 * marked as read.
 */
import { Animated, View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { css } from '@/styles/css';
import { icos } from '@/styles/units';
import { Absolute } from '@/ui/layout/Absolute';
import { Loading } from '@/ui/loading/Loading';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { recordOf } from '@/utils/data/conversions';
import { Explosion } from './Explosion';
import { MessagePicture } from './MessagePicture';
import { decodeText, type ListedMessage, linkedOrderId, prepareAction } from './messages';
import { useRelativeTime } from './useRelativeTime';
import { useRemoval } from './useRemoval';

type Props = {
  item: ListedMessage;
  /** An action on this row is running. */
  loading: boolean;
  /**
   * Opens the row's menu, from the dots as well as from a long press.
   */
  onIconPress: () => void;
  /**
   * Called after a link is opened, for messages that are already read too; the list decides
   * whether anything has to be marked.
   */
  onNavigate: () => void;
  /** The removed row has animated away. */
  onGone: () => void;
};

const styles = css.notifications;

export function UserNotificationItem({ item, loading, onIconPress, onNavigate, onGone }: Props) {
  // Rows straight from the store carry no such field, so undefined becomes false here.
  const removed = Boolean(item.removed);
  // The animation starts when removed turns true. onGone runs after its last step, so the row must
  // stay in the list until then.
  const { fade, burst, offset } = useRemoval(removed, onGone);
  // A leaving row no longer refreshes its age, which spares it timers and renders during the
  // animation.
  const age = useRelativeTime(item.date, !removed);
  // A message may have no action even after this. The press then does nothing and the row does not
  // dim, but the long press, the menu and the buttons still work.
  const { action, isAutoOrder } = prepareAction(item);
  const isAboutOrder = isAutoOrder || linkedOrderId(action) !== undefined;
  // A missing title becomes a space, so the title line still has text to lay out. The message
  // stays an empty string, which leaves its element out below.
  const [title, message] = [decodeText(item.title) || ' ', decodeText(item.message)];
  const book = !item.wasRead;

  // Shared by the row and its buttons. A button passes the fields of the row's action with its own
  // id as action, so pressing button "b1" keeps the deep_link and adds action: "b1", replacing a
  // value already there.
  function open(data: unknown) {
    openDeepLinkFromPush({ data });
    onNavigate();
  }

  return (
    <Animated.View role="listitem" style={{ transform: [{ translateY: offset }] }}>
      <Animated.View style={removed && { opacity: fade, pointerEvents: 'none' }}>
        <TouchableNiceBase
          role="link"
          style={styles.wrapper}
          activeOpacity={action ? undefined : 1}
          onPress={() => action && open(action)}
          onLongPress={onIconPress}
        >
          <MessagePicture uri={item.image} iconName={isAboutOrder ? 'order' : item.iconName} />
          <View style={[styles.content, { height: styles.img.height }]}>
            <View>
              <View style={{ marginRight: icos.normal }}>
                <OstrelTextTranslated left pad0 p3 book={book} numberOfLines={1}>
                  {title}
                </OstrelTextTranslated>
              </View>
              {message !== '' && (
                <OstrelTextTranslated left pad0 fs14 book={book} numberOfLines={2}>
                  {message}
                </OstrelTextTranslated>
              )}
            </View>
            {age !== '' && (
              <OstrelTextTranslated left pad0 grey style={styles.date}>
                {age}
              </OstrelTextTranslated>
            )}
          </View>
        </TouchableNiceBase>
        {/* Beside the link: a screen reader cannot reach a button inside it. */}
        <Icon
          type="svg"
          name="menu-dots"
          size={icos.normal}
          aria-label={_('notifications.options')}
          onPress={onIconPress}
          containerStyle={{ position: 'absolute', top: 0, right: 0 }}
        />
        {item.buttons && item.buttons.length > 0 && (
          <View style={styles.buttons}>
            {item.buttons.map(({ id, text }, index) => (
              <View key={id} style={[styles.button, index === 0 && styles.button_first, styles.button_item]}>
                <OstrelLink
                  title={text}
                  translated
                  upper
                  bold
                  noPad
                  onPress={() => open({ ...recordOf(action), action: id })}
                />
              </View>
            ))}
          </View>
        )}
      </Animated.View>
      {removed && <Explosion progress={burst} />}
      {loading && (
        <Absolute bg="rgba(255,255,255,0.75)" style={{ justifyContent: 'center' }}>
          <Loading />
        </Absolute>
      )}
    </Animated.View>
  );
}
