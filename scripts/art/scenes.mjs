import { execFileSync } from 'node:child_process';
import { tsImport } from 'tsx/esm/api';

/** File under assets/pictures/psr-lp/, scene and height. */
const BANNERS = [
  ['sh-banner', 'pre-owned-wardrobe', 480],
  ['sh-banner-2', 'pre-owned-second-life', 710],
  ['sh-woman', 'pre-owned-women', 710],
  ['sh-man', 'pre-owned-men', 710],
  ['sh-kids', 'pre-owned-kids', 710],
];

/** The sandbox's pages use the first as the video's poster. */
const VIDEO_SCENES = ['atelier-coat', 'atelier-tote', 'atelier-watch'];

/** Each scene is slowly approached for two seconds, and fades into the next. */
const VIDEO_FILTER = [
  ...VIDEO_SCENES.map(
    (_scene, n) =>
      `[0]trim=start_frame=${n}:end_frame=${n + 1},zoompan=z=1+on/900:x=(iw-iw/zoom)/2:y=(ih-ih/zoom)/2:d=60:s=540x960:fps=24,setpts=PTS-STARTPTS,fps=24[s${n}]`,
  ),
  '[s0][s1]xfade=duration=0.5:offset=2[first]',
  '[first][s2]xfade=duration=0.5:offset=4,format=yuv420p',
].join(';');

/** The pictures and the video that are made of the sandbox's shop-window scenes. */
export async function makeScenes(page) {
  const { editorialPicture } = await tsImport('../../sandbox/pictures/editorialPicture.ts', import.meta.url);

  async function shoot(scene, options) {
    await page.setViewportSize({ width: scene.width, height: scene.height });
    await page.setContent(`<body style="margin:0;display:flex">${editorialPicture(scene)}`);
    return page.screenshot(options);
  }

  for (const [file, slug, height] of BANNERS)
    await shoot({ slug, width: 710, height }, { path: `assets/pictures/psr-lp/${file}.jpg`, quality: 75 });

  const frames = [];
  for (const slug of VIDEO_SCENES)
    frames.push(await shoot({ slug, width: 2160, height: 3840, dark: true, stage: 0.85 }));
  const encoding = '-c:v libx264 -preset veryslow -crf 27 -movflags +faststart'.split(' ');
  execFileSync(
    'ffmpeg',
    [
      ...'-y -v error -f image2pipe -i -'.split(' '),
      '-filter_complex',
      VIDEO_FILTER,
      ...encoding,
      'sandbox/videos/atelier.mp4',
    ],
    { input: Buffer.concat(frames) },
  );
}
