/*
 * Reads a product's code with the camera and opens the product, with the latest scans listed below
 * for opening again. A code from the camera and a tap on the history both go through
 * `openProduct`, which lets one through per appearance of the screen. State decides whether the
 * reader is mounted, while two refs hold what callbacks must know at once, without waiting for a
 * render.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarcodeMask } from '@/components/brand/camera/BarcodeMask';
import { CameraNotAuthorizedView } from '@/components/brand/camera/CameraNotAuthorizedView';
import { SearchHistory } from '@/components/brand/search/SearchHistory';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { useScreenEvents } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { BarcodeReader } from '@/platform/barcodeReader/BarcodeReader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { searchActions } from '@/store/search/actions';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { ScreenView } from '@/ui/screen/ScreenView';
import { clearScans, refreshScanTitles, saveEan, selectScans } from './scanHistory';

const SHOWN_SCANS = 3;
/**
 * The mask is a square, and `Viewfinder` uses this size again to keep its overlay in line with it.
 */
const MASK_SIZE = vw() - em(5);

/**
 * Two flexible bands share the height left around a gap as tall as the mask. They come out equal,
 * which centres the gap and puts the label in the middle of the space above it.
 */
function Viewfinder() {
  return (
    <>
      <BarcodeMask width={MASK_SIZE} height={MASK_SIZE} />
      <View style={styles.overMask}>
        <View style={styles.band}>
          <OstrelText bold fs17 style={styles.label}>
            labels.scan_code
          </OstrelText>
        </View>
        <View style={{ height: MASK_SIZE }} />
        <View style={styles.band} />
      </View>
    </>
  );
}

export function CodeScannerScreen() {
  const dispatch = useAppDispatch();
  // Sliced outside the selector: a slice inside would be a new array on every call, and the screen
  // would render after each store change.
  const scans = useAppSelector(selectScans).slice(0, SHOWN_SCANS);
  // Starts false, so the reader is not mounted until the screen has appeared.
  const [shouldBarCodeRead, setShouldBarCodeRead] = useState(false);
  // False until the reader reports. While it is, losing the screen does not unmount the reader,
  // which therefore survives the permission question.
  const hasAccess = useRef(false);
  // A camera repeats a code faster than it can be switched off.
  const hasRead = useRef(false);

  useEffect(() => void dispatch(refreshScanTitles()), [dispatch]);
  useScreenEvents({
    onAppear() {
      // Reopens the way for one code, for example on coming back from a product.
      hasRead.current = false;
      setShouldBarCodeRead(true);
    },
    // The system's own question about the camera also hides the screen.
    onDisappear: () => hasAccess.current && setShouldBarCodeRead(false),
  });

  function openProduct(ean: string) {
    // The ref changes immediately, whereas the state below takes effect with the next render. A
    // code repeated in between stops here and does not open the product twice.
    if (hasRead.current) return;
    hasRead.current = true;
    setShouldBarCodeRead(false);
    NavigationService.productShow({ ean });
    // Saving is not awaited, so the product opens without delay. A tap on the history passes here
    // too and saves its code again.
    void dispatch(saveEan(ean));
  }

  // The viewfinder is drawn with or without the reader, so the camera area keeps its look while
  // reading is off. The history's height is reckoned from its rows: two scans take em(4.5) plus
  // twice em(4), and none removes the block.
  return (
    <ScreenView full top0>
      <View style={styles.camera}>
        {shouldBarCodeRead ? (
          <BarcodeReader
            kinds={['code128', 'ean13']}
            style={css.flex1}
            notAuthorizedView={<CameraNotAuthorizedView />}
            onAccess={(granted) => {
              // Kept in a ref because nothing drawn here depends on it, and `onDisappear` needs
              // the latest answer.
              hasAccess.current = granted;
            }}
            onRead={openProduct}
          >
            <Viewfinder />
          </BarcodeReader>
        ) : (
          <Viewfinder />
        )}
      </View>
      {scans.length > 0 && (
        <View style={{ height: em(4.5) + scans.length * em(4) }}>
          <SearchHistory<(typeof scans)[number], never>
            codeScanner
            history={scans}
            title="labels.last_scans"
            bold={false}
            onPress={({ ean }) => openProduct(ean)}
            onRemove={({ id }) => dispatch(searchActions.removeItem(id))}
            onClear={() => dispatch(clearScans())}
          />
        </View>
      )}
    </ScreenView>
  );
}

/**
 * The overlay covers the whole camera area, and `pointerEvents: 'none'` lets touches through to
 * what lies beneath it.
 */
const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden' },
  overMask: { ...fill, pointerEvents: 'none' },
  band: { flex: 1, justifyContent: 'center' },
  label: { color: palette.white, paddingHorizontal: css.codeScanner.labelWrapper.paddingHorizontal },
});
