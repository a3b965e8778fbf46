// Makes the video about selling a car from our own pictures. It needs ffmpeg; its result is committed.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { symbol, text } from '../local-backend/pictures/lettering.ts';
import { palette } from '../local-backend/pictures/logos.ts';
import { drawCutOut } from '../local-backend/pictures/photo.ts';
import type { ShapeName } from '../local-backend/pictures/shapes.ts';
import { ellipse, glow, rect, shaded, svg } from '../local-backend/pictures/svg.ts';

type Scene = { icon: string; headline: [string, string]; note: string; shape: ShapeName; paint: string };

const STILLS = '.build/video';
const RESULT = 'src/assets/videos/Rovendix_video.mp4';
/**
 * Both are even, as the yuv420p format at the end of the filter needs: it stores colour once for
 * every two by two pixels.
 */
const [WIDTH, HEIGHT] = [800, 450];
const FRAMES_A_SECOND = 24;
const SCENE_SECONDS = 6;
/**
 * Each slide overlaps two stills for this long, so it adds nothing to the running time except
 * after the last scene: ten scenes run 10 × 6 + 0.6 = 60.6 seconds.
 */
const CHANGE_SECONDS = 0.6;

const { navy, brightBlue, paleBlue, lime, white } = palette;

const scene = (icon: string, words: string, shape: ShapeName, paint: string): Scene => {
  // The separator is a bar with a space on both sides. A missing part becomes an empty string, and
  // a fourth part would be dropped.
  const [first = '', second = '', note = ''] = words.split(' | ');
  return { icon, headline: [first, second], note, shape, paint };
};

const scenes = [
  scene('car-key', 'Selling | your car? | There are three ways to do it', 'sport-suv', '#f6f6f6'),
  scene('cash-minus', 'A dealer | pays fast | But well below its value', 'limousine', '#8d939c'),
  scene('phone-ring', 'A small ad | takes weeks | And you answer every call', 'large-suv', '#d9cdb4'),
  scene(
    'star-four-points',
    'Or leave it | to Rovendix | A better price, without the work',
    'roadster',
    '#c8202b',
  ),
  scene('clipboard-check', 'We inspect | it at home | Point by point, in 45 minutes', 'saloon', '#f6f6f6'),
  scene('camera', 'We take | the photos | And write an ad that buyers trust', 'off-roader', '#e08a1e'),
  scene('account-group', 'We talk to | the buyers | You hear only of the serious ones', 'minivan', '#c3c7cd'),
  scene('steering', 'We attend | test drives | At the times that suit you', 'compact-saloon', '#2e9c86'),
  scene('file-sign', 'We do the | paperwork | Also with a loan on the car', 'limousine', '#f6f6f6'),
  scene('check-decagram', 'Sold, with | Rovendix | No success fee until then', 'sport-suv', '#c8202b'),
];

/** The foot of the picture stays free for the player's controls. */
async function stillOf({ icon, headline, note, shape, paint }: Scene, place: number) {
  // The car goes into the SVG as base64 data, so the picture can be rendered without a second
  // file.
  const car = (await drawCutOut(shape, paint, 480)).toString('base64');
  const large = { size: 54, colour: white, maxWidth: 330 };
  // Later shapes cover earlier ones, so the background comes first and the symbol follows its lime
  // disc.
  const picture = svg(
    WIDTH,
    HEIGHT,
    shaded('across', [navy, brightBlue], (fill) => rect(0, 0, WIDTH, HEIGHT, fill)),
    ellipse(610, 190, 230, 230, '#ffffff14'),
    glow(590, 270, 280, 80, '#ffffff', '70'),
    `<image x="335" y="20" width="480" height="320" href="data:image/png;base64,${car}"/>`,
    ellipse(76, 68, 32, 32, lime),
    symbol(icon, 76, 68, 38, navy),
    text(headline[0], 44, 150, large),
    text(headline[1], 44, 212, large),
    text(note, 44, 304, { size: 27, colour: paleBlue, weight: 'medium' }),
  );
  const file = `${STILLS}/${place}.png`;
  await sharp(Buffer.from(picture)).toFile(file);
  return file;
}

// This has to come before the stills, because sharp does not create missing folders.
mkdirSync(STILLS, { recursive: true });
/**
 * The stills are drawn concurrently, but Promise.all returns their paths in scene order, which the
 * input numbers in the filter rely on.
 */
const stills = await Promise.all(scenes.map(stillOf));

const seconds = String(SCENE_SECONDS + CHANGE_SECONDS);
/**
 * ffmpeg applies these options to the next -i only, so they are repeated for each still. A looped
 * picture never ends by itself; -t stops it after 6.6 seconds.
 */
const inputs = stills.flatMap((file) => [
  '-framerate',
  String(FRAMES_A_SECOND),
  '-loop',
  '1',
  '-t',
  seconds,
  '-i',
  file,
]);
/**
 * Each step joins the result so far with the next still. Place 0 gives [0][1] at offset 6, named
 * [upto1]; place 1 gives [upto1][2] at offset 12. The joined part then lasts 12.6 seconds, just
 * enough for a slide of 0.6.
 */
const changes = stills.slice(1).map((_, place) => {
  const before = place === 0 ? '[0]' : `[upto${place}]`;
  const offset = (place + 1) * SCENE_SECONDS;
  return `${before}[${place + 1}]xfade=slideleft:duration=${CHANGE_SECONDS}:offset=${offset}[upto${place + 1}]`;
});
const filter = [...changes, `[upto${changes.length}]format=yuv420p`].join(';');
const encoding = [
  '-c:v',
  'libx264',
  '-profile:v',
  'main',
  '-crf',
  '25',
  '-g',
  '144',
  '-movflags',
  '+faststart',
];
const fewThreads = ['-threads', '2', '-filter_complex_threads', '1'];

// The arguments go to ffmpeg without a shell, so the brackets and semicolons need no quoting. A
// failing run throws and ends the script.
execFileSync(
  'ffmpeg',
  ['-y', '-loglevel', 'error', ...inputs, '-filter_complex', filter, ...encoding, ...fewThreads, RESULT],
  { stdio: 'inherit' },
);
