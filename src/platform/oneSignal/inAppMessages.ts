/*
 * Builds two kinds of message and draws them as system dialogs. One takes its texts from the
 * user's tags, the other from fixed texts in two languages. Button presses and dismissals alike
 * return to the caller through onClick, as an address that ends in the action's name.
 */
import { showSystemDialog } from '@/platform/browser/systemDialog';
import type { Tags } from './types';

type Message = {
  title: string;
  body: string;
  buttons: [text: string, action: string][];
  closeAction: string;
};

/**
 * Line-break tags become newlines and other markup stays as it is. A missing tag value gives an
 * empty string.
 */
const plain = (html = '') => html.replaceAll('<br/>', '\n');

const rateApp = (tags: Tags): Message => ({
  title: plain(tags.rateapp_iam_title),
  body: `${plain(tags.rateapp_iam_body_primary)}\n\n${plain(tags.rateapp_iam_body_secondary)}`,
  buttons: [
    [plain(tags.rateapp_iam_button_feedback), 'rate_app:feedback'],
    [plain(tags.rateapp_iam_button_rate), 'rate_app:rate'],
  ],
  closeAction: 'rate_app:close',
});

function joinClub(language: string): Message {
  const [body, close, regulations, join] =
    language === 'pl'
      ? ['Zbieraj punkty za każdy zakup i korzystaj z przywilejów klubu.', 'Nie teraz', 'Regulamin', 'Dołącz']
      : [
          'Earn points with every purchase and enjoy the club’s privileges.',
          'Not now',
          'Regulations',
          'Join',
        ];
  return {
    title: 'Ostrel Club',
    body,
    buttons: [
      [close, 'join_oc:close'],
      [regulations, 'join_oc:regulations'],
      [join, 'join_oc:join'],
    ],
    closeAction: 'join_oc:close',
  };
}

/** Draws the message that the service would show for a trigger, if it has one. */
export function showInAppMessage(trigger: string, value: string, tags: Tags, onClick: (url: string) => void) {
  // For join_oc the trigger's value is the language: "pl" gives Polish, anything else English. For
  // rate_app the value is not used, and an unknown trigger draws nothing.
  const message = trigger === 'rate_app' ? rateApp(tags) : trigger === 'join_oc' && joinClub(value);
  if (!message) return;
  // Returns a handler rather than calling onClick, so the action is reported when the button is
  // pressed and not while the dialog is being built.
  const clicking = (action: string) => () => onClick(`ostrel://action/${action}`);
  showSystemDialog({
    title: message.title,
    message: message.body,
    buttons: message.buttons.map(([text, action]) => ({ text, onPress: clicking(action) })),
    onDismiss: clicking(message.closeAction),
  });
}
