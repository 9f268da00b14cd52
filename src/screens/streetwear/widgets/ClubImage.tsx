import { imageAssets } from '@/styles/imageAssets';
import { Image, type ImageProps } from '@/ui/image/Image';

/** Fitted inside its box, with the no-photo picture until it has loaded. */
export function ClubImage({ uri, ...props }: Omit<ImageProps, 'source'> & { uri?: string }) {
  return (
    <Image
      source={{ uri }}
      placeholder={imageAssets.nophoto.src}
      placeholderContentFit="contain"
      defaultSource={imageAssets.nophoto.src}
      resizeMode="contain"
      {...props}
    />
  );
}
