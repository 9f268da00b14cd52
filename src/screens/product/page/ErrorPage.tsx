/*
 * Picks what a failed load shows, in a fixed order: a loader while retrying, then the offline
 * message, then the server error, and "not found" for what remains. The first two messages offer a
 * retry, the last one a way out.
 */
import { isUnanswered } from '@/api/client/errors';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProductReference } from '@/navigation/params/product';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useTopBar } from './useTopBar';

type Props = {
  record: ProductReference;
  failure: unknown;
  online: boolean;
  retrying: boolean;
  onRetry: () => void;
};

/**
 * Pops first, so that the failed page does not stay beneath the product list.
 */
function browseProducts() {
  NavigationService.pop();
  NavigationService.productList();
}

export function ErrorPage({ record, failure, online, retrying, onRetry }: Props) {
  useTopBar('above', record);
  if (retrying) return <FSLoading />;
  if (!online) return <WholeScreenInformator infoName="network_error" onButtonPress={onRetry} />;
  // Without an answer nothing says that the product is gone.
  if (isUnanswered(failure))
    return <WholeScreenInformator isError infoName="server_error" onButtonPress={onRetry} />;
  return <WholeScreenInformator infoName="product_not_found" onButtonPress={browseProducts} />;
}
