import type { Host } from '../host/types';
import { SharedObject } from './expoCore';

/** Videos, which the package pauses when the app is left. It leaves it to the app to go on with them. */
export function video({ network }: Host) {
  const playing = new Set<object>();

  class VideoPlayer extends SharedObject {
    constructor(source: { uri?: string } | null) {
      super();
      network.admits(source?.uri ?? '');
    }
    play() {
      playing.add(this);
    }
    pause() {
      playing.delete(this);
    }
    replace() {}
  }
  return {
    playing,
    expoModules: { ExpoVideo: { VideoPlayer, VideoThumbnail: class {} } },
    views: /^ViewManagerAdapter_ExpoVideo(_|$)/,
  };
}
