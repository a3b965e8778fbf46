/*
 * Draws the backdrop of a plate as SVG, with no car in it. Each scene lists its pieces from back
 * to front, because later ones cover earlier ones, and builds them from shared helpers for sky,
 * ground, towers and plants. One random generator, made from the view number, passes through the
 * helpers in order, so adding or moving a draw changes what comes after it. The sky ends and the
 * ground begins at KERB, while perspective is measured from HORIZON, which lies higher.
 */
import { createRandom, type Random } from '../../market/random.ts';
import { type Backdrop, PLATE } from '../plate.ts';
import { ellipse, glow, line, path, placed, rect, shaded, svg, times } from '../svg.ts';

const { width: WIDTH, height: HEIGHT } = PLATE;
/**
 * Eye level in the picture: ground patches and slab joints shrink towards this height, though the
 * ground itself is hidden above KERB.
 */
const HORIZON = 262;
/** Where the ground that the car stands on ends. */
const KERB = 338;

/**
 * Takes the top and bottom edges, not a height, so neighbouring bands can share a constant.
 */
const band = (top: number, bottom: number, ...colours: string[]) =>
  shaded('down', colours, (fill) => rect(0, top, WIDTH, bottom - top, fill));

const sky = (...colours: string[]) => band(0, KERB, ...colours);

function clouds(random: Random, colour: string) {
  return times(16, () => {
    // Height also limits thickness: a cloud at 15 may be almost 25 thick, one at 200 only about 9,
    // which flattens those near the horizon.
    const y = random.between(15, 200);
    return glow(
      random.between(0, WIDTH),
      y,
      random.between(70, 190),
      random.between(6, 26 - y / 12),
      colour,
      '70',
    );
  });
}

function ground(random: Random, ...colours: string[]) {
  const patches = times(46, (place) => {
    const y = random.between(KERB + 8, HEIGHT);
    // Patches grow with their depth below the horizon: at 346, the highest possible, the size is
    // between about 17 and 59.
    const size = (y - HORIZON) * random.between(0.2, 0.7);
    return glow(random.between(0, WIDTH), y, size, size / 11, place % 2 ? '#ffffff' : '#000000', '12');
  });
  // The patches go after the band, or it would hide them.
  return band(KERB, HEIGHT, ...colours) + patches;
}

/** The joints of square slabs, in perspective. */
function slabs(colour: string, vanishing: number) {
  // A joint running from the horizon to the bottom edge has covered this share of its sideways
  // travel at the kerb. Drawing starts there, yet the lines still aim at one vanishing point.
  const share = (KERB - HORIZON) / (HEIGHT - HORIZON);
  const away = times(29, (place) => {
    const foot = (place - 14) * 330;
    return line(`M${vanishing + foot * share} ${KERB}L${vanishing + foot} ${HEIGHT}`, colour, 1.3);
  });
  // Equal steps in depth become growing steps on the picture: the first joint is at 338, the
  // seventh at about 546. The divisor falls with each step and would turn negative at place 9, so
  // the count can't simply be raised.
  return (
    away + times(7, (place) => rect(0, HORIZON + (KERB - HORIZON) / (1 - place * 0.122), WIDTH, 1.2, colour))
  );
}

function palm(random: Random, x: number, foot: number, height: number, leaf: string, trunk: string) {
  const lean = random.between(-8, 8);
  const fronds = times(22, (place) => {
    // Zero points straight up; the fronds fan out to about 2.35 radians on either side and leave a
    // gap around the trunk.
    const turn = (place / 21 - 0.5) * 4.7 + random.between(-0.1, 0.1);
    const [dx, dy] = [Math.sin(turn) * random.between(30, 38), -Math.cos(turn) * 30];
    const leaflets = times(9, (step) => {
      const t = (step + 2) / 10;
      // This is the point at `t` on the quadratic curve drawn below, worked out from its control
      // point and end. Change one and the other must follow, or the leaflets leave their stalk.
      const [px, py] = [dx * t, dy * t * (1.4 - 0.4 * t) + 13 * t * t];
      return `M${px - dy * 0.06 + dx * 0.08} ${py + 4}L${px} ${py}l${dx * 0.14 + dy * 0.06} ${dy * 0.1}`;
    });
    return line(`M0 0Q${dx * 0.5} ${dy * 0.7} ${dx} ${dy + 13}${leaflets}`, leaf, 1.1);
  });
  // The trunk is drawn 100 tall with its foot at the origin, so scaling by `height / 100` gives
  // the wanted size and the crown sits at -100.
  const stem = path(`M-3 0Q-2-50 ${lean - 2}-100h4Q2-50 3 0Z`, trunk);
  return placed(x, foot, height / 100, stem, placed(lean, -100, 1, fronds));
}

