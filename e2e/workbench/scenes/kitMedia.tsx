/*
 * Draws the media pieces of the kit on one scrolling page, from logo and pictures to video, grid
 * and slide. `prepare` has to finish before the first render: it records a short film and leaves
 * its object URL in `film`, which the component reads as it renders. A later change to `film`
 * would not redraw the page, since it is a plain module variable and not state.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { imageAssets } from '@/styles/imageAssets';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/elements/Card';
import { Image } from '@/ui/image/Image';
import { Logo } from '@/ui/image/Logo';
import { FlexboxDemo } from '@/ui/layout/FlexboxDemo';
import { Grid } from '@/ui/layout/Grid';
import { Loading } from '@/ui/loading/Loading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { Slide } from '@/ui/slides/Slide';
import { Text } from '@/ui/text/Text';
import { VideoBackground, type VideoBackgroundHandle } from '@/ui/video/VideoBackground';

let film = '';

/** Records a second of changing colour, so that the repository needs no film. */
export async function prepare() {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream());
  // The listener is attached before recording starts. `start()` without a time slice delivers its
  // data after `stop()`, so the first event carries the whole recording.
  const recording = new Promise<BlobEvent>((resolve) => recorder.addEventListener('dataavailable', resolve));
  recorder.start();
  // The hue runs from 0 to 59. Waiting for an animation frame after each fill gives the canvas
  // stream a new picture to capture; without it the loop would end within one frame. With no 2D
  // context nothing is painted.
  for (let frame = 0; pen && frame < 60; frame++) {
    pen.fillStyle = `hsl(${frame} 30% 60%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  film = URL.createObjectURL((await recording).data);
}

/**
 * Keeps the 2:3 shape of the 200 by 300 picture that the first image asks for.
 */
const picture = { width: 100, height: 150 };

export default function KitMedia() {
  const video = useRef<VideoBackgroundHandle>(null);
  return (
    <ScreenViewScroll full title="Media">
      <Logo {...imageAssets.logo} small pad="medium" />
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <Image source={{ uri: '/media/editorial/street.svg?w=200&h=300' }} style={picture} />
        <Image
          alt="Missing"
          source={{ uri: 'data:image/png;base64,AAAA' }}
          defaultSource={imageAssets.nophoto.src}
          style={picture}
        />
        <Loading big text="One moment" />
      </View>
      <VideoBackground
        ref={video}
        source={{ uri: film }}
        resizeMode="cover"
        style={{ height: 140, justifyContent: 'center' }}
      >
        <Button title="Stop" onPress={() => video.current?.stop()} />
      </VideoBackground>
      <Card title="Sizes">
        <Grid w={3} style={{ height: 60 }}>
          {['XS', 'S', 'M', 'L', 'XL'].map((size) => (
            <Text key={size}>{size}</Text>
          ))}
        </Grid>
      </Card>
      <View style={{ height: 400 }}>
        <FlexboxDemo />
      </View>
      <View style={{ height: 200 }}>
        <Slide count={2} num0={0} data={{ text: 'In motion', video: film }} />
      </View>
      <Text>The end</Text>
    </ScreenViewScroll>
  );
}
