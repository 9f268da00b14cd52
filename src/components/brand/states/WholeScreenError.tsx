import { STATE_DELAY, useDelayedAction } from './useDelayedAction';
import { WholeScreenInfo, type WholeScreenInfoProps } from './WholeScreenInfo';
import { WholeScreenInformator } from './WholeScreenInformator';

/** `desc` and `icon` serve only errors that are not the API's own. */
type Props = Pick<WholeScreenInfoProps, 'desc' | 'icon'> & {
  /** A translation key, a text, a list of them, or whatever was caught. */
  error?: unknown;
  onPressRetry?: () => unknown;
  delay?: number;
};

function errorText(error: unknown) {
  const text = String(error ?? '');
  if (text === '' || text === 'null') return 'alerts.general_error';
  return typeof error === 'function' || /^\s?function\s\(/.test(text) ? 'app.error' : text;
}

export function WholeScreenError({
  error,
  onPressRetry,
  delay = STATE_DELAY,
  desc,
  icon = 'info.network_error',
}: Props) {
  const { phase, start } = useDelayedAction(onPressRetry, delay);
  const text = errorText(error);
  const retry = { isError: true, isLoading: phase === 'waiting', onButtonPress: start };

  if (text.startsWith('api.error.')) {
    return (
      <WholeScreenInformator
        infoName={text === 'api.error.offline' ? 'network_error' : 'server_error'}
        {...retry}
      />
    );
  }
  return <WholeScreenInfo info={text} desc={desc} icon={icon} buttonText="actions.retry" {...retry} />;
}