function towers(random: Random, foot: number, tallest: number, colours: string[], windows?: string) {
  return times(26, (place) => {
    const x = place * 36 + random.between(-20, 6);
    const width = random.between(17, 36);
    // A slow wave, from 0.36 to 1, makes the skyline swell and sink. Using `foot` as its phase
    // keeps two rows from rising in step.
    const height = tallest * random.between(0.25, 1) * (0.68 + 0.32 * Math.sin(place * 0.42 + foot));
    const top = foot - height;
    // Every roofline must end exactly `width` to the right at the level where it began, since the
    // wall then drops straight to the foot. The third adds up as 0.2 + 0.25 + 0.05 + 0.05 + 0.25 +
    // 0.2 = 1.
    const crown = random.pick([
      `h${width}`,
      `l${width} ${-width * 0.6}v${width * 0.6}`,
      `h${width * 0.2}v-12h${width * 0.25}l${width * 0.05}-30 ${width * 0.05} 30h${width * 0.25}v12h${width * 0.2}`,
      `q${width * 0.1}-${width} ${width * 0.5}-${width * 1.1}q${width * 0.4} 4 ${width * 0.5} ${width * 1.1}`,
    ]);
    // Lights sit on storeys 5 apart, about one for every 4 of height. Without a window colour the
    // count is zero and no random numbers are drawn.
    const lights = times(windows ? height / 4 : 0, () =>
      rect(
        x + random.between(2, width - 6),
        top + 5 * random.whole(1, height / 5 - 1),
        4,
        1.6,
        windows ?? '',
      ),
    );
    const walls = shaded('down', colours, (fill) => path(`M${x} ${foot}V${top}${crown}V${foot}Z`, fill));
    // The strip over the right 38% gives the tower a darker side; the lights follow it so they are
    // not dimmed.
    return walls + rect(x + width * 0.62, top, width * 0.38, height, '#10204012') + lights;
  });
}

function shrubs(random: Random, foot: number, ...greens: string[]) {
  return times(260, () => {
    const size = random.between(4, 11);
    return ellipse(
      random.between(0, WIDTH),
      foot - random.between(5, 22),
      size,
      size * 0.7,
      random.pick(greens),
    );
  });
}

function showroom(random: Random) {
  const panes = times(8, (place) => rect(place * 128 - 10, 40, 6, KERB - 40, '#5b626c'));
  // Light falling between the panes widens from 118 at the kerb to 190, leaning further outwards
  // the further it is from the middle.
  const streaks = times(8, (place) =>
    shaded('down', ['#ffffff70', '#ffffff00'], (fill) =>
      path(`M${place * 128 - 2} ${KERB}h118l${(place - 3) * 70} 190h${-190}Z`, fill),
    ),
  );
  // The view outside comes first, then the window frames, the ceiling and last the floor, which
  // has to cover the foot of the scene.
  return [
    sky('#c5dcf0', '#e6eff6', '#f7f7f4'),
    towers(random, 305, 190, ['#c0d0e0', '#e4ebf1']),
    band(300, KERB, '#e4e6e4', '#d5d8d6'),
    times(4, (place) => palm(random, place * 250 + random.between(20, 120), 325, 120, '#a2b8a8', '#bdbab0')),
    panes,
    rect(0, 118, WIDTH, 3, '#7b828c'),
    band(0, 48, '#f3f3f3', '#d9dadd'),
    times(6, (place) => glow(place * 170 + 25, 20, 46, 8, '#ffffff')),
    band(KERB, HEIGHT, '#c9ccd1', '#d9dbde', '#b9bcc2'),
    streaks,
    rect(0, KERB - 5, WIDTH, 6, '#6b717a'),
    slabs('#0000000e', 450),
  ];
}

