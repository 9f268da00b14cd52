/*
 * Takes an e-mail address, requests a reset link for it and then shows a success page in place of
 * the form. The one piece of state, `requested`, turns true when the request has resolved and is
 * not reset here, so asking again takes a newly opened screen.
 */
import { useState } from 'react';
import { WholeScreenSuccess } from '@/components/brand/states/WholeScreenSuccess';
import { TitleAndDesc } from '@/components/brand/text/TitleAndDesc';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { css } from '@/styles/css';
import { ScreenViewStatic } from '@/ui/screen/ScreenViewScroll';

/** Asks the shop to send the link with which a forgotten password is replaced. */
export function AuthResetPassScreen() {
  const dispatch = useAppDispatch();
  const [requested, setRequested] = useState(false);

  async function submit({ email }: { email: string }) {
    // A rejection skips the next line, so the form stays mounted and the shopper can try again.
    await dispatch(userActions.restorePass(email, true));
    setRequested(true);
  }

  if (requested) return <WholeScreenSuccess icon="empty.after_restore" info="login.reset_request_success" />;

  return (
    <ScreenViewStatic full style={css.custom.pad_em}>
      <TitleAndDesc
        title="login.content_restore.title"
        desc="login.content_restore.desc"
        descProps={{ upper: false }}
        itemProps={{ style: css.custom.pad_em }}
      />
      <Form icons inputs={inputs.restore_pass} buttonTitle="login.reset" onSubmit={submit} />
    </ScreenViewStatic>
  );
}
