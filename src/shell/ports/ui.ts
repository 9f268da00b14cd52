/*
 * Fills the ports through which views reach the store, the web view helper and features from other
 * layers. The development panel and the quick-pay button are lazy components, so their modules
 * load on first render and need a Suspense boundary above them.
 */
import { lazy } from 'react';
import { WholeScreenInfo } from '@/components/brand/states/WholeScreenInfo';
import { devPanelPort } from '@/components/dev/DevPanelSlot';
import { productSelectorsPort } from '@/components/modals/ports';
import { webPagePort } from '@/components/order/gift-wrap/ports';
import { quickPayPort } from '@/components/product/quick-pay/QuickPaySlot';
import { productSelectors } from '@/components/product/selectors/productSelectors';
import { OstrelWebViewHelper } from '@/links/webview/OstrelWebViewHelper';
import { errorActions } from '@/store/main/appActions';
import { getStore } from '@/store/store';
import { errorBoundaryPort } from '@/ui/screen/ports';
import { redact } from '@/utils/secrets/redact';

/** The ports of ui and components. */
export function provideUiPorts() {
  // The store is looked up when an error is reported, not when the port is filled.
  errorBoundaryPort.provide({
    // An error has no JSON form of its own; the redacted copy holds its text.
    report: (record) => getStore().dispatch(errorActions.report(redact(record))),
    WholeScreenInfo,
  });
  // React's lazy expects a module with a default export, so the named component is wrapped as one.
  devPanelPort.provide(lazy(async () => ({ default: (await import('@/dev/devViews')).devViews.DevElement })));
  productSelectorsPort.provide(productSelectors);
  quickPayPort.provide(
    lazy(async () => ({ default: (await import('@/payments/quick-pay/QuickPayButton')).QuickPayButton })),
  );
  // Every call makes its own helper, opens the address and then sets the title.
  webPagePort.provide((name, url, title) => {
    const page = new OstrelWebViewHelper(name);
    page.openUrl(url);
    page.setTitle(title);
  });
}