function studio(random: Random) {
  // Wall and floor take their colours from one pair, cool or warm, so they always match.
  const [dark, pale] = random.pick([
    ['#b3b9c4', '#e9ecf1'],
    ['#c2b8aa', '#f1ebe2'],
  ] as const);
  return [
    sky(dark, pale),
    times(13, (place) => rect(place * 75 - 1, 0, 1.5, KERB, '#00000010')),
    times(4, (place) => glow(place * 225 + 112, 30, 105, 250, '#ffffff', 'b0')),
    band(KERB - 8, HEIGHT, dark, pale, dark),
    rect(0, KERB - 10, WIDTH, 3, '#ffffffd0'),
    glow(450, 450, 560, 130, '#ffffff', 'c0'),
    `<ellipse cx="450" cy="462" rx="432" ry="92" fill="#00000008" stroke="#00000022" stroke-width="2"/>`,
  ];
}

function dusk(random: Random) {
  // Shared by the glow in the sky, its reflection on the ground and the vanishing point of the
  // slabs, which keeps all three in line.
  const sunX = random.between(120, 780);
  return [
    sky('#2f4480', '#6c6ca4', '#d897a0', '#ffcf9c', '#ffcf9c'),
    glow(sunX, 265, 380, 150, '#ffe2a8'),
    clouds(random, '#ffc0a8'),
    towers(random, 291, 170, ['#8b80a8', '#d5a6a4']),
    towers(random, 296, 225, ['#3d4572', '#6d6288'], '#ffe0a0c0'),
    band(294, KERB, '#c79a9c', '#67668e'),
    times(70, () => glow(random.between(0, WIDTH), random.between(297, 318), 4, 13, '#ffe3b0', '90')),
    band(KERB - 13, KERB, '#a89ca4', '#6c6674'),
    ground(random, '#a3939b', '#86808f', '#615f70'),
    glow(sunX, KERB + 30, 380, 60, '#ffcf9c', '50'),
    slabs('#00000018', sunX),
  ];
}

function dunes(random: Random) {
  const ridge = (foot: number, height: number, lit: string, shadow: string) =>
    times(4, (place) => {
      const x = place * 290 + random.between(-80, 80);
      const top = foot - height * random.between(0.55, 1);
      // The crest-to-foot curve is used by both the dune and its shaded side, so the shadow
      // follows the outline without a gap.
      const lee = `C${x + 70} ${top + 6} ${x + 130} ${foot - 12} ${x + 270} ${foot}`;
      const dune = `M${x - 330} ${foot}C${x - 170} ${foot - 8} ${x - 90} ${top + 2} ${x} ${top}${lee}V${KERB}H${x - 330}Z`;
      const slip = `M${x} ${top}${lee}H${x + 30}C${x - 40} ${foot - 16} ${x + 50} ${top + 26} ${x} ${top}`;
      return (
        shaded('down', [lit, '#e2b07a'], (fill) => path(dune, fill)) +
        shaded('down', [shadow, `${shadow}30`], (fill) => path(slip, fill))
      );
    });
  // The ridges go from far to near, each with a lower foot, so a nearer dune hides the base of the
  // one behind.
  return [
    sky('#5f9bd2', '#a9cbe4', '#f6e6cd', '#f8dfba'),
    glow(random.between(60, 300), 130, 330, 210, '#fff6df', 'c0'),
    clouds(random, '#ffffff'),
    ridge(262, 72, '#efcfa6', '#d6ad8c'),
    ridge(298, 92, '#f0c28a', '#c48d62'),
    ridge(336, 78, '#eeb674', '#b8784a'),
    ground(random, '#a79a8e', '#8b8682', '#6e6c6d'),
    band(KERB - 2, KERB + 26, '#e2b07a', '#e2b07a00'),
    rect(0, KERB + 26, WIDTH, 2.5, '#f3d27ab0'),
    times(3, (place) => path(`M${place * 400 - 90} 574h210l${place * 8 - 4} 8h-218Z`, '#ffffff90')),
  ];
}

