/*
 * Shows the back camera's picture and passes on the codes it reads. The permission hook asks for
 * access on mount; its answer is reported to the parent and decides between the picture and the
 * refusal view. Each return to the foreground checks the permission again, so an answer changed
 * elsewhere goes the same way.
 */
import { noop } from 'es-toolkit';
import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appState } from '@/platform/appState/appState';
import type { BarcodeReaderProps } from './types';

const EVERY_KIND: BarcodeType[] = [
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

export function BarcodeReader({
  kinds,
  onRead,
  onAccess,
  notAuthorizedView,
  style,
  children,
}: BarcodeReaderProps) {
  const [permission, , checkPermission] = useCameraPermissions({ request: true });
  // Undefined until the shopper has answered. Meanwhile the view stays black, with its children,
  // and nothing is reported.
  const granted = permission && permission.status !== 'undetermined' ? permission.granted : undefined;
  // Calls the newest onAccess without being a dependency, so a parent that passes a new function
  // at each render does not cause repeated reports.
  const report = useEffectEvent((answer: boolean) => onAccess?.(answer));
  useEffect(() => {
    if (granted !== undefined) report(granted);
  }, [granted]);
  // The shopper may have been to the system's settings to allow it.
  useEffect(
    () => appState.subscribe((status) => status === 'active' && void checkPermission().catch(noop)),
    [checkPermission],
  );

  if (granted === false) return <View style={style}>{notAuthorizedView}</View>;
  return (
    <View style={[{ backgroundColor: 'black' }, style]}>
      {granted && (
        <CameraView
          facing="back"
          mute
          style={StyleSheet.absoluteFill}
          barcodeScannerSettings={{ barcodeTypes: kinds ?? EVERY_KIND }}
          // An iPhone takes an EAN-13 that begins with 0 for a UPC-A, which no `kinds` name, and drops the 0.
          onBarcodeScanned={({ type, data }) =>
            data && onRead(kinds && type === 'ean13' ? data.padStart(13, '0') : data)
          }
        />
      )}
      {children}
    </View>
  );
}
