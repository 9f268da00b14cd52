/*
 * Offers a guest two ways in, login and registration, with texts taken from the given prefix.
 */
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';

type Props = { prefix: string; afterLogin: () => void };

export function GuestFooter({ prefix, afterLogin }: Props) {
  // Shared by both buttons, so `afterLogin` is handed over whichever route the guest takes.
  const shared = { fullWidth: true, halfPad: true, afterLoginFuction: afterLogin };
  return (
    <TwoButtons spaceBetween>
      <OstrelButton {...shared} title={`${prefix}.btn_login`} route="login" />
      <OstrelButton {...shared} title={`${prefix}.btn_register`} route="register" variant="light" />
    </TwoButtons>
  );
}
