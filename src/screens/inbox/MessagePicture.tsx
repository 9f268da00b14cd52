/*
 * Shows a message's picture, or an icon in a frame of the same base style when there is no address
 * or the picture fails to load.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { css } from '@/styles/css';
import { icons, isIconKey } from '@/styles/icons/icons';
import { imageAssets } from '@/styles/imageAssets';
import { Image } from '@/ui/image/Image';

const { img, img_failed } = css.notifications;

export function MessagePicture({ uri, iconName }: { uri?: string | null; iconName?: string }) {
  // Setting this renders the component again, and the failed picture gives way to the icon.
  const [failed, setFailed] = useState(false);
  if (uri && !failed) {
    return (
      <Image
        source={{ uri }}
        placeholder={imageAssets.nophoto.src}
        placeholderContentFit="cover"
        style={img}
        onError={() => setFailed(true)}
      />
    );
  }
  // "order" gives notifications.order. A name that forms no known icon key, or a missing one, ends
  // at the bell.
  const key = `notifications.${iconName}`;
  return (
    <View style={[img, img_failed]}>
      <Icon icon={icons.get(isIconKey(key) ? key : 'notifications.bell')} />
    </View>
  );
}
