import { WholeScreenInfo } from '@/components/brand/states/WholeScreenInfo';
import { productSelectorsPort } from '@/components/modals/ports';
import { productSelectors } from '@/components/product/selectors/productSelectors';
import { errorActions } from '@/store/main/appActions';
import { getStore } from '@/store/store';
import { errorBoundaryPort } from '@/ui/screen/ports';

/** The ports of ui and components. */
export function provideUiPorts() {
  errorBoundaryPort.provide({
    report: (record) => getStore().dispatch(errorActions.report(record)),
    WholeScreenInfo,
  });
  productSelectorsPort.provide(productSelectors);
}
