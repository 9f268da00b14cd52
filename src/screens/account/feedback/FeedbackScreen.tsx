/*
 * Sends the shopper's message together with a description of the device, then swaps the page for a
 * confirmation. On mount it starts collecting the description and measures the blocks above and
 * below the form, with a loader over the page until both heights are known. The form is then built
 * with a text box that fills the room left. Submitting waits for the description, dispatches one
 * merged message and sets `sent`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { ContactSection } from '@/components/brand/contact/ContactSection';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { Form } from '@/components/forms/Form';
import type { FormInputs } from '@/components/forms/types';
import { contact_tiles_data } from '@/config/contactTiles';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { appActions } from '@/store/main/appActions';
import { selectCountryId } from '@/store/main/selectors';
import { selectUser } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { type FeedbackDeviceInfo, fetchExtraInfo } from './deviceDescription';

/** Of the card around the text box, with its button. */
const FORM_SURROUNDINGS = em(10);
/**
 * On a short screen the subtraction below can give little or even a negative number, so the text
 * box never gets less than this.
 */
const LEAST_HEIGHT = em(10);

const tiles = [
  ...contact_tiles_data,
  { name: 'contact-faq', text: 'nav.faq', onPress: () => NavigationService.navigate('faq') },
];

/**
 * The return key adds a line to the message instead of submitting it, hence 'newline' together
 * with `multiline`.
 */
const getInput = (height: number) =>
  ({
    feedback: {
      multiline: true,
      placeholder: 'feedback.form.placeholder',
      min_length: 5,
      msg_min_length: 'form.error.empty',
      returnKeyType: 'default',
      submitBehavior: 'newline',
      textAlignVertical: 'top',
      inputStyle: { height, paddingTop: em(0.75) },
    },
  }) satisfies FormInputs;

export function FeedbackScreen(props: ScreenProps<'feedback'>) {
  const { infoKey = 'feedback_sent', onSuccessButtonPress } = props;
  const dispatch = useAppDispatch();
  const { id: userId, sex_id: sexId } = useAppSelector(selectUser);
  const countryId = useAppSelector(selectCountryId);
  const [sent, setSent] = useState(false);
  // Zero means "not measured yet" here and in `below`, so the form waits until both blocks have
  // reported a real height.
  const [above, setAbove] = useState(0);
  const [below, setBelow] = useState(0);
  // A ref, because nothing on the screen shows the description and storing it needs no redraw.
  const extra_info = useRef<FeedbackDeviceInfo>(undefined);
  useDebugName('feedback', props);

  async function describeDevice() {
    // A good description is reused. One that holds `_error` is fetched again, so a failure on
    // mount gets a second chance when the message is sent.
    if (!extra_info.current || '_error' in extra_info.current)
      extra_info.current = await fetchExtraInfo(userId, countryId);
    return extra_info.current;
  }
  // The effect event reads the current user and country without making them dependencies, so the
  // early fetch runs on mount and not again when they change.
  const describeEarly = useEffectEvent(describeDevice);
  useEffect(() => void describeEarly(), []);

  async function sendFeedback({ feedback }: { feedback: string }) {
    // A failed device lookup does not stop the message: describeDevice still resolves, and
    // `_error` is then sent in place of the details.
    const message = {
      user_feedback: feedback,
      timestamp: new Date().toISOString(),
      ...(await describeDevice()),
    };
    // A rejection leaves before `setSent`, so the form stays on the screen instead of the
    // confirmation.
    await dispatch(appActions.sendFeedback(message, true));
    setSent(true);
  }

  if (sent)
    return (
      <WholeScreenInformator
        withBack
        infoName={infoKey}
        icon="info.success"
        sexId={sexId}
        onButtonPress={onSuccessButtonPress}
      />
    );

  // The text box takes what the two blocks leave. Each is measured once, so that the form is built once.
  const isMeasured = above > 0 && below > 0;
  // With 700 to fill, 120 above, 200 below and 100 for the surroundings, the box gets 280. With
  // 400 below, the remainder is 80, and a LEAST_HEIGHT of 100 wins.
  const height = Math.max(LEAST_HEIGHT, css.content_fill_height - above - below - FORM_SURROUNDINGS);
  return (
    <View style={css.flex1}>
      <AccountPage>
        <View
          style={css.custom.pad_em}
          onLayout={({ nativeEvent }) => setAbove(above || nativeEvent.layout.height)}
        >
          <OstrelText p1 mb2 role="heading">
            feedback.form.top_description
          </OstrelText>
        </View>
        <AccountCard>
          <View style={css.custom.pad_em}>
            {isMeasured && (
              <Form inputs={getInput(height)} buttonTitle="feedback.form.submit" onSubmit={sendFeedback} />
            )}
          </View>
        </AccountCard>
        <ContactSection
          title="product.labels.contact"
          tiles={tiles}
          onLayout={({ nativeEvent }) => setBelow(below || nativeEvent.layout.height)}
        />
      </AccountPage>
      {!isMeasured && <FSLoading alpha={1} />}
    </View>
  );
}
