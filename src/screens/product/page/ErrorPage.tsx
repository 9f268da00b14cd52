import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProductReference } from '@/navigation/params/product';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useTopBar } from './useTopBar';

type Props = { record: ProductReference; online: boolean; retrying: boolean; onRetry: () => void };

function browseProducts() {
  NavigationService.pop();
  NavigationService.productList();
}

export function ErrorPage({ record, online, retrying, onRetry }: Props) {
  useTopBar('above', record);
  if (retrying) return <FSLoading />;
  return (
    <WholeScreenInformator
      infoName={online ? 'product_not_found' : 'network_error'}
      onButtonPress={online ? browseProducts : onRetry}
    />
  );
}
