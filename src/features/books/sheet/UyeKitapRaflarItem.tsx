import { useState } from 'react';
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

type Props = {
  item: Raf;
  kitapId: Sayi;
  /** A genre: the first tap makes a shelf of it. */
  tur?: boolean;
  /** Reads all shelves again. */
  yenile: () => void;
};

const SADECE_BEN = 5;

/** A shelf, which a tap puts the book on or takes it off. */
export function UyeKitapRaflarItem({ item, kitapId, tur = false, yenile }: Props) {
  const ek = useEkMetin();
  const { bekleyiniz } = useCeviri('ortak');
  const { mesajHata } = useMesaj();
  const apiGet = useApiGet();
  const [raf, setRaf] = useState(item);
  const [rafta, setRafta] = useState(!!item.active && item.active !== '0');
  const [turMu, setTurMu] = useState(tur);
  const anahtar = kitapIslemi(`raf${tur}${item.id}`, kitapId);
  const mesgul = !!useGiden(anahtar);
  const [silindi, setSilindi] = useState(false);
  const [{ baslik, gizlilik }, setGorunen] = useState({
    baslik: metni(item.baslik),
    gizlilik: metni(item.gizlilik),
  });
  if (silindi) return null;

  const cevir = () => {
    if (gidenVarMi(anahtar)) return mesajHata(bekleyiniz);
    void gidenIslem(anahtar, true, async () => {
      const kime = { kitapId, rafId: raf.id };
      const cevap = await apiGet<ApiCevabi & { raf?: Raf }>(
        `v2/uye/kitap/${rafta ? 'rafKitapSil' : 'rafKitapEkle'}`,
        rafta ? kime : { ...kime, tur: turMu ? 1 : 0 },
      );
      if (!cevap.hata) setRafta(!rafta);
      if (cevap.raf) {
        setRaf(cevap.raf);
        setTurMu(false);
      }
    });
  };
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
                    setSilindi(true);
                    setHiddenVisible();
                    yenile();
                  }}
                />
              }
              onTamam={(yeni) => {
                setGorunen(yeni);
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
