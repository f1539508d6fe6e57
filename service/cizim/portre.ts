/*
 * Builds portraits of readers and authors as SVG from shared parts: one face outline, features,
 * body and ears, with hair, beards and hats cut to fit it. A look supplies two layers, one painted
 * behind the body and one over the face. Readers get skin and hair from a generator started with
 * their number, authors by remainders of theirs. Some readers show a cat, a cup or a plant instead
 * of a face.
 */
import type { Kilik } from '../books/ornekKitaplar';
import type { Gorunus } from '../readers/ornekOkurlar';
import { svg, tekrarla, zar } from './svg';

/**
 * The order matters: okurPortresi tests for positions 2, 4 and 5, the darker tones, when it limits
 * the hair colours.
 */
const tenler = ['#f3cfb0', '#e8b48c', '#c98d62', '#f7dcc6', '#a56f49', '#dca27a'];
/**
 * The two darkest colours must stay in front, because darker skin picks from the first two.
 */
const saclar = ['#2c211c', '#1d1d22', '#4a3022', '#7a4a2a', '#a56a35', '#3a2a3a'];
const fonlar = [
  '#d9e4dd',
  '#f2ddc9',
  '#cfdce8',
  '#eadcec',
  '#f0e3b8',
  '#d4dfc5',
  '#f1d2cc',
  '#c9dede',
];
const giysiler = [
  '#3f6c7a',
  '#b4573f',
  '#5c6b45',
  '#6a4a72',
  '#2f4564',
  '#c6923c',
  '#8a3d4c',
  '#43584c',
];

/**
 * Wraps around the end of the list, so any whole number from 0 up will do. The list must not be
 * empty, as the cast would hide the undefined.
 */
const sec = <T>(liste: readonly T[], no: number): T => liste[no % liste.length] as T;

/**
 * The face spans x 68 to 132 and y 46 to 128. Hair, beards and hats below are drawn to these
 * edges, so a change here means redrawing them.
 */
const YUZ = 'M68 84C68 52 82 46 100 46S132 52 132 84C132 112 116 128 100 128S68 112 68 84Z';
const KISA =
  'M65 88C58 46 82 36 104 37C132 37 142 58 135 88C132 78 130 72 124 66C108 72 88 70 76 64C70 72 68 78 65 88Z';
const AYRIK = 'M64 92C58 50 78 36 100 36S142 50 136 92C130 72 116 62 102 52C92 64 72 72 64 92Z';
const KAKUL =
  'M64 88C58 48 76 35 100 35S142 48 136 88C134 82 132 80 130 78C110 84 90 84 70 78C68 80 66 82 64 88Z';

const yol = (d: string, renk: string, ek = '') => `<path d="${d}" fill="${renk}" ${ek}/>`;
const cizgi = (d: string, renk: string, kalinlik = 3) =>
  `<path d="${d}" fill="none" stroke="${renk}" stroke-width="${kalinlik}" stroke-linecap="round"/>`;

/**
 * The mouth is drawn unless agiz is false, which is meant for beards that bring their own.
 */
type Yuz = { ten: string; sac: string; agiz?: boolean };

/**
 * The brows take the hair colour, so they follow any change of hair.
 */
const yuzHatlari = ({ sac, agiz = true }: Yuz) =>
  `<ellipse cx="86" cy="91" rx="3" ry="3.8" fill="#2a2220"/><ellipse cx="114" cy="91" rx="3" ry="3.8" fill="#2a2220"/>${cizgi('M79 81q7 -5 13 -1M108 80q7 -4 13 1', sac, 2.6)}${cizgi('M100 92q5 9 -1 10', '#00000038', 2.4)}<circle cx="78" cy="103" r="6" fill="#e0685a" fill-opacity=".18"/><circle cx="122" cy="103" r="6" fill="#e0685a" fill-opacity=".18"/>${agiz ? cizgi('M91 111q9 8 18 0', '#9c4a3c', 2.8) : ''}`;

/**
 * Clothes come first, then the neck over them, the shadow of the chin on the neck, and the collar
 * on top.
 */
const govde = ({ ten }: Yuz, giysi: string, yaka: string) =>
  `${yol('M22 206C24 158 58 148 84 142H116C142 148 176 158 178 206Z', giysi)}${yol('M84 112H116V146Q100 164 84 146Z', ten)}${yol('M84 124Q100 138 116 124V130Q100 146 84 132Z', '#000', 'fill-opacity=".1"')}${yaka}`;
/**
 * Drawn before the face, which covers the inner part and leaves the outer rim showing.
 */
