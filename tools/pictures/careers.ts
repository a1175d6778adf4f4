/** Pictures of the demo careers: flat scenes, each under a sky of its own. */
const WIDTH = 960
/**
 * Many scenes write their coordinates out for 960 by 540, such as the counter at 400 in `kitchen`.
 * Changing the size here stretches the sky, the ridges and the shade, but leaves those drawings
 * where they are.
 */
const HEIGHT = 540

/**
 * Serves for silhouettes and also for the shade that `drawCareer` lays over the lower half, so a
 * lighter ink would weaken the ground behind the titles too.
 */
const INK = '#14203A'
/**
 * Lit windows, beams and flames, and the core of every sun or moon, whatever sky is chosen.
 */
const LIGHT = '#FFE3B0'
const WHITE = '#F4F7FA'

/** From top to bottom, then the far and the near ground. */
const skies = {
  dawn: ['#1D3557', '#3F7CA6', '#F2B880', '#3B5675', '#22364F'],
  dusk: ['#1B2A49', '#7A4E78', '#E8836B', '#5B4468', '#33294A'],
  night: ['#0A1128', '#1B2B4B', '#41608A', '#1E3050', '#101C33'],
  day: ['#1F6F9F', '#62AFD8', '#D9EFF7', '#4E8C7A', '#2F6157'],
  storm: ['#232C38', '#4B5E70', '#A5B6C0', '#475664', '#2A343F'],
  teal: ['#08303B', '#14606F', '#86C5CC', '#1B5360', '#0E3640'],
  sand: ['#4A2F27', '#B8743C', '#F3D19A', '#9A6238', '#5E3C29'],
  room: ['#24405C', '#2E5474', '#3B6A8F', '#1C3247', '#16283A'],
} as const

/**
 * What `drawCareer` needs to paint one career. The scene brings only its own drawing; sky, glow,
 * ridges and shade are added around it from the other fields.
 */
interface Scene {
  sky: keyof typeof skies
  /**
   * SVG markup in the coordinates of the whole picture. It is pasted in as it is, so its tags must
   * be closed. It lies over the sun and the far ridge, but under the near ridge and the shade.
   */
  art: string
  /** Where the sun or the moon stands. */
  sun?: [x: number, y: number]
  /**
   * Leaves out both ridges, which also suits places without a horizon: `satellite` and `diver` set
   * it as well. It does not touch the sun, which depends on `sun` alone.
   */
  isIndoors?: boolean
}

/**
 * Joins the drawings for 0 to count - 1 without anything between them, so it serves for whole
 * elements and for pieces of a path, as in `ridge`. A count of 0 gives an empty string. Later
 * drawings cover earlier ones.
 */
const times = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('')
/**
 * `more` takes further attributes as text, here and in the three helpers below. With the fill
 * 'none' and a stroke in `more` the disc becomes a ring, as the circles of `radar` do.
 */
const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`
/**
 * The corner radius comes before `more`, so a box with further attributes has to name its radius
 * too, even when it is 0.
 */
const box = (x: number, y: number, w: number, h: number, fill: string, r = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`
/**
 * In the paths a minus sign also separates numbers: `M0-78` means 0 and -78. Whoever turns such a
 * number positive has to put a space in its place, or the two run together into one.
 */
