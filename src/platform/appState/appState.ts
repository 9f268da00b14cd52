import { once } from 'es-toolkit';
import { simulatedAppState } from './simulated';
import type { AppState } from './types';

/** Parameters that describe the simulated phone, and so are no part of a link. */
const PHONE_PARAMETERS = ['platform', 'device', 'intro'];

/** A shop path or `?link=` is the launch link. It leaves the address bar, so a reload does not open it again. */
const takeLaunchUrl = once(() => {
  const address = new URL(location.href);
  const phone = new URLSearchParams(
    [...address.searchParams].filter(([name]) => PHONE_PARAMETERS.includes(name)),
  );
  for (const name of PHONE_PARAMETERS) if (phone.has(name)) address.searchParams.delete(name);
  history.replaceState(history.state, '', phone.size > 0 ? `/?${phone}` : '/');
  return address.searchParams.get('link') ?? (address.pathname === '/' ? null : address.href);
});

export const appState: AppState = { ...simulatedAppState, getLaunchUrl: async () => takeLaunchUrl() };