const kulaklar = ({ ten }: Yuz) =>
  `<circle cx="67" cy="93" r="7" fill="${ten}"/><circle cx="133" cy="93" r="7" fill="${ten}"/>`;

/**
 * The beard also covers the place of the mouth, so the looks that use it draw the lips again on
 * top.
 */
const SAKAL =
  'M67 90C66 124 84 138 100 138S134 124 133 90C130 114 122 112 116 107C109 102 91 102 84 107C78 112 70 114 67 90Z';

/** What stands behind the head, and what lies over the face. */
const saclilar: Record<string, (sac: string, giysi: string) => [arka: string, on: string]> = {
  // The back layer falls to about y 160 and is painted before the body, so the hair hangs behind
  // the shoulders.
  uzun: (sac) => [
    yol('M60 90C54 40 78 34 100 34S146 40 140 90L146 158Q100 172 54 158Z', sac),
    yol(AYRIK, sac),
  ],
  kisa: (sac) => ['', yol(KISA, sac)],
  // Short hair with glasses over it; the lenses are centred within 1 of the eyes.
  gozluk: (sac) => [
    '',
    `${yol(KISA, sac)}<g fill="#fff" fill-opacity=".25" stroke="#2a2a30" stroke-width="2.6"><circle cx="85" cy="92" r="11.5"/><circle cx="115" cy="92" r="11.5"/><path d="M96.500 91q3.500 -3 7 0" fill="none"/></g>`,
  ],
  sakal: (sac) => [
    '',
    `${yol(SAKAL, sac)}${cizgi('M92 113q8 5 16 0', '#e8b8a4', 3)}${yol(KISA, sac)}`,
  ],
  kakul: (sac) => [
    yol('M60 88C54 40 78 33 100 33S146 40 140 88L141 132Q100 146 59 132Z', sac),
    yol(KAKUL, sac),
  ],
  topuz: (sac) => [
    `<circle cx="100" cy="30" r="17" fill="${sac}"/>${yol('M62 92C56 44 78 35 100 35S144 44 138 92Z', sac)}`,
    yol(AYRIK, sac),
  ],
  kivircik: (sac) => [
    tekrarla(15, (no) => {
      // Fifteen curls run from 0.86π to 2.14π. As y grows downwards, this arc passes over the top
      // of the head: curl 7 sits at 1.5π, at x 100 and y 44.
      const aci = Math.PI * (0.86 + (no * 1.28) / 14);
      return `<circle cx="${(100 + Math.cos(aci) * 42).toFixed(1)}" cy="${(86 + Math.sin(aci) * 42).toFixed(1)}" r="17" fill="${sac}"/>`;
    }),
    tekrarla(
      6,
      (no) => `<circle cx="${72 + no * 11.2}" cy="${57 - (no % 2) * 5}" r="10" fill="${sac}"/>`,
    ),
  ],
  // Ignores the hair colour and uses the second clothes colour. The even-odd rule turns the inner
  // outline into a hole through which the face shows.
  ortulu: (_sac, giysi) => [
    yol(
      'M54 96C50 44 74 28 100 28S150 44 146 96C146 130 156 150 168 172Q100 214 32 172C44 150 54 130 54 96Z',
      giysi,
    ),
    `<path d="M54 96C50 44 74 28 100 28S150 44 146 96C146 132 128 148 100 148S54 132 54 96ZM71 92C71 118 86 129 100 129S129 118 129 92C129 62 118 54 100 54S71 62 71 92Z" fill="${giysi}" fill-rule="evenodd"/>${cizgi('M66 132Q100 168 140 124', '#00000022', 3)}`,
  ],
};