const shape = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`
const line = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
/**
 * Moves a drawing made around its own origin. Unlike in the helpers above, `more` goes inside the
 * transform and not among the attributes, so it takes only `rotate` or `scale`. These act before
 * the move, hence around the drawing's origin: a scaled drawing keeps its origin at x, y.
 */
const at = (x: number, y: number, art: string, more = '') =>
  `<g transform="translate(${x} ${y}) ${more}">${art}</g>`

/**
 * Scattered by remainders instead of chance, so the sky is the same on every run. Star 3 stands at
 * 1191 % 960 = 231 and 447 % 330 = 117, with radius 0.8 and opacity 0.73. As 397 and 960 share no
 * factor, no two of the 70 stars have the same x. The remainder of 330 keeps them in the upper
 * part of the picture.
 */
const stars = times(70, (n) =>
  circle(
    (n * 397) % WIDTH,
    (n * 149) % 330,
    (n % 3) * 0.6 + 0.8,
    WHITE,
    `opacity="${0.4 + (n % 5) / 9}"`,
  ),
)
/**
 * x and y are the axle, so the tyre touches the ground at y + r. The hub follows the size: a
 * radius of 38 gives a hub of about 17.
 */
const wheel = (x: number, y: number, r = 24) =>
  circle(x, y, r, INK) + circle(x, y, r / 2.2, '#8796A8')
/**
 * x and y are the middle, and each bar is a third as thick as it is long. For 150, 64 and size 84
 * the upright bar covers x 136 to 164 and y 22 to 106, and the other one x 108 to 192 and y 50 to
 * 78.
 */
const cross = (x: number, y: number, size: number, color: string) =>
  box(x - size / 6, y - size / 2, size / 3, size, color) +
  box(x - size / 2, y - size / 6, size, size / 3, color)

/**
 * A jet seen from above with its nose up, drawn around the origin. It has no place of its own:
 * `jets` wraps it in `at` together with its trail, so both turn by the same 38 degrees.
 */
const delta = shape('M0-78 15-14 76 40 18 34 26 66 0 54-26 66-18 34-76 40-15-14z', INK)
/**
 * The origin is the middle of the canopy's lower edge. Four scallops of 30 each lead back over its
 * width of 120. The cords meet at 0, 78, and the load is drawn after them from 76 on, which hides
 * the knot.
 */
const parachute = (x: number, y: number, size: number, color: string) =>
  at(
    x,
    y,
    shape('M-60 0a60 56 0 0 1 120 0q-15-12-30 0-15-12-30 0-15-12-30 0-15-12-30 0z', color) +
      line('M-60 0 0 78M60 0 0 78M-30 0 0 78M30 0 0 78', INK, 2) +
      box(-20, 76, 40, 34, INK, 3),
    `scale(${size})`,
  )

/**
 * Teeth come first, so that the disc covers their inner ends and no seam shows. The dark ring and
 * the hub then go on top, both as shares of `r`.
 */
function gear(x: number, y: number, r: number, teeth: number, color: string): string {
  // Reaches from 0.8 to 1.2 of the radius: with r = 130 from 104 to 156, of which the disc hides
  // the inner 26. The gear therefore takes up 1.2 * r on each side, which matters when placing two
  // next to each other.
  const tooth = (n: number) =>
    `<rect x="${-r * 0.12}" y="${-r * 1.2}" width="${r * 0.24}" height="${r * 0.4}" rx="4" transform="rotate(${(n * 360) / teeth})" fill="${color}"/>`
  // The turning in `tooth` goes around 0, 0, so the gear has to be put together at the origin and
  // moved only as a whole.
  return at(
    x,
    y,
    times(teeth, tooth) +
      circle(0, 0, r, color) +
      circle(0, 0, r * 0.55, INK) +
      circle(0, 0, r * 0.2, color),
  )
}

/**
 * The origin is the top of the stand, whose foot lies 150 * size lower: at y 300 and size 1.1 that
 * is 465. Resizing a dish moves its foot, so y has to change with it. The darker shape follows the
 * same rim as the white one and must come after it, to leave only a lit edge.
 */
const dish = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    shape('M-20 0 20 0 44 150-44 150z', INK) +
      shape('M-96-76A110 110 0 0 0 84 66z', WHITE) +
      shape('M-96-76A110 110 0 0 0 84 66q-60-20-96-50t-84-92z', '#B8C7D6') +
      line('M-6-5 52-62', INK, 6) +
      circle(54, -64, 9, INK),
    `scale(${size})`,
  )

/**
 * x and y are the upper left corner. The size is fixed at 150 by 62, and `warehouse` stacks by it:
 * steps of 156 sideways leave a gap of 6, steps of 64 upwards a gap of 2. The nine ribs are a
 * transparent black, so they darken any colour.
 */
const container = (x: number, y: number, color: string) =>
  box(x, y, 150, 62, color, 3) +
  times(9, (n) => box(x + 10 + n * 15, y + 8, 4, 46, 'rgba(0,0,0,.18)'))

/**
 * The origin lies on the line of the axles, at y 440 for every truck. Trucks of different sizes
 * thus keep their axles level, while their wheels reach 24 * size below it. A truck is 228 * size
 * long: the one at 350 with size 1.1 ends near 601, clear of the next at 690.
 */
const truck = (x: number, size: number) =>
  at(
    x,
    440,
    shape('M0-110h150v100H0z', '#57694A') +
      shape('M158-78h44l26 36v32h-70z', INK) +
      shape('M170-68h28l18 26h-46z', LIGHT) +
      wheel(34, 0) +
      wheel(92, 0) +
      wheel(196, 0),
    `scale(${size})`,
  )

/**
 * y is the shelf the bottle stands on, and everything is measured upwards from it. The cap adds 14
 * to the height and overlaps the glass by 2, so that no gap opens between them.
 */
const bottle = (x: number, y: number, h: number, color: string) =>
  box(x, y - h, 44, h, color, 8) +
  box(x + 8, y - h - 14, 28, 16, WHITE, 3) +
  box(x + 6, y - h / 2 - 8, 32, 22, WHITE, 2)

/**
 * y is the bottom of the pot, which is why `kitchen` passes 400, the top of its counter. Steam
 * rises at a quarter, half and three quarters of the width, starting 24 above the rim and ending
 * 96 higher.
 */
const pot = (x: number, y: number, w: number, h: number) =>
  box(x, y - h, w, h, '#B9C6D2', 10) +
  box(x - 12, y - h + 10, w + 24, 10, INK, 5) +
  times(3, (n) =>
    line(
      `M${x + w * 0.25 + n * w * 0.25} ${y - h - 24}q-16-24 0-48t0-48`,
      WHITE,
      7,
      'opacity=".5"',
    ),
  )

/**
 * Scaled around its feet at y 470, so smaller pylons stand on the same line and look further away.
 * The cables in `power` are written out to meet the ends of the upper arm, at x ± 90 * size and
 * 470 - 250 * size. For `pylon(500, 0.8)` these are 428 and 572 at y 270. Moving or resizing a
 * pylon means rewriting that path.
 */
const pylon = (x: number, size: number) =>
  at(
    x,
    470,
    line(
      'M-44 0-10-300h20L44 0M-36-70 36-70-28-140 28-140-20-210 20-210M-44 0 36-70M44 0-36-70',
      INK,
      7,
    ) + line('M-90-250H90M-70-190H70', INK, 8),
    `scale(${size})`,
  )

/**
 * Relative steps from the origin, for `at` to place. The ups and downs add up to 0, so the line
 * ends at its starting height, 264 further right: from 320 to 584 in `monitor`, well inside the
 * screen that ends at 706.
 */
const pulse = 'M0 0h70l16-34 26 92 30-150 28 118 14-26h80'

/** By the name of their file. */
export const careerPictures: Readonly<Record<string, Scene>> = {
  helicopter: {
    sky: 'dawn',
    sun: [740, 300],
    art: at(
      230,
      150,
      shape(
        'M60 70C60 26 104 4 160 4c54 0 92 28 100 68l150 12v16l-154 14c-14 24-46 36-92 36C102 150 60 118 60 70z',
        INK,
      ) +
        shape('M74 76c4-34 34-52 70-56v56z', LIGHT, 'opacity=".85"') +
        shape('M388 40l26-4 10 78-22 4z', INK) +
        box(-50, -20, 420, 8, INK, 4) +
        box(152, -18, 12, 26, INK) +
        line('M84 186h190M116 150l-10 36M212 150l10 36', INK, 8),
    ),
  },
  jets: {
    sky: 'dusk',
    sun: [170, 330],
    art: [
      [560, 150, 1.25],
      [410, 250, 0.9],
      [700, 290, 0.9],
    ]
      .map(([x = 0, y = 0, size = 1]) =>
        at(x, y, line('M0 70V360', WHITE, 8, 'opacity=".35"') + delta, `rotate(38) scale(${size})`),
      )
      .join(''),
  },
  airdrop: {
    sky: 'day',
    art:
      at(
        300,
        90,
        shape(
          'M0 20Q120-10 300 6l40-46h22l-8 52q12 14-8 20l-120 6-60 60h-26l24-56-116 2Q10 42 0 20z',
          INK,
        ),
      ) +
      parachute(240, 250, 1, '#E9724C') +
      parachute(520, 300, 1.2, WHITE) +
      parachute(740, 220, 0.8, '#F2B880'),
  },
  hangar: {
    sky: 'dusk',
    art:
      shape('M150 480V270a330 210 0 0 1 660 0v210z', INK) +
      shape('M196 480V280a284 172 0 0 1 568 0v200z', '#F2C48D') +
      line('M230 330H730', INK, 20) +
      circle(480, 330, 74, INK) +
      shape('M430 310a52 52 0 0 1 100 0z', '#9FC4DC') +
      shape('M472 130h16v130h-16z', INK) +
      circle(330, 362, 28, INK) +
      circle(630, 362, 28, INK) +
      line('M480 400v66M330 390v40M630 390v40', INK, 9) +
      circle(480, 466, 16, INK),
  },
  turbine: {
    sky: 'room',
    isIndoors: true,
    art: at(
      480,
      262,
      circle(0, 0, 226, INK) +
        circle(0, 0, 204, '#6E8296') +
        times(
          20,
          (n) =>
            `<path d="M-10-30Q-44-120-8-196L26-192Q0-110 16-30z" fill="${n % 2 ? '#C5D2DD' : '#E6EDF2'}" transform="rotate(${n * 18})"/>`,
        ) +
        circle(0, 0, 56, INK) +
        line('M0-36A36 36 0 0 1 30 20', LIGHT, 9),
    ),
  },
  gears: {
    sky: 'sand',
    isIndoors: true,
    art:
      gear(380, 290, 130, 14, '#F3D19A') +
      gear(610, 190, 84, 10, '#E9724C') +
      gear(660, 370, 62, 8, '#B9C6D2'),
  },
  servers: {
    sky: 'night',
    isIndoors: true,
    art: times(6, (rack) =>
      at(
        40 + rack * 150,
        60,
        box(0, 0, 130, 420, '#0E1830', 6) +
          times(
            11,
            (row) =>
              box(10, 14 + row * 36, 110, 26, '#22395E', 3) +
              times(5, (led) =>
                circle(
                  24 + led * 14,
                  27 + row * 36,
                  3.5,
                  (rack * 5 + row * 3 + led * 7) % 4 ? '#57D9A3' : '#F2B880',
                ),
              ),
          ),
      ),
    ),
  },
  network: {
    sky: 'teal',
    isIndoors: true,
    art:
      circle(480, 270, 190, 'none', 'stroke="#BFE6EA" stroke-width="5"') +
      line(
        'M290 270H670M480 80V460M318 170q162 70 324 0M318 370q162-70 324 0',
        '#BFE6EA',
        4,
        'opacity=".7"',
      ) +
      `<ellipse cx="480" cy="270" rx="92" ry="190" fill="none" stroke="#BFE6EA" stroke-width="4" opacity=".7"/>` +
      line('M330 190 500 130 640 250 560 390 390 350 330 190 640 250M500 130 390 350', LIGHT, 4) +
      [
        [330, 190],
        [500, 130],
        [640, 250],
        [560, 390],
        [390, 350],
      ]
        .map(([x = 0, y = 0]) => circle(x, y, 17, LIGHT) + circle(x, y, 8, INK))
        .join(''),
  },
  dishes: {
    sky: 'night',
    sun: [800, 110],
    art: stars + dish(240, 330, 0.8) + dish(520, 300, 1.1) + dish(770, 370, 0.6),
  },
  satellite: {
    sky: 'night',
    isIndoors: true,
    art:
      stars +
      circle(480, 1010, 620, '#2F6FA3') +
      circle(480, 1010, 620, 'none', 'stroke="#9AD1F0" stroke-width="10" opacity=".6"') +
      at(
        500,
        190,
        box(-40, -56, 80, 112, '#D9E2EA', 8) +
          box(-230, -40, 170, 80, '#2E6DB4', 4) +
          box(60, -40, 170, 80, '#2E6DB4', 4) +
          line('M-174-40v80M-117-40v80M117-40v80M174-40v80M-230 0h170M60 0h170', '#9AD1F0', 3) +
          shape('M-46 66a46 40 0 0 0 92 0z', WHITE) +
          line('M0 76v34', WHITE, 5),
        'rotate(-18)',
      ),
  },
  rocket: {
    sky: 'dawn',
    art:
      stars +
      shape('M440 560q20-150 40-210h10q20 60 40 210z', LIGHT) +
      [
        [360, 500, 70],
        [450, 520, 84],
        [560, 510, 76],
        [640, 530, 50],
        [300, 530, 50],
      ]
        .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, WHITE, 'opacity=".92"'))
        .join('') +
      at(
        485,
        210,
        shape('M0-150Q46-90 44 20V110H-44V20Q-46-90 0-150z', WHITE) +
          shape('M-44 40-84 130h40zM44 40l40 90H44z', '#E9724C') +
          circle(0, -30, 18, '#2E6DB4') +
          shape('M-24 112h48l-24 66z', '#F2B880'),
      ),
  },
  radar: {
    sky: 'night',
    isIndoors: true,
    art: at(
      480,
      268,
      circle(0, 0, 222, '#07261F') +
        shape('M0 0V-222A222 222 0 0 1 192-111z', '#57D9A3', 'opacity=".35"') +
        times(4, (n) =>
          circle(0, 0, 55 * (n + 1), 'none', 'stroke="#57D9A3" stroke-width="3" opacity=".6"'),
        ) +
        line('M-222 0H222M0-222V222', '#57D9A3', 2, 'opacity=".5"') +
        line('M0 0 192-111', '#A8F5D2', 5) +
        circle(80, -130, 9, '#A8F5D2') +
        circle(-90, -40, 7, '#A8F5D2') +
        circle(60, 90, 7, '#A8F5D2') +
        circle(-120, 120, 5, '#A8F5D2'),
    ),
  },
  lab: {
    sky: 'teal',
    isIndoors: true,
    art:
      box(0, 430, WIDTH, 110, INK) +
      shape('M250 160h60v90l90 180H160l90-180z', '#D6EEF1', 'opacity=".55"') +
      shape('M212 330h136l52 100H160z', '#F2B880') +
      circle(260, 380, 10, WHITE, 'opacity=".7"') +
      circle(310, 360, 7, WHITE, 'opacity=".7"') +
      circle(500, 350, 82, '#D6EEF1', 'opacity=".55"') +
      shape('M420 366a82 82 0 0 0 160 0z', '#57D9A3') +
      box(478, 190, 44, 90, '#D6EEF1', 4, 'opacity=".55"') +
      times(4, (n) => box(660 + n * 52, 240, 32, 190, '#D6EEF1', 14, 'opacity=".55"')) +
      times(4, (n) =>
        box(
          660 + n * 52,
          300 + n * 22,
          32,
          130 - n * 22,
          ['#E9724C', '#F2B880', '#9AD1F0', '#57D9A3'][n] ?? WHITE,
          14,
        ),
      ),
  },
  monitor: {
    sky: 'room',
    isIndoors: true,
    art:
      box(230, 80, 500, 300, INK, 18) +
      box(254, 104, 452, 252, '#0B2A33', 8) +
      at(320, 240, line(pulse, '#57D9A3', 9)) +
      line('M280 310h170M280 332h110', '#9AD1F0', 7) +
      circle(650, 140, 12, '#E9724C') +
      box(460, 380, 40, 90, INK) +
      box(380, 460, 200, 20, INK, 8) +
      line('M810 60v400M770 60h80', '#B9C6D2', 8) +
      box(780, 80, 60, 96, '#D6EEF1', 14) +
      line('M810 176q0 120-120 190', '#D6EEF1', 4),
  },
  ambulance: {
    sky: 'dusk',
    sun: [800, 300],
    art: at(
      230,
      230,
      box(0, 0, 330, 190, WHITE, 14) +
        shape('M330 50h84l70 76v64H330z', WHITE) +
        shape('M348 68h58l50 58H348z', '#9FC4DC') +
        box(0, 128, 484, 22, '#E9724C') +
        cross(150, 64, 84, '#E9724C') +
        box(250, -22, 60, 22, '#2E6DB4', 6) +
        wheel(90, 194, 38) +
        wheel(390, 194, 38),
    ),
  },
  pharmacy: {
    sky: 'room',
    isIndoors: true,
    art: times(2, (shelf) => {
      // The shelves stand at 240 and 440. Bottles are 70 to 139 high plus 14 for the cap, so the
      // tallest possible one on the lower shelf reaches up to 287 and stays clear of the upper
      // board, which ends at 256.
      const y = 240 + shelf * 200
      // The pick below moves on by one colour on the second shelf, so equal colours never stand
      // right above each other. It counts modulo 5, so that number has to change along with the
      // length of this list.
      const colors = ['#E9724C', '#57D9A3', '#F2B880', '#9AD1F0', '#C8A2D8']
      return (
        times(13, (n) =>
          bottle(
            70 + n * 64,
            y,
            70 + ((n * 37 + shelf * 50) % 70),
            colors[(n + shelf) % 5] ?? WHITE,
          ),
        ) + box(40, y, 880, 16, INK, 4)
      )
    }),
  },
  watchtower: {
    sky: 'night',
    sun: [160, 110],
    art:
      stars +
      shape('M560 210 960 60v240z', LIGHT, 'opacity=".3"') +
      line(
        'M450 480 480 240M590 480 560 240M458 410H582M466 340H574M458 410 574 340M582 410 466 340',
        INK,
        11,
      ) +
      box(440, 170, 160, 76, INK, 4) +
      box(456, 184, 128, 36, LIGHT, 3) +
      shape('M420 172 520 116l100 56z', INK) +
      times(16, (n) => line(`M${n * 64} 480v-70`, INK, 5)) +
      line('M0 424H960M0 446H960', INK, 3),
  },
  fire: {
    sky: 'sand',
    art:
      shape(
        'M90 480C20 380 110 320 96 220c60 30 70 80 66 116 24-30 24-66 14-100 90 70 100 180 30 244z',
        '#E9724C',
      ) +
      shape('M120 480c-30-50 10-84 14-130 40 40 64 90 26 130z', LIGHT) +
      at(
        300,
        260,
        box(0, 20, 360, 150, '#B3261E', 10) +
          shape('M360 40h110q40 10 50 60v70H360z', '#B3261E') +
          shape('M380 56h76q26 10 34 44H380z', '#CBE3EE') +
          box(0, 104, 520, 14, WHITE) +
          line(
            'M20-6 350-60M20 20 350-34M60-12v26M120-22v26M180-32v26M240-42v26M300-52v26',
            WHITE,
            8,
          ) +
          wheel(90, 176, 38) +
          wheel(410, 176, 38),
      ),
  },
  diver: {
    sky: 'teal',
    isIndoors: true,
    art:
      times(5, (n) =>
        shape(`M${160 + n * 150} 0h60l${-80 + n * 30} 540h-130z`, WHITE, 'opacity=".08"'),
      ) +
      at(
        470,
        260,
        box(-110, -24, 200, 56, INK, 28) +
          box(-60, -56, 120, 30, '#F2B880', 15) +
          circle(120, -6, 36, INK) +
          shape('M128-20h28v22h-24z', '#9AD1F0') +
          line('M-100 10-220 50M-100 0-230-6M60 20 130 90', INK, 22) +
          shape('M-214 36-310 70l20 30 92-32zM-226-20-326-26v32l100 6z', '#E9724C'),
        'rotate(-14)',
      ) +
      [
        [640, 150, 12],
        [660, 110, 8],
        [632, 70, 16],
        [670, 36, 10],
      ]
        .map(([x = 0, y = 0, r = 0]) =>
          circle(x, y, r, 'none', `stroke="${WHITE}" stroke-width="3" opacity=".7"`),
        )
        .join('') +
      shape('M0 540V470q80-40 190-10t250 10 260-20 260 10v80z', '#0A2730'),
  },
  summit: {
    sky: 'dawn',
    sun: [200, 150],
    art:
      shape('M60 540 520 90 940 540z', '#3B5675') +
      shape('M520 90 400 208l60-10 40 40 46-46 50 44 40-12z', WHITE) +
      line('M520 92V20', INK, 6) +
      shape('M523 20h74l-18 22 18 22h-74z', '#E9724C') +
      shape('M380 540 760 300l200 130v110z', '#22364F'),
  },
  warehouse: {
    sky: 'dusk',
    art:
      container(110, 418, '#E9724C') +
      container(266, 418, '#2E6DB4') +
      container(422, 418, '#57A773') +
      container(188, 354, '#F2B880') +
      container(344, 354, '#B3261E') +
      container(266, 290, '#6E8296') +
      line('M650 480V90H250M650 90h230M650 90 500 60 560 90M650 90l150-30M840 90v60', INK, 13) +
      box(816, 150, 48, 48, INK, 4) +
      line('M340 96v120', INK, 4) +
      line('M300 216h80M300 216v74M380 216v74', INK, 5),
  },
  convoy: { sky: 'sand', sun: [700, 190], art: truck(60, 0.9) + truck(350, 1.1) + truck(690, 0.9) },
  kitchen: {
    sky: 'room',
    isIndoors: true,
    art:
      line('M120 70h720', INK, 9) +
      times(
        6,
        (n) =>
          line(`M${200 + n * 110} 70v50`, INK, 5) +
          circle(200 + n * 110, 146, 27, n % 2 ? '#E9724C' : '#B9C6D2'),
      ) +
      pot(180, 400, 170, 110) +
      pot(400, 400, 130, 80) +
      pot(590, 400, 200, 130) +
      box(0, 400, WIDTH, 140, INK) +
      times(6, (n) => circle(160 + n * 130, 446, 16, '#B9C6D2')),
  },
  scales: {
    sky: 'sand',
    isIndoors: true,
    art:
      times(4, (n) => box(70 + n * 250, 60, 70, 420, 'rgba(255,255,255,.12)')) +
      line('M480 100v340M300 150q180-60 360 0', INK, 15) +
      circle(480, 96, 20, LIGHT) +
      line('M300 150 230 300M300 150l70 150M660 150l-70 150M660 150l70 150', INK, 5) +
      shape('M210 300h180a90 64 0 0 1-180 0zM570 300h180a90 64 0 0 1-180 0z', LIGHT) +
      shape('M380 470h200l-40-40H420z', INK),
  },
  camera: {
    sky: 'dusk',
    sun: [760, 230],
    art:
      line('M470 330 380 500M490 330l90 170M480 330v170', INK, 13) +
      box(350, 180, 230, 150, INK, 16) +
      box(390, 150, 90, 40, INK, 8) +
      circle(600, 256, 66, INK) +
      circle(600, 256, 46, '#6E8296') +
      circle(600, 256, 26, '#9AD1F0') +
      circle(384, 214, 9, '#E9724C'),
  },
  music: {
    sky: 'dusk',
    isIndoors: true,
    art:
      times(5, (n) => line(`M0 ${170 + n * 40}q240-90 480 0t480 0`, WHITE, 4, 'opacity=".55"')) +
      [
        [180, 230],
        [390, 280],
        [600, 300],
        [790, 330],
      ]
        .map(
          ([x = 0, y = 0], n) =>
            `<ellipse cx="${x}" cy="${y}" rx="34" ry="25" fill="${n % 2 ? LIGHT : WHITE}" transform="rotate(-20 ${x} ${y})"/>` +
            line(
              `M${x + 30} ${y - 8}V${y - 150}${n % 2 ? 'q40 20 36 66' : ''}`,
              n % 2 ? LIGHT : WHITE,
              9,
            ),
        )
        .join(''),
  },
  weather: {
    sky: 'storm',
    sun: [660, 150],
    art:
      [
        [330, 220, 76],
        [430, 170, 100],
        [550, 210, 86],
        [640, 240, 60],
        [270, 250, 48],
      ]
        .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, WHITE))
        .join('') +
      box(260, 220, 410, 78, WHITE, 39) +
      shape('M450 310h76l-34 58h46L420 470l28-76h-42z', LIGHT) +
      times(6, (n) =>
        n === 2 || n === 3 ? '' : line(`M${300 + n * 66} 326l-22 60`, '#9AD1F0', 9),
      ),
  },
  map: {
    sky: 'teal',
    isIndoors: true,
    art:
      shape('M150 130 360 90v330L150 460zM600 90l210 40v330L600 420z', '#E7D9B8') +
      shape('M360 90l240 0v330H360z', '#F6ECD2') +
      line('M180 390q80-140 190-110t150-60 200-40', '#E9724C', 8, 'stroke-dasharray="4 20"') +
      line('M150 250q140 40 210-20t240 60 210-30', '#9AD1F0', 12) +
      shape('M710 190c-46-56-30-104 12-104s58 48 12 104l-12 16z', '#B3261E') +
      circle(722, 128, 14, WHITE) +
      circle(184, 388, 13, INK),
  },
  construction: {
    sky: 'day',
    art:
      line('M220 480V240h330v240M220 320h330M220 400h330M330 240v240M440 240v240', INK, 13) +
      line('M690 480V70M600 110h290M690 70 620 110M690 70l170 40M840 110v120', '#E9724C', 13) +
      box(590, 110, 50, 40, INK, 3) +
      box(806, 230, 68, 22, INK, 3) +
      at(
        60,
        400,
        shape('M0 0h90v50H0z', '#F2B880') +
          shape('M30-50h50V0H30zM90 20l60-60 20 20-40 60z', '#F2B880') +
          wheel(20, 62, 20) +
          wheel(72, 62, 20),
      ),
  },
  power: {
    sky: 'dawn',
    sun: [480, 330],
    art:
      pylon(190, 1.1) +
      pylon(500, 0.8) +
      pylon(740, 0.6) +
      line(
        'M100 196q160 80 328 74M280 196q120 70 292 74M428 270q120 50 258 50M572 270q80 46 222 50',
        INK,
        3,
      ),
  },
  chapel: {
    sky: 'night',
    sun: [760, 120],
    art:
      stars +
      shape('M330 480V280l150-90 150 90v200z', '#2B3F63') +
      shape('M440 210V110l40-70 40 70v100z', '#34507C') +
      line('M480 40V8M468 20h24', LIGHT, 5) +
      shape('M446 480v-90a34 40 0 0 1 68 0v90z', LIGHT) +
      shape('M370 390v-46a18 22 0 0 1 36 0v46zM554 390v-46a18 22 0 0 1 36 0v46z', LIGHT),
  },
  drone: {
    sky: 'teal',
    art:
      shape('M480 200 300 500h360z', LIGHT, 'opacity=".22"') +
      at(
        480,
        170,
        shape('M-30 0Q0-34 60-20l60 12v16L40 26Q0 30-30 0z', WHITE) +
          shape('M10-6 60-10-150-96-170-84zM10 14 60 10l110 86-30 6z', '#C5D2DD') +
          shape('M112-8 150-50h16L140 8z', WHITE) +
          circle(-4, 14, 13, INK),
        'scale(1.5)',
      ),
  },
}

/**
 * Outline of a hilly ground, filled down to the lower edge. Two waves of different length are
 * added, so the hills do not repeat evenly, and `seed` shifts both. Heights stay within 1.5 *
 * swing of y: 420 and 26 give 381 to 459. A larger sum means a smaller y, hence a higher hill.
 */
const ridge = (seed: number, y: number, swing: number) => {
  // 33 points in steps of 30 run from 0 to 960, exactly the width. With fewer points the ground
  // would slope down to the right corner too early.
  const points = times(
    33,
    (n) =>
      `L${n * 30} ${Math.round(y - swing * (Math.sin(n / 4 + seed) + 0.5 * Math.sin(n / 1.7 + seed * 3)))}`,
  )
  // Starts in the lower left corner and ends in the lower right one, so that closing the path runs
  // along the lower edge.
  return `M0 ${HEIGHT}${points}L${WIDTH} ${HEIGHT}z`
}

/** The lower half is darkened, since cards write their white titles there. */
export function drawCareer(name: string, { sky, sun, art, isIndoors }: Scene): string {
  // Taken by position, so each row of `skies` must keep its order of three sky colours, then far
  // and near ground.
  const [top, middle, bottom, far, near] = skies[sky]
  // Gives a career the same hills on every run. 'jets' has 4 letters and an 'e' with code 101,
  // which makes 4 + 101 / 9 = 15.22. 'hangar' and 'camera' agree in both and share their hills. A
  // name needs at least two letters: `charCodeAt(1)` is NaN past the end, and so would be every
  // height of the ridges.
  const seed = name.length + name.charCodeAt(1) / 9
  // Largest disc first, since the smaller ones lie on top. The two pale ones add up, so the glow
  // grows from 12 percent white at the rim to about 28 percent around the core. Without a sun
  // nothing is drawn.
  const glow = sun
    ? circle(sun[0], sun[1], 110, WHITE, 'opacity=".12"') +
      circle(sun[0], sun[1], 74, WHITE, 'opacity=".18"') +
      circle(sun[0], sun[1], 44, LIGHT)
    : ''
  // Goes in before the art, so things stand in front of these hills, while a low sun sinks behind
  // them.
  const land = isIndoors ? '' : shape(ridge(seed, 420, 26), far)
  // Goes in after the art and hides what reaches below it, such as the foot of the rocket's flame,
  // which starts at y 560. The seed moves by 2 to keep it from copying the far hills, and the
  // small swing keeps it nearly flat, between 477 and 495.
  const ground = isIndoors ? '' : shape(ridge(seed + 2, 486, 6), near)
  // Elements are painted in the order written, with the shade last so that it darkens the art as
  // well. It is clear down to 35 percent of the height, y 189, and reaches its full 60 percent at
  // y 405. The ids `sky` and `shade` are the same in every picture, so each has to stay a document
  // of its own: placed inline on one page, a second picture would take the sky of the first.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
  <defs><linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="${top}"/><stop offset=".5" stop-color="${middle}"/><stop offset="1" stop-color="${bottom}"/>
  </linearGradient><linearGradient id="shade" x2="0" y2="1">
    <stop offset=".35" stop-color="${INK}" stop-opacity="0"/><stop offset=".75" stop-color="${INK}" stop-opacity=".6"/>
  </linearGradient></defs>
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
  ${glow}${land}${art}${ground}
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#shade)"/>
</svg>`
}
