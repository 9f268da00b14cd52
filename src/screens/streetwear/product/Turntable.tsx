/*
 * Fetches all the frames ahead of time, then shows one of three things: a loader while the outcome
 * is unknown, the no-photo picture if the prefetch reports false, or the rotating viewer. The
 * viewer calls back at the start and end of a drag, which is how the surrounding scroll gets
 * locked and released.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SWCStyles } from '@/screens/streetwear/widgets/SWCStyles';
import { imageAssets } from '@/styles/imageAssets';
import { screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { prefetchImages } from '@/ui/image/prefetchImages';
import { Loading } from '@/ui/loading/Loading';
import { RotatingImageViewer } from './RotatingImageViewer';

type Props = { images: readonly string[]; lockScroll: () => void; unlockScroll: () => void };

/** The 360-degree view, shown once every frame is at hand. */
export function Turntable({ images, lockScroll, unlockScroll }: Props) {
  // Undefined means still fetching, so it must stay distinct from false, which means the prefetch
  // failed.
  const [downloaded, setDownloaded] = useState<boolean>();
  useEffect(() => {
    // The effect follows the array's identity: an equal but newly built array starts the prefetch
    // again.
    void prefetchImages(images).then(setDownloaded);
  }, [images]);

  // `map` makes a new array, so `reverse` leaves the readonly prop alone. The height keeps 16:9: a
  // screen 360 wide gives 202.5, rounded to 203.
  return (
    <View style={SWCStyles.tile}>
      {downloaded === undefined && <Loading />}
      {downloaded === false && (
        <Image
          testID="no-photo"
          source={imageAssets.nophoto.src}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
      {downloaded && (
        <RotatingImageViewer
          srcset={images.map((uri) => ({ key: uri, uri })).reverse()}
          height={Math.round((screen.width * 9) / 16)}
          onStartMove={lockScroll}
          onEndMove={unlockScroll}
        />
      )}
    </View>
  );
}
