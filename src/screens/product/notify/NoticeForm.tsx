/*
 * Lets the user ask for a notice about a size of a product, by push, by email or by both. The push
 * choice and the sending live in `useStockNotice`, while the email and its validity are kept here.
 * The page has no submit button: the right button of the top bar is "done" when the choice can be
 * sent, "cancel" when it cannot, and a loader while a request runs.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SizeVariant } from '@/api/records/product';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormHandle } from '@/components/forms/formProps';
import { inputs, withAttributes } from '@/components/forms/inputs';
import { _ } from '@/i18n/translate';
import { useComponentId, useTopBarButton } from '@/navigation/hooks';
import type { ProductReference } from '@/navigation/params/product';
import { addLoaderButton, addRightButton } from '@/navigation/setup/topBar';
import { ProductCard } from '@/screens/product/ProductCard';
import { useAppSelector } from '@/store/hooks';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useStockNotice } from './useStockNotice';

/**
 * The id ties a button to its handler. The form listens only for this one, so a press on the
 * cancel button does not reach `send`.
 */
const DONE = { id: 'saveNotifyWhenAvailable', text: 'actions.done' };
const CANCEL = { id: 'closeModal', text: 'actions.cancel' };

/**
 * The whole row takes the press; the checkbox inside is not interactive and only mirrors
 * `checked`.
 */
function Channel({ title, checked, onPress }: { title: string; checked: boolean; onPress: () => unknown }) {
  return (
    <OstrelClickableItem
      noPad
      role="checkbox"
      aria-checked={checked}
      title={title}
      icon={
        <View style={styles.check}>
          <OstrelCheckbox checked={checked} interactive={false} />
        </View>
      }
      arrowIcon={null}
      onPress={onPress}
      style={styles.channel}
    />
  );
}

export function NoticeForm({ prod, size }: { prod: ProductReference; size: SizeVariant }) {
  const componentId = useComponentId();
  const { viaPush, switchPush, waiting, send } = useStockNotice(prod, size);
  const accountEmail = useAppSelector(({ user }) => (user.authenticated ? user.email_address : undefined));
  const form = useRef<FormHandle<typeof inputs.notify_when_available>>(null);
  const [viaEmail, setViaEmail] = useState(false);
  const [typedEmail, setTypedEmail] = useState<string>();
  const [isEmailValid, setIsEmailValid] = useState(false);
  // `typedEmail` stays undefined until the field first reports a value. An emptied field gives an
  // empty text, which `??` keeps, so the account's address does not come back.
  const email = typedEmail ?? accountEmail ?? '';
  // With email ticked its validity alone decides, even if push is ticked as well, so a half-typed
  // address blocks the sending. Without email, push has to be on.
  const isValid = viaEmail ? isEmailValid : viaPush;

  // An effect is needed because the form is mounted only once email is ticked: during that render
  // the ref is still empty. Blank text is refused before the form is asked, and unticking email
  // sets the result back to false.
  useEffect(
    () => setIsEmailValid(Boolean(viaEmail && email.trim() && form.current?.isValid(false))),
    [viaEmail, email],
  );
  // Swaps the button whenever the validity or the waiting state changes, so the bar follows the
  // form.
  useEffect(() => {
    if (waiting) addLoaderButton(componentId);
    else addRightButton(isValid ? DONE : CANCEL, componentId);
  }, [componentId, isValid, waiting]);
  // Validity and waiting are checked again at the press, so a second press during a request sends
  // nothing. An address that was typed before email was unticked is left out.
  useTopBarButton(DONE.id, () => isValid && !waiting && send(viaEmail ? email.trim() : undefined));

  return (
    <ScreenViewScroll full static keyboardAware>
      <ProductCard prod={prod}>
        <OstrelTextTranslated p3 left>
          {`${_('product.notify_when_available.selected_size')}: ${size.name}`}
        </OstrelTextTranslated>
      </ProductCard>
      <View style={styles.content}>
        <OstrelText role="heading" p2 book upper left style={styles.heading}>
          product.notify_when_available.channel.title
        </OstrelText>
        <Channel
          title="product.notify_when_available.channel.notification"
          checked={viaPush}
          onPress={switchPush}
        />
        <Channel
          title="product.notify_when_available.channel.email"
          checked={viaEmail}
          onPress={() => setViaEmail(!viaEmail)}
        />
        {viaEmail && (
          <Form
            ref={form}
            inputs={withAttributes(inputs.notify_when_available, {
              email: { placeholder: 'register.enter.email' },
            })}
            initialVals={{ email }}
            onSave={(_name, value) => setTypedEmail(String(value ?? ''))}
            icons
            validateOnBlur
            dontSubmit
            hideSubmitButton
            showLoader={false}
            containerStyle={styles.form}
          />
        )}
      </View>
    </ScreenViewScroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: em(1) },
  heading: { paddingTop: em(2), paddingBottom: em(0.5) },
  channel: { ...bottomLine(palette.light), minHeight: em(4.5) },
  check: { marginRight: em(1) },
  form: { marginTop: em(1.5) },
});
