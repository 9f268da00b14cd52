import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenView } from '@/ui/screen/ScreenView';

type Props = { loading: boolean; error?: string; onRetry: () => unknown };

/** Stands in for content that is on its way or could not be had. */
export function Pending({ loading, error, onRetry }: Props) {
  return (
    <ScreenView full>
      {loading ? <FSLoading /> : <WholeScreenError error={error} onPressRetry={onRetry} />}
    </ScreenView>
  );
}
