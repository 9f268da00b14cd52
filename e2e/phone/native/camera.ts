import type { Host } from '../host/types';
import { descendants } from '../host/views';
import { granted } from './expoCore';

/** A camera that its owner has allowed. An iPhone takes an EAN-13 that begins with 0 for a UPC-A, and drops the 0. */
export function camera({ platform, fabric }: Host) {
  return {
    expoModules: {
      ExpoCamera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    },
    views: /^ViewManagerAdapter_ExpoCamera(_|$)/,
    readEan13(code: string) {
      const view = descendants(fabric.roots()).findLast(({ name }) => name.endsWith('ExpoCamera'));
      const data = platform === 'ios' ? code.replace(/^0/, '') : code;
      if (view) fabric.send(view, 'topBarcodeScanned', { type: 'ean13', data });
      return Boolean(view);
    },
  };
}
