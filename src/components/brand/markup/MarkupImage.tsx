import { useState } from 'react';
import { Image } from '@/ui/image/Image';

type Props = { src: string; alt: string; width?: number };

/** A picture in its own proportions, at most as wide as the text. One that fails leaves no gap. */
export function MarkupImage({ src, alt, width }: Props) {
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const [failed, setFailed] = useState(false);
  if (failed) return null;
  const aspectRatio = natural?.height ? natural.width / natural.height : 2;
  return (
    <Image
      source={{ uri: src }}
      alt={alt}
      resizeMode="contain"
      onLoad={({ source }) => setNatural(source)}
      onError={() => setFailed(true)}
      style={{
        width: width ?? (natural?.width || '100%'),
        maxWidth: '100%',
        aspectRatio,
        alignSelf: 'center',
      }}
    />
  );
}
