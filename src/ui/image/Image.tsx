import { isEqual } from 'es-toolkit';
import { Image as Engine, type ImageProps as EngineProps } from 'expo-image';
import { useState } from 'react';
import { type ImageResizeMode, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { os } from '@/platform/os/os';
import { type ImageSource, isGif, isRemote, keyPicture, withScheme } from './imageSource';

export type ImageProps = Omit<EngineProps, 'source' | 'defaultSource' | 'resizeMode' | 'style'> & {
  source?: ImageSource | null;
  /** Shown when the source fails, unless the caller handles `onError` itself. Read once. */
  defaultSource?: ImageSource;
  style?: StyleProp<ImageStyle>;
  /** Added while the fallback shows. */
  styleFailed?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Also keeps the picture in memory, and loads it at low priority unless the source says otherwise. */
  useFastImage?: boolean;
  /** A new value draws the picture afresh. */
  k?: string | number;
};

const CONTENT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
  none: 'none',
} as const;

/** A picture. Without `alt` it is decoration. */
export function Image({
  source,
  defaultSource,
  style,
  styleFailed,
  resizeMode,
  useFastImage,
  k = '-',
  alt = '',
  ...props
}: ImageProps) {
  const [fallback] = useState(defaultSource);
  // Remembering which source failed lets a recycled row show its next picture at once.
  const [failure, setFailure] = useState<{ of: ImageProps['source']; shown: ImageSource }>();
  if (failure && !isEqual(failure.of, source)) setFailure(undefined);

  const hasNoAddress = isRemote(source) && !source.uri;
  const current = failure?.shown ?? (hasNoAddress ? fallback : source);
  const failed = isEqual(current, fallback);

  function fallBack() {
    const shown = keyPicture(source) ?? fallback;
    if (shown && !failed && !failure) setFailure({ of: source, shown });
  }

  const remote = isRemote(current) ? { ...current, uri: withScheme(String(current.uri ?? '')) } : undefined;
  const isFast = useFastImage || os.isIOS || isGif(remote?.uri ?? '');
  const { resizeMode: styledMode, tintColor, ...box } = StyleSheet.flatten([style, failed && styleFailed]);

  return (
    <Engine
      key={k}
      onError={fallBack}
      accessibilityLabel={alt}
      accessible={alt !== ''}
      cachePolicy={isFast ? 'memory-disk' : 'disk'}
      priority={remote?.priority ?? (isFast ? 'low' : 'normal')}
      contentFit={CONTENT_FIT[resizeMode ?? styledMode ?? 'cover']}
      tintColor={typeof tintColor === 'string' ? tintColor : undefined}
      {...props}
      style={box}
      source={isRemote(current) ? remote : current}
    />
  );
}
