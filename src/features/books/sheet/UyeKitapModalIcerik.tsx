/*
 * Holds the list of a book's editions and the one that is chosen, and shows the member's record
 * for that one. A single request brings the editions together with the record of the book asked
 * for, which spares UyeKitapModalDetay its first request. Choosing another edition drops that
 * record and mounts the details anew, so they load their own. Visitors, loading and an empty list
 * each end in a screen of their own before the sheet is drawn.
 */
import { useRef, useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { scrollToYHooks } from '../../../ui/scrollToYHooks';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { BasimSeridi } from './BasimSeridi';
import type { UyeKitapDurumu } from './UyeKitapDurumu';
import { UyeKitapModalDetay } from './UyeKitapModalDetay';
import { UyeKitapModalLoading } from './UyeKitapModalLoading';
import { type UyeKitapCevabi, useUyeKitapYukle } from './useUyeKitapYukle';

type Props = { kitapId?: Sayi; setHiddenVisible: () => void; neOkusam?: boolean };
type Cevap = UyeKitapCevabi & { basimlar?: Kitap[] };

/**
 * Puts both ids through the same conversion before comparing them, so the strip, the list and the
 * choice agree on what the same edition is.
 */
const ayniMi = (a: unknown, b: unknown) => nu(a) === nu(b);

/** What the member keeps about a book, one edition at a time. */
export function UyeKitapModalIcerik({ kitapId, setHiddenVisible, neOkusam }: Props) {
  const ek = useEkMetin();
  const ziyaretciMi = useZiyaretciMi();
  const kaydirmaRef = useRef(null);
  const [basimlar, setBasimlar] = useState<Kitap[]>([]);
  const [seciliId, setSeciliId] = useState(kitapId);
  // Came with the editions; only the first look at the book that was asked for needs no request.
  const [ilkDurum, setIlkDurum] = useState<UyeKitapDurumu>();
  const { yukleniyor, yukle } = useUyeKitapYukle<Cevap>({
    url: 'v2/uye/kitap/modalVeBasimlar',
    kitapId,
    // Either part may be missing from the answer, and what is missing leaves its state untouched.
    onGeldi: (cevap) => {
      if (cevap.modal) setIlkDurum(cevap.modal);
      if (cevap.basimlar) setBasimlar(doluOgeler(cevap.basimlar));
    },
  });

  const sec = (id: Sayi) => {
    // Choosing the present edition again changes nothing.
    if (ayniMi(id, seciliId)) return;
    // The record belongs to the first edition; kept, it would be shown as the starting state of
    // the next one. Going back to the first edition therefore loads it again.
    setIlkDurum(undefined);
    setSeciliId(id);
  };
  // Adds an edition at the end of the list and selects it. One that is already listed is only
  // selected, so the list gets no duplicate; one without an id is ignored, as it could not be
  // selected.
  const ekle = (basim: Kitap) => {
    if (!basim.id) return;
    scrollToYHooks(kaydirmaRef, 0);
    if (!basimlar.some(({ id }) => ayniMi(id, basim.id))) setBasimlar([...basimlar, basim]);
    sec(basim.id);
  };

  if (ziyaretciMi) return <MesajYazGirisYap bilgi={ek('uyeKitapGiris')} />;
  if (yukleniyor) return <UyeKitapModalLoading />;
  // Reached after loading has ended without editions; the button tries the request again.
  if (!basimlar.length) return <MesajYaz butonOnPress={yukle} />;
  // The chosen id may be missing from the list. Then the strip still shows the editions, and the
  // details stay away until one is picked.
  const secili = nu(seciliId) ? basimlar.find(({ id }) => ayniMi(id, seciliId)) : undefined;
  return (
    <AcilirMenuScroll listRef={kaydirmaRef} nativeFirstSticky>
      <BasimSeridi
        basimlar={basimlar}
        seciliId={secili?.id}
        kitapId={kitapId}
        onSec={sec}
        onEkle={ekle}
      />
      {secili && (
        <UyeKitapModalDetay
          key={secili.id}
          basim={secili}
          kitapId={secili.id}
          modal={ilkDurum}
          neOkusam={neOkusam}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    </AcilirMenuScroll>
  );
}
