import { NavigationService } from '@/navigation/NavigationService';
import { WholeScreenInfo, type WholeScreenInfoProps } from './WholeScreenInfo';

/** An empty state, whose button goes back unless told otherwise. */
export function WholeScreenEmpty({
  buttonText = 'actions.back',
  onButtonPress = () => NavigationService.back(),
  ...props
}: WholeScreenInfoProps) {
  return <WholeScreenInfo {...props} buttonText={buttonText} onButtonPress={onButtonPress} />;
}
