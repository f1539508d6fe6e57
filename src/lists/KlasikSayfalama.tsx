/*
 * Draws a page bar and a line telling which items the page holds. The current page comes from the
 * sayfa param, sayfaDugmeleri turns it into a plain list of buttons, and each button with a page
 * number gets a link from paramLinki. With fewer than two pages nothing is drawn.
 */
import { nu } from '../base/nu';
import { useCeviri } from '../lang/useCeviri';
import { useParamsV2 } from '../links/page/useParamsV2';
import { Buton } from '../ui/button/Buton';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';

type Props = {
  toplamIcerik?: unknown;
  toplamSayfa?: unknown;
  sayfada?: unknown;
  icerikten?: string;
  debug?: boolean;
};

/**
 * Without sayfa the entry is a gap, which is drawn as a disabled button.
 */
type Dugme = { yazi: string; sayfa?: number };

/** The buttons of a page bar, from left to right. */
export function sayfaDugmeleri(
  sayfa: number,
  toplam: number,
  geri: string,
  ileri: string,
): Dugme[] {
  const no = (n: number): Dugme => ({ yazi: String(n), sayfa: n });
  const bosluk: Dugme = { yazi: '...' };
  const dugmeler = sayfa > 1 ? [{ yazi: geri, sayfa: sayfa - 1 }, no(1)] : [no(1)];
  // Page 5 of 10 gives back, 1, gap, 4, 5, 6, gap, 10, forward. Starting at 2 at the lowest keeps
  // page 1, already placed, from coming twice.
  const ilk = Math.max(2, sayfa - 1);
  const son = Math.min(sayfa + 1, toplam);
  if (ilk > 2) dugmeler.push(bosluk);
  for (let n = ilk; n <= son; n++) dugmeler.push(no(n));
  if (sayfa + 1 < toplam - 1) dugmeler.push(bosluk);
  // Runs only if the loop stopped short of the last page. On page 8 of 10 the loop ends at 9, so
  // 10 follows without a gap.
  if (sayfa + 1 < toplam) dugmeler.push(no(toplam));
  if (sayfa < toplam) dugmeler.push({ yazi: ileri, sayfa: sayfa + 1 });
  return dugmeler;
}

/** Numbered pages under a list of the web site. */
export function KlasikSayfalama({ toplamIcerik, toplamSayfa, sayfada, icerikten }: Props) {
  const { geri, ileri, sayfalamaBilgi, sayfalamaOgeler, numberToWords } = useCeviri('ortak');
  const [params, paramLinki] = useParamsV2<{ sayfa?: unknown }>('');
  const sayfa = nu(params.sayfa) || 1;
  const toplam = nu(toplamSayfa);
  if (toplam < 2) return null;

  // Items before this page: page 3 at 20 a page gives 40, so with 45 items the line names 41 to
  // 45, the end being cut at the total.
  const onceki = (sayfa - 1) * nu(sayfada);
  const icerik = nu(toplamIcerik);
  const git = (no: number) => paramLinki({ sayfa: no === 1 ? '_paramKaldir' : String(no) });
  return (
    <Kap className="items-center gap-2 pv-4">
      <Kap className="flex-row flex-wrap justify-center gap-2">
        {sayfaDugmeleri(sayfa, toplam, geri, ileri).map(({ yazi, sayfa: no }, sira) => (
          <Buton
            // biome-ignore lint/suspicious/noArrayIndexKey: there can be two gaps
            key={`${yazi}-${sira}`}
            size="small"
            variant="cizgi"
            active={no === sayfa}
            disabled={!no || no === sayfa}
            onPress={no ? git(no) : undefined}
          >
            {yazi}
          </Buton>
        ))}
      </Kap>
      <Yazi silik fontSize={13}>
        {sayfalamaBilgi(
          numberToWords(icerik),
          icerikten || sayfalamaOgeler,
          numberToWords(onceki + 1),
          numberToWords(Math.min(onceki + nu(sayfada), icerik)),
        )}
      </Yazi>
    </Kap>
  );
}
