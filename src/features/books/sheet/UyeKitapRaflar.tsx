/*
 * Lists the member's shelves and genres for one book and keeps that list in step with the service.
 * Rows change it at once through degistir, while yenile reads it again after a shelf is made or
 * deleted, or when a row asks for it. Both go through gunluk, so that a reply does not undo what
 * was changed while it was on its way.
 */
import { useEffect, useRef, useState } from 'react';
import { degisimGunlugu } from '../../../api/arayaGirenler';
import { useApiGet } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { IkonMtListeEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Yazi } from '../../../ui/Yazi';
import type { Raflar, UyeKitapDurumu } from './UyeKitapDurumu';
import { UyeKitapRafEkle } from './UyeKitapRafEkle';
import { type RafSatiri, UyeKitapRaflarItem } from './UyeKitapRaflarItem';

const satirlari = (raflar?: Raflar): RafSatiri[] => [
  ...doluOgeler(raflar?.liste),
  ...doluOgeler(raflar?.turListe).map((raf) => ({ ...raf, turMu: true })),
];
/**
 * An id alone is not enough: shelf 7 and genre 7 are different rows. The negations make a missing
 * `turMu` equal to false.
 */
const ayniMi = (a: RafSatiri, b: RafSatiri) => nu(a.id) === nu(b.id) && !a.turMu === !b.turMu;

type Cevap = ApiCevabi & { raflar?: Raflar };
type Props = { kitapId: Sayi; raflar?: Raflar; surenler: UyeKitapDurumu['surenler'] };

/** The member's shelves, with those that hold the book ticked. */
export function UyeKitapRaflar({ kitapId, raflar, surenler }: Props) {
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const [satirlar, setSatirlar] = useState(() => satirlari(raflar));
  const [gunluk] = useState(degisimGunlugu<RafSatiri[]>);
  const yenileniyorMu = useRef(false);
  const yineMi = useRef(false);

  const yenile = useNonReactiveCallback(async () => {
    // What is on its way may not know of the shelf that was just made.
    yineMi.current = yenileniyorMu.current;
    // The running read starts one more when it ends, however many calls came meanwhile. With none
    // running, the line above has cleared the flag, so the reads do not go on for ever.
    if (yineMi.current) return;
    yenileniyorMu.current = true;
    // Has to be taken before the request, as it marks the point from which changes are laid over
    // the reply.
    const guncelle = gunluk.arayaGirenler();
    const cevap = await apiGet<Cevap>('v2/uye/kitap/raflar', { kitapId }, false, true);
    yenileniyorMu.current = false;
    // A reply without shelves leaves the list as it is.
    if (cevap.raflar) setSatirlar(guncelle(satirlari(cevap.raflar)));
    if (yineMi.current) void yenile();
  });
  // `void` keeps the promise from being returned, since an effect may return only a cleanup
  // function.
  useEffect(() => void surenler?.then(yenile), [surenler, yenile]);
  const yeniVarMi = useNonReactiveCallback(async (baslik: string) => {
    const cevap = await apiGet<Cevap>('v2/uye/kitap/raflar', { kitapId }, false, true);
    // Rows already on the screen do not count, so an older shelf of the same title is not taken
    // for the new one. With shelf 3 shown, a reply of 3 and 9 leaves 9 to compare; a reply of 3
    // alone gives false.
    const yeniler = satirlari(cevap.raflar).filter((raf) => !satirlar.some((s) => ayniMi(s, raf)));
    return yeniler.some((raf) => metni(raf.baslik).trim() === baslik.trim());
  });
  const degistir = (raf: RafSatiri, yeni?: RafSatiri) =>
    setSatirlar(
      gunluk.yaz((liste) =>
        liste.flatMap((satir) => {
          if (!ayniMi(satir, raf)) return satir;
          // Laid over the row, so fields missing from `yeni` keep their value. Without `yeni` the
          // empty array takes the row out of the list.
          return yeni ? { ...satir, ...yeni } : [];
        }),
      ),
    );
  return (
    <Kap className="w-full pt-2">
      <Kap className="flex-row items-center justify-between pb-2">
        <Yazi fb fontSize={18}>
          {ek('raflarim')}
        </Yazi>
        <AcilirMenu
          baslik={ek('rafEkle')}
          hitSlop={8}
          nativeIsHasInput
          icerik={({ setHiddenVisible }) => (
            <UyeKitapRafEkle
              varMi={yeniVarMi}
              onTamam={() => {
                // The form hands back no id for the new shelf; reading the list again brings it.
                yenile();
                setHiddenVisible();
              }}
            />
          )}
        >
          <Kap className="flex-row items-center gap-1">
            <IkonMtListeEkle fontSize={22} fontSizeForHeight={16} />
            <Yazi fm>{ek('yeniRaf')}</Yazi>
          </Kap>
        </AcilirMenu>
      </Kap>
      {satirlar.map((raf) => (
        <UyeKitapRaflarItem
          key={`${!!raf.turMu}-${raf.id}`}
          raf={raf}
          kitapId={kitapId}
          degistir={(yeni) => degistir(raf, yeni)}
          yenile={yenile}
          onSilindi={() => {
            // The row goes at once, without waiting for the read that follows.
            degistir(raf);
            void yenile();
          }}
        />
      ))}
    </Kap>
  );
}
