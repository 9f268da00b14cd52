import { hasTranslation } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { STATE_DELAY, useDelayedAction } from './useDelayedAction';
import { WholeScreenInfo, type WholeScreenInfoProps } from './WholeScreenInfo';

export type WholeScreenInformatorProps = WholeScreenInfoProps & {
  /** Names the texts under "infos." and the icon under "info.". */
  infoName: string;
  sexId?: number | string | null;
  buttonTitle?: string;
  /** Without an action, the button goes back. */
  withBack?: boolean;
  /** Shows the spinner, for good, and runs the action `delay` later. */
  delayed?: boolean;
  delay?: number;
};

const SEX_WORDS: Record<string, string> = { 1: 'men', 2: 'women' };

function namedContent(name: string, sexWord = 'other', buttonTitle?: string): WholeScreenInfoProps {
  const key = (part: string) => `infos.${name}.${part}`;
  const forSex = (part: string) => key(`${part}_${sexWord}`);
  return {
    icon: `info.${name}`,
    info: forSex('title'),
    fallbackInfo: key('title'),
    desc: [forSex('desc'), key('desc')].find((candidate) => hasTranslation(candidate)),
    buttonText: buttonTitle ?? forSex('btn'),
    fallbackButtonText: buttonTitle ?? key('btn'),
    customButtons: key('btns'),
  };
}

/** A named state, worded for the shopper's sex where the texts tell them apart. */
export function WholeScreenInformator({
  infoName,
  sexId,
  buttonTitle,
  withBack,
  delayed,
  delay = STATE_DELAY,
  onButtonPress,
  ...props
}: WholeScreenInformatorProps) {
  const goBack = withBack ? () => NavigationService.back() : undefined;
  const action = typeof onButtonPress === 'function' ? onButtonPress : goBack;
  const { phase, start } = useDelayedAction(action, delay);
  const press = delayed && delay > 0 ? start : action;

  return (
    <WholeScreenInfo
      {...namedContent(infoName, SEX_WORDS[sexId || 1], buttonTitle)}
      isLoading={phase !== 'idle'}
      onButtonPress={Array.isArray(onButtonPress) ? onButtonPress : press}
      {...props}
    />
  );
}
