/*
 * Draws the content of the two root overlays, each inside its own guard. The platform decides
 * where the tooltips go, so that they are drawn in just one of the two.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelTooltipOverlay } from '@/components/brand/tooltip/OstrelTooltipOverlay';
import { OstrelModal } from '@/components/modals/host/OstrelModal';
import { OstrelToast } from '@/components/modals/toast/OstrelToast';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { OverlayGuard } from './OverlayGuard';

/** The modal host. On iOS the tooltips and the toasts share its overlay. */
export function Overlays() {
  return (
    <OverlayGuard>
      {os.isAndroid ? (
        <OstrelModal />
      ) : (
        <View style={styles.wrapper}>
          <OstrelModal />
          <OstrelTooltipOverlay />
          <OstrelToast />
        </View>
      )}
    </OverlayGuard>
  );
}

export function OverlayTooltips() {
  return <OverlayGuard>{os.isAndroid && <OstrelTooltipOverlay />}</OverlayGuard>;
}

/**
 * With `box-none` the wrapper itself takes no touches, but the modal, tooltips and toasts in it
 * still can.
 */
const styles = StyleSheet.create({ wrapper: { ...css.overlays.wrapper, pointerEvents: 'box-none' } });
