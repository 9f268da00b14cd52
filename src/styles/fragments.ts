import { os } from '@/platform/os/os';

export const row = { flexDirection: 'row' } as const;
export const centered = { alignItems: 'center', justifyContent: 'center' } as const;
export const centeredRow = { ...row, alignItems: 'center' } as const;
/** A row with its children pushed to both ends. */
export const spreadRow = { ...centeredRow, justifyContent: 'space-between' } as const;
export const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
export const fullSize = { width: '100%', height: '100%' } as const;

/** `flex: 0` as a device reads it. A browser would collapse such a box, whatever its height. */
export const noFlex = { flex: (os.isBrowser ? 'none' : 0) as number };

/** Removes a size set by an earlier style of a list. The browser skips `undefined` there, but not `null`. */
export const unsetSize = os.isBrowser ? null : undefined;

export const square = (size: number) => ({ width: size, height: size });
export const circle = (size: number) => ({ ...square(size), borderRadius: size / 2 });

export const frame = (color: string, width = 1) => ({ borderWidth: width, borderColor: color });
export const topLine = (color: string) => ({ borderTopWidth: 1, borderTopColor: color });
export const bottomLine = (color: string) => ({ borderBottomWidth: 1, borderBottomColor: color });

/** Sets the single sides too, which would otherwise win over the combined key. */
export const paddingsH = (size: number) => ({
  paddingHorizontal: size,
  paddingLeft: size,
  paddingRight: size,
});

export const noPaddingV = { paddingVertical: 0, paddingTop: 0, paddingBottom: 0 };
export const noPaddingH = paddingsH(0);
export const noMarginV = { marginVertical: 0, marginTop: 0, marginBottom: 0 };
export const noMarginH = { marginHorizontal: 0, marginLeft: 0, marginRight: 0 };
