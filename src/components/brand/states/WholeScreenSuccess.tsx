/*
 * Success screens share the empty state's defaults, back button included.
 */
import { WholeScreenEmpty } from './WholeScreenEmpty';
import type { WholeScreenInfoProps } from './WholeScreenInfo';

export function WholeScreenSuccess(props: WholeScreenInfoProps) {
  return <WholeScreenEmpty {...props} />;
}