const esyalar: Record<string, (no: number) => string> = {
  kedi: (no) => {
    // The number chooses among three coats; eyes, ears and whiskers stay the same.
    const tuy = sec(['#d98b45', '#6b6f78', '#3a3436'], no);
    return `${yol('M44 206C40 150 62 138 100 138S160 150 156 206Z', tuy)}${yol('M54 98L56 42L88 62H112L144 42L146 98C146 130 124 144 100 144S54 130 54 98Z', tuy)}${yol('M63 72L65 56L80 66ZM137 72L135 56L120 66Z', '#f0b9a6')}<ellipse cx="80" cy="96" rx="8" ry="9" fill="#f4e7a1"/><ellipse cx="120" cy="96" rx="8" ry="9" fill="#f4e7a1"/><ellipse cx="80" cy="96" rx="2.600" ry="8" fill="#222"/><ellipse cx="120" cy="96" rx="2.600" ry="8" fill="#222"/>${yol('M94 110H106L100 117Z', '#e58f84')}${cizgi('M100 117q-6 9 -13 4M100 117q6 9 13 4M48 108l22 4M48 122l22 -4M152 108l-22 4M152 122l-22 -4', '#fff', 2.2)}`;
  },
  // The cup stands on two books whose colours are three places apart in the list of eight, so they
  // differ.
  fincan: (no) =>
    `${yol('M0 150H200V200H0Z', '#a8744c')}${yol('M34 150H166V134H34Z', sec(giysiler, no))}${yol('M40 147H162V137H40Z', '#f8f1e2')}${yol('M44 134H158V120H44Z', sec(giysiler, no + 3))}${yol('M62 72H134V92C134 112 120 120 98 120S62 112 62 92Z', '#fffaf0')}<path d="M134 80q20 0 16 14t-20 10" fill="none" stroke="#fffaf0" stroke-width="7"/><ellipse cx="98" cy="73" rx="36" ry="7" fill="#6b4027"/>${cizgi('M84 58q-7 -10 0 -18t0 -18M104 58q-7 -10 0 -18t0 -18', '#fff', 4)}`,
  // Seven leaves fan out from -75 to 75 degrees in steps of 25 about one point. The pot is painted
  // afterwards and hides where they meet.
  bitki: (no) =>
    `${tekrarla(7, (k) => `<path d="M0 0C-20 -34 -14 -70 0 -92C14 -70 20 -34 0 0Z" fill="${k % 2 ? '#4f7b4d' : '#39623f'}" transform="translate(100 132) rotate(${(k - 3) * 25})"/>`)}${yol('M66 128H134L126 186H74Z', sec(['#c8693f', '#d9a441'], no))}${yol('M60 118H140V134H60Z', '#b45a34')}`,
};

export function okurPortresi(gorunus: Gorunus, no: number) {
  const fon = `<rect width="200" height="200" fill="${sec(fonlar, no * 3)}"/><circle cx="100" cy="96" r="82" fill="#fff" fill-opacity=".28"/>`;
  const esya = esyalar[gorunus];
  // Things need no face, so they return before any skin, hair or clothes are chosen.
  if (esya) return svg(200, 200, fon + esya(no));
  const r = zar(no + 5);
  // Sixty values over six tones give each tone ten. Skin must be drawn before hair, since the
  // choice of hair colours depends on it.
  const ten = Math.floor(r() * 60);
  // Dark skin with light brown hair leaves no outline.
  const sacSayisi = ten % 3 === 2 || ten % 6 === 4 ? 2 : saclar.length;
  const yuz: Yuz = {
    ten: sec(tenler, ten),
    sac: saclar[Math.floor(r() * sacSayisi)] ?? '',
    agiz: gorunus !== 'sakal',
  };
  // Steps of 5 through eight colours visit all of them: 2, 7, 4, 1, 6, 3, 0, 5. The scarf index is
  // 3 further on, so a scarf never matches the clothes under it.
  const giysi = sec(giysiler, no * 5 + 2);
  // A look without an entry gets two empty layers, which leaves a bare head.
  const [arka, on] = saclilar[gorunus]?.(yuz.sac, sec(giysiler, no * 5 + 5)) ?? ['', ''];
  const yaka = sec(
    [
      cizgi('M80 146Q100 172 120 146', '#ffffff66', 4),
      yol('M82 142L100 166L90 176L72 148ZM118 142L100 166L110 176L128 148Z', '#fffaf2'),
      '',
    ],
    no,
  );
  // The order carries the picture: back hair, body, ears, face, features, then the front layer
  // with fringe, beard, glasses or scarf.
  return svg(
    200,
    200,
    `${fon}${arka}${govde(yuz, giysi, yaka)}${kulaklar(yuz)}${yol(YUZ, yuz.ten)}${yuzHatlari(yuz)}${on}`,
  );
}

const BIYIK =
  'M100 103C92 99 82 102 76 110C86 112 94 112 100 107C106 112 114 112 124 110C118 102 108 99 100 103Z';
/**
 * Reaches down to y 166 where SAKAL ends at 138, so it also lies over the neck and collar.
 */
const UZUN_SAKAL =
  'M67 92C64 132 82 164 100 166S136 132 133 92C130 114 122 112 116 107C109 102 91 102 84 107C78 112 70 114 67 92Z';

