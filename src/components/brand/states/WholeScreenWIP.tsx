import { WholeScreenInformator, type WholeScreenInformatorProps } from './WholeScreenInformator';

/** Stands in for a feature that is not open yet. */
export function WholeScreenWIP(props: Partial<WholeScreenInformatorProps>) {
  return <WholeScreenInformator infoName="work_in_progress" withBack {...props} />;
}