function corniche(random: Random) {
  // The palms come last, in front of sea, railing and pavement. Their places leave the middle
  // free, from about 235 to 670 between trunks.
  return [
    sky('#4a92d8', '#8fc1ea', '#dcecf5', '#eef4f4'),
    clouds(random, '#ffffff'),
    towers(random, 268, 150, ['#9db9d4', '#d3e2ec']),
    band(266, KERB, '#5fb2c8', '#45bfc6', '#8adbd2'),
    times(50, () => glow(random.between(0, WIDTH), random.between(272, 325), 26, 1.6, '#ffffff', '90')),
    times(46, (place) => rect(place * 20, 300, place % 5 ? 1.6 : 5, 30, '#f7f7f4')),
    rect(0, 298, WIDTH, 3.5, '#ffffff'),
    band(KERB - 11, KERB, '#f1ebdf', '#bfb5a4'),
    ground(random, '#ddd3c3', '#cfc4b3', '#b3a896'),
    slabs('#5a48301c', random.between(100, 800)),
    ...[40, 205, 700, 862].map((x) =>
      palm(random, x + random.between(-30, 30), KERB + 3, random.between(185, 250), '#35603a', '#7d6549'),
    ),
  ];
}

function villas(random: Random) {
  const house = (place: number) => {
    const x = place * 320 + random.between(-70, -20);
    const top = random.between(105, 150);
    // Arched windows 28 wide and 52 apart: the third ends 156 from the left edge, inside the front
    // wall's 180.
    const opening = (step: number) =>
      shaded('down', ['#3f566a', '#8fa9ba'], (fill) =>
        path(`M${x + 24 + step * 52} ${top + 96}v-48a14 16 0 0 1 28 0v48Z`, fill),
      );
    // The side wing starts 10 before the front wall ends, and is painted first so that no gap
    // shows.
    return [
      rect(x + 170, top + 42, 96, 200, '#dfcdb0'),
      rect(x + 196, top + 66, 48, 44, '#5d7484'),
      shaded('down', ['#e3d3b8', '#f8efde', '#f3e7d2'], (fill) => rect(x, top, 180, 220, fill)),
      rect(x - 7, top - 7, 194, 9, '#fdf8ec'),
      rect(x - 3, top + 2, 186, 5, '#00000020'),
      times(3, opening),
      rect(x + 12, top + 96, 156, 4, '#c9b594'),
    ].join('');
  };
  // The first shrubs stand behind the garden wall, which covers their lower part; the second row
  // grows in front of it.
  return [
    sky('#5a9cdb', '#a9cfee', '#eef3f2'),
    clouds(random, '#ffffff'),
    times(3, house),
    times(4, (place) =>
      palm(
        random,
        place * 290 + random.between(-20, 40),
        320,
        random.between(170, 230),
        '#3d6638',
        '#86694a',
      ),
    ),
    shrubs(random, 280, '#4a7340', '#6a9150', '#3b5f38', '#cf4f8a'),
    band(268, KERB, '#f5ead6', '#dccbae'),
    times(7, (place) => rect(place * 150 - 8, 260, 20, 76, '#fbf4e4')),
    shrubs(random, KERB, '#4a7340', '#5f8748', '#355632'),
    band(KERB - 7, KERB, '#e6e0d5', '#aaa397'),
    ground(random, '#b9b2aa', '#a39e99', '#858282'),
    slabs('#00000014', random.between(100, 800)),
  ];
}

/**
 * The keys are the scene names a `Backdrop` may carry; `drawScenery` looks them up directly, with
 * no fallback.
 */
const scenes = { showroom, studio, dusk, dunes, corniche, villas };

/** As SVG. Each view of a scene has its own towers, palms and clouds. */
export const drawScenery = ({ scene, view }: Backdrop) =>
  svg(WIDTH, HEIGHT, ...scenes[scene](createRandom(view + 1)));
