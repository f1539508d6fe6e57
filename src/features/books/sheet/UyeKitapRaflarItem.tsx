/*
 * Draws one shelf or genre with a tick, and puts the book on it or takes it off at a tap. cevir
 * sends the change and hands the outcome to the list through degistir, which lays it over the row.
 * A shelf also has a menu, where UyeKitapRafEkle edits it and RafDuzenleBasligi stands above the
 * form; a genre has none until it has become a shelf.
 */
import { useApiGet } from '../../../api/useApiGet';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { Check } from '../../../forms/Check';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesaj } from '../../../state/message/useMesaj';
import { Dugme } from '../../../ui/Dugme';
import { IkonKilitBos, IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Yazi } from '../../../ui/Yazi';
import { kitapIslemi } from './kitapIslemi';
import { RafDuzenleBasligi } from './RafDuzenleBasligi';
import type { Raf } from './UyeKitapDurumu';
import { UyeKitapRafEkle } from './UyeKitapRafEkle';

/** `turMu`: a genre; the first tap makes a shelf of it. */
export type RafSatiri = Raf & { turMu?: boolean };

type Props = {
  raf: RafSatiri;
  kitapId: Sayi;
  /**
   * Takes only what has changed: the list keeps the other fields of the row.
   */
  degistir: (yeni: RafSatiri) => void;
  onSilindi: () => void;
  /** Reads the shelves again. */
  yenile: () => void;
};

const SADECE_BEN = 5;

/** A shelf, which a tap puts the book on or takes it off. */
export function UyeKitapRaflarItem({ raf, kitapId, degistir, onSilindi, yenile }: Props) {
  const ek = useEkMetin();
  const { bekleyiniz } = useCeviri('ortak');
  const { mesajHata } = useMesaj();
  const apiGet = useApiGet();
  const { turMu = false } = raf;
  // The text '0' is truthy in JavaScript, so it has to be ruled out by itself.
  const rafta = !!raf.active && raf.active !== '0';
  const baslik = metni(raf.baslik);
  const gizlilik = metni(raf.gizlilik);
  // `turMu` is part of the key because a shelf and a genre may share an id: for book 4, genre 7
  // gives `raftrue7?id=4 ` and shelf 7 gives `raffalse7?id=4 `.
  const anahtar = kitapIslemi(`raf${turMu}${raf.id}`, kitapId);
  const mesgul = !!useGiden(anahtar);

  const cevir = () => {
    // Asks at the moment of the tap, as `mesgul` is only as fresh as the last render.
    if (gidenVarMi(anahtar)) return mesajHata(bekleyiniz);
    void gidenIslem(anahtar, true, async () => {
      const kime = { kitapId, rafId: raf.id };
      const cevap = await apiGet<ApiCevabi & { raf?: Raf }>(
        `v2/uye/kitap/${rafta ? 'rafKitapSil' : 'rafKitapEkle'}`,
        rafta ? kime : { ...kime, tur: turMu ? 1 : 0 },
      );
      // A shelf in the reply replaces id and count; without one the row keeps its own. When genre
      // 7 is answered with shelf 12, the row gets id 12 and `turMu` false, and so its menu. The
      // title is not passed on and stays as it was.
      const { id, turId, kitapSayisi } = cevap.raf ?? raf;
      // An error leaves the tick as it stood before the tap; otherwise it turns over.
      const active = cevap.hata ? raf.active : !rafta;
      degistir({ id, turId, kitapSayisi, active, turMu: turMu && !cevap.raf });
      // A genre may have become a shelf: pressed again, it would make another.
      if (cevap.cevapsiz) yenile();
    });
  };
  // A count of 0 hides the line about the books.
  const kitapSayisi = nu(raf.kitapSayisi) || 0;
  return (
    <Kap className="flex-row items-center border-t border-cizgi-thin">
      <Dugme className="flex-1 flex-row items-center gap-3 pv-3 active:opacity-65" onPress={cevir}>
        <Kap className="wh-5 flex-center">
          {mesgul ? <Yukleniyor sade size="small" /> : <Check active={rafta} />}
        </Kap>
        <Kap className="flex-1">
          <Yazi fm>{baslik}</Yazi>
          <Kap className="flex-row items-center gap-1">
            {!!kitapSayisi && (
              <Yazi silik fontSize={14}>
                {ek('raftakiKitaplar')(kitapSayisi)}
              </Yazi>
            )}
            {nu(gizlilik) === SADECE_BEN && (
              <IkonKilitBos silik fontSize={14} fontSizeForHeight={14} />
            )}
          </Kap>
        </Kap>
      </Dugme>
      {!turMu && (
        <AcilirMenu
          className="p-2"
          accessTitle={ek('rafiDuzenle')}
          nativeIsHasInput
          icerik={({ setHiddenVisible }) => (
            <UyeKitapRafEkle
              rafId={raf.id}
              baslik={baslik}
              gizlilik={gizlilik}
              turId={raf.turId}
              header={
                <RafDuzenleBasligi
                  rafId={raf.id}
                  onSilindi={() => {
                    // The menu closes first, because onSilindi takes this row, and the menu with
                    // it, out of the list.
                    setHiddenVisible();
                    onSilindi();
                  }}
                />
              }
              onTamam={(yeni) => {
                // `yeni` holds just title and privacy; id, tick and count stay in the row.
                degistir(yeni);
                setHiddenVisible();
              }}
            />
          )}
        >
          <IkonMtNoktalarYatay silik fontSize={22} />
        </AcilirMenu>
      )}
    </Kap>
  );
}
