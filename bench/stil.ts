/*
 * Times how long the style engine takes to find the styles of a class string, without a browser.
 * Strings the engine has seen are set against plain look-ups in a Map, and new strings are timed
 * on engines just built. Each figure is the fastest of seven rounds.
 */
import { stilMotoru } from '../src/style/stilMotoru';
import { stilSayfasi } from '../src/style/stilSayfasi';
import { ustMenuOlculeri } from '../src/style/ustMenuOlculeri';

export type Olcum = { ad: string; deger: number; hedef?: number };

/**
 * Has to be a multiple of the number of strings: 200 give 5,000 full rounds, while 300 would run
 * 3,334 and fail the count in sure.
 */
const TEKRAR = 1_000_000;
const ILK = 5_000;

const ustMenu = ustMenuOlculeri(false, 24);
const motorKur = () =>
  stilMotoru({
    sayfa: stilSayfasi({ iosP: false, inceCizgi: 0.5, ustMenu }),
    iosP: false,
    ustMenuYuksekligi: ustMenu.yukseklikTahmini,
    kaydet: (stil) => stil,
  });

// What the rows of the feed are made of.
const parcalar = [
  'flex-row items-center gap-2',
  'text text-14 text-silik',
  'bg-ana border-b border-cizgi ph-4 md-:ph-2',
  'w-full rounded-2 overflow-hidden',
  'text text-16 font-bold active:opacity-65__i',
  'absolute top-2 right-2 bg-button-selected rounded-full pb-safe',
];
/**
 * The width makes each string differ from the others. For 7 it gives: text text-14 text-silik pt-2
 * mb-3 z-index-3 w-7.
 */
const classYap = (n: number) =>
  `${parcalar[n % 6]} pt-${1 + (n % 6)} mb-${1 + (n % 5)} z-index-${1 + (n % 5)} w-${n}`;

/** Microseconds for one look-up. */
function sure(classlar: string[], bul: (c: string) => unknown): number {
  const turSayisi = TEKRAR / classlar.length;
  let bulunan = 0;
  const basla = performance.now();
  for (let tur = 0; tur < turSayisi; tur++) {
    for (const c of classlar) if (bul(c)) bulunan++;
  }
  const gecen = performance.now() - basla;
  if (bulunan !== TEKRAR) throw new Error('a class string was not found');
  // From milliseconds to microseconds: 250 ms for the million make 0.25.
  return (gecen * 1000) / TEKRAR;
}

/** The best of some rounds: other programs only ever make one slower. */
const enIyi = (olc: () => number) => Math.min(...Array.from({ length: 7 }, olc));

/** How long the styles of class strings take, beside plain look-ups in the same run. */
export async function stilOlc(): Promise<Olcum[]> {
  const ortamDegerleri = { bp: 'vxs', tema: 'gece', ust: 24, alt: 16 } as const;
  const classlar = Array.from({ length: 200 }, (_, n) => classYap(n));

  const { ortamBul, stilBul } = motorKur();
  const ortam = ortamBul(ortamDegerleri);
  // Filling the map also shows every string to the engine, so the second timing below meets none
  // for the first time.
  const duz = new Map(classlar.map((c) => [c, stilBul(c, ortam)]));
  const duzArama = enIyi(() => sure(classlar, (c) => duz.get(c)));
  const arama = enIyi(() => sure(classlar, (c) => stilBul(c, ortam)));

  const yeniler = Array.from({ length: ILK }, (_, n) => classYap(n));
  const ilk = enIyi(() => {
    // With one engine for all rounds, the later ones would meet strings already seen. It is built
    // before the clock starts, so its making is not counted.
    const yeni = motorKur();
    const yeniOrtam = yeni.ortamBul(ortamDegerleri);
    const basla = performance.now();
    for (const c of yeniler) yeni.stilBul(c, yeniOrtam);
    return ((performance.now() - basla) * 1000) / ILK;
  });

  return [
    {
      ad: 'class string seen before, as a multiple of a plain look-up',
      deger: arama / duzArama,
      hedef: 4,
    },
    { ad: 'new class string, µs', deger: ilk, hedef: 10 },
  ];
}
