/*
 * Loads and shows the member's record of one edition, and passes its parts to the sections of the
 * sheet. The record lives in one state: it starts with what the caller knows already and is
 * replaced whole by each answer that carries one. The sections get yenile or the time of the
 * reading, so that a change made in one of them can be set against the record. The caller is
 * expected to remount the component for another edition, because modal is read only on the first
 * render.
 */
import { useEffect, useState } from 'react';
import { emptyObject } from '../../../base/emptyObject';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import { useOneGelince } from '../../../state/useOneGelince';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { BasimBasligi } from './BasimBasligi';
import { UyeKitapButonlar } from './UyeKitapButonlar';
import { UyeKitapDigerButonlar } from './UyeKitapDigerButonlar';
import { okumaSayisi, type UyeKitapDurumu } from './UyeKitapDurumu';
import { UyeKitapInceleme } from './UyeKitapInceleme';
import { UyeKitapModalDetayLoading } from './UyeKitapModalDetayLoading';
import { UyeKitapOkuma } from './UyeKitapOkuma';
import { UyeKitapOkumaSayfa } from './UyeKitapOkumaSayfa';
import { UyeKitapOkumaTarih } from './UyeKitapOkumaTarih';
import { UyeKitapOzelNot } from './UyeKitapOzelNot';
import { UyeKitapRaflar } from './UyeKitapRaflar';
import { useUyeKitapYukle } from './useUyeKitapYukle';

type Props = {
  kitapId: Sayi;
  basim: Kitap;
  /** What is known already. */
  modal?: UyeKitapDurumu | false;
  setHiddenVisible: () => void;
  neOkusam?: boolean;
};

/** What the member keeps about one edition. */
export function UyeKitapModalDetay({ kitapId, basim, modal, setHiddenVisible, neOkusam }: Props) {
  // Both undefined and false become an empty object, which means "nothing known yet" below.
  const [durum, setDurum] = useState(modal || {});
  const bosMu = emptyObject(durum);
  // A record that was passed in counts as ready, so hazirMi tells the hook whether there is
  // something to show already.
  const { yukleniyor, yukle, yenile } = useUyeKitapYukle({
    url: 'v2/uye/kitap/modal',
    kitapId,
    hazirMi: !bosMu,
    onGeldi: ({ modal: yeni }) => {
      // An answer without a record leaves the present one on the screen.
      if (yeni) setDurum(yeni);
    },
  });
  const { surenler, soruldu } = durum;
  // Reads again once the changes that were under way during the last reading have ended, as that
  // record may be older than they are. The void keeps the effect from returning the promise, which
  // React would take for a cleanup function.
  useEffect(() => void surenler?.then(yenile), [surenler, yenile]);
  // Another phone may have changed it.
  useOneGelince(yenile);
  // Stands after the hooks, which must run in the same order on each render. Only an empty record
  // leads here, so a later reading does not replace the sections with the placeholder.
  if (bosMu) {
    return yukleniyor ? <UyeKitapModalDetayLoading /> : <MesajYaz noMenuIci butonOnPress={yukle} />;
  }

  const okumaSayi = okumaSayisi(durum.okumaSayi);
  const { kutuphaneDurum, begeniDurum, puan, kitap, sayfaVeri, tarihVeri } = durum;
  // UyeKitapOkuma copies the status into its own state, so its key holds the status: if a reading
  // changes it from 2 to 1, the section mounts anew and starts from 1.
  return (
    <Kap className="w-full ph-4 pt-4 gap-3">
      <BasimBasligi basim={basim} />
      <UyeKitapOkuma
        key={`okuma ${okumaSayi}`}
        kitapId={kitapId}
        okumaSayi={okumaSayi}
        yenile={yenile}
        neOkusam={neOkusam}
      />
      <UyeKitapOkumaSayfa
        kitapId={kitapId}
        okumaSayi={okumaSayi}
        sayfaVeri={sayfaVeri}
        soruldu={soruldu}
      />
      <UyeKitapOkumaTarih
        kitapId={kitapId}
        okumaSayi={okumaSayi}
        tarihVeri={tarihVeri}
        soruldu={soruldu}
      />
      <UyeKitapButonlar
        kitapId={kitapId}
        yenile={yenile}
        begeniDurum={begeniDurum}
        kutuphaneDurum={kutuphaneDurum}
        puan={puan}
        soruldu={soruldu}
      />
      <UyeKitapOzelNot kitapId={kitapId} notYazi={durum.notYazi} soruldu={soruldu} />
      <UyeKitapInceleme
        kitapId={kitapId}
        incelemeVeri={durum.incelemeVeri}
        setHiddenVisible={setHiddenVisible}
      />
      <UyeKitapDigerButonlar kitap={kitap} setHiddenVisible={setHiddenVisible} />
      <UyeKitapRaflar kitapId={kitapId} raflar={durum.raflar} surenler={surenler} />
    </Kap>
  );
}