/** Hat or hair, and beard, of authors of another time. */
const kiliklar: Record<Kilik, (sac: string) => [arka: string, on: string]> = {
  // The moustache comes before the fez, and the tassel last, so that it hangs over the side of the
  // hat.
  fes: (sac) => [
    yol('M64 90C60 60 72 50 100 50S140 60 136 90Z', sac),
    `${yol(BIYIK, sac)}${yol('M66 68L74 22Q100 14 126 22L134 68Q100 56 66 68Z', '#8e2a2a')}${yol('M74 22Q100 14 126 22Q100 30 74 22Z', '#a63a35')}${cizgi('M100 21Q130 20 134 52', '#1e1a1a', 2.6)}${yol('M130 50h8l2 18h-12Z', '#1e1a1a')}`,
  ],
  sarik: (sac) => [
    '',
    `${yol(UZUN_SAKAL, sac)}${cizgi('M93 113q7 4 14 0', '#d99c86', 3)}${yol('M56 66C48 28 76 12 100 12S152 28 144 66C128 52 72 52 56 66Z', '#f4ecdb')}${cizgi('M60 54Q96 20 136 30M58 62Q104 34 144 48M70 28Q112 22 142 60', '#cdbf9f', 3)}<circle cx="100" cy="22" r="8" fill="#7c3b33"/>`,
  ],
  // Sixteen rings suggest curled fleece, in two rows of eight with every second one 6 lower. Ring
  // 9 sits at x 77.2 and y 34 + 15 + 6 = 55.
  papak: (sac) => [
    yol('M64 92C60 60 72 50 100 50S140 60 136 92Z', sac),
    `${yol(BIYIK, sac)}${yol('M60 70C54 34 66 14 100 14S146 34 140 70Q100 54 60 70Z', '#2d2826')}${tekrarla(16, (no) => `<circle cx="${68 + (no % 8) * 9.2}" cy="${34 + Math.floor(no / 8) * 15 + (no % 2) * 6}" r="4.600" fill="none" stroke="#524a45" stroke-width="2"/>`)}`,
  ],
  topuz: (sac) => [
    `${yol('M60 94C54 44 76 34 100 34S146 44 140 94C140 116 60 116 60 94Z', sac)}<circle cx="100" cy="30" r="14" fill="${sac}"/>`,
    `${yol('M62 96C58 56 78 38 100 38S142 56 138 96C136 76 120 62 100 50C80 62 64 76 62 96Z', sac)}${cizgi('M68 82Q76 62 96 50M132 82Q124 62 104 50', '#ffffff22', 2)}`,
  ],
  biyik: (sac) => ['', `${yol(BIYIK, sac)}${yol(KISA, sac)}`],
  sakal: (sac) => [
    '',
    `${yol(UZUN_SAKAL, sac)}${cizgi('M93 113q7 4 14 0', '#d99c86', 3)}${yol(KISA, sac)}`,
  ],
  yalin: (sac) => ['', yol(KISA, sac)],
};

/**
 * Uses no generator: the lists have different lengths, so colours that repeat for one part change
 * for another. Skin returns after 3 numbers, clothes after 4 and hair after 5.
 */
export function yazarPortresi(kilik: Kilik, no: number) {
  const yuz: Yuz = {
    ten: sec(['#ecc9a6', '#dfb28a', '#f0d4b8'], no),
    sac: sec(['#3a2c26', '#5a463a', '#8b8178', '#2a2422', '#6d4a32'], no * 2),
    agiz: kilik !== 'sakal' && kilik !== 'sarik',
  };
  const fon = sec(['#8fa3a0', '#b99f7c', '#8d9a7c', '#a88f98', '#7f93a8', '#b98f74'], no);
  const kadinMi = kilik === 'topuz';
  // Seven beads hang in a curve: the outer ones at y 148, the middle one at 148 + 15 = 163, with a
  // pendant below. The turban gets a plain opening, the other looks a white collar with a tie.
  const yaka = kadinMi
    ? `${tekrarla(7, (k) => `<circle cx="${76 + k * 8}" cy="${148 + (3 - Math.abs(k - 3)) * 5}" r="7" fill="#f8f2e6"/>`)}<circle cx="100" cy="170" r="5" fill="#b98a3d"/>`
    : kilik === 'sarik'
      ? yol('M78 146L100 200L122 146Z', '#e9dcc0')
      : `${yol('M80 142L100 160L120 142L126 156L106 206H94L74 156Z', '#f8f2e6')}${yol('M88 158L100 164L112 158V174L100 168L88 174Z', '#2d2a30')}`;
  // Kilik is covered in full by the Record type, so no fallback is needed here, unlike for
  // readers.
  const [arka, on] = kiliklar[kilik](yuz.sac);
  const giysi = sec(['#2e3440', '#4a3333', '#34423a', '#3d3348'], no);
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${fon}"/><circle cx="100" cy="98" r="88" fill="#fff" fill-opacity=".2"/>${arka}${govde(yuz, giysi, yaka)}${kulaklar(yuz)}${yol(YUZ, yuz.ten)}${yuzHatlari(yuz)}${on}`,
  );
}
