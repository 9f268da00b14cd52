/*
 * Checks what the toast and alert helpers hand to the platform's notices, as recorded by the fake.
 */
import { setLocale } from '@/i18n/language';
import { getTranslatedOrNot } from '@/i18n/translate';
import { shownAlerts, shownToasts } from '@/platform/notices/notices.fake';
import { _alert, toast } from './toast';

test('a toast translates keys, keeps other texts and hides database errors', () => {
  // With German set, a translated key ('Warenkorb') can be told from one passed through untouched
  // ('nav.cart').
  setLocale('de');
  toast('nav.cart');
  toast('Not a key', 'short', 'top');
  _alert.translated('nav.cart');
  // The database prefix is tested before the `translated` flag, so the flag cannot let such a text
  // through.
  _alert.translated('SQLSTATE[23000]: secret');
  expect(shownToasts).toEqual([
    { text: 'Warenkorb', duration: 'long' },
    { text: 'Not a key', duration: 'short', position: 'top' },
    { text: 'nav.cart', duration: 'long' },
    { text: getTranslatedOrNot('api.error.unknown_error'), duration: 'long' },
  ]);
});

test('alerts take any value, and a confirmation needs no title', () => {
  const buttons = [{ text: 'OK' }];
  // An undefined value shows nothing, hence four alerts from five calls.
  _alert.alert(undefined);
  _alert.alert(5);
  _alert.dump({ a: 1 });
  _alert.confirm('Sure?', buttons);
  _alert.confirm('Title', 'Sure?', buttons);
  expect(shownAlerts).toEqual([['', '5'], ['{"a":1}'], ['', 'Sure?', buttons], ['Title', 'Sure?', buttons]]);
});
