/*
 * Lets the member search for books and add several in a row to the shelf that is open. The search
 * stays up after a pick, and each pick sends its own request, tells the buttons elsewhere about
 * the book and resets the cache. The list itself is read again only once the search is closed and
 * no request is under way. Two refs carry that state between the picks, because nothing on the
 * screen depends on it.
 */
import { useRef } from 'react';
import { useCacheSifirla } from '../../../api/useCacheSil';
import { useIstekGet } from '../../../api/useIstekGet';
import { useSetKitapDegisim } from '../../../api/useSetKitapDegisim';
import { useIlkEffect } from '../../../base/etkiler';
import { metni } from '../../../base/metni';
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Kitap } from '../../../records/kitap';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';

const ACILMA_BEKLEMESI = 200;

/** The lists that books can be put into at once. `durum` is the reading status that a pick sets. */
const raflar = {
  okuduklari: { haricKitaplar: 'okuduklarim', durum: 1 },
  okuyacaklari: { haricKitaplar: 'okuyacaklarim', durum: 0 },
  kutuphanesi: { haricKitaplar: 'kutuphanem', durum: undefined },
};
type HizliRaf = keyof typeof raflar;

/**
 * Narrows any shelf name to one that `raflar` knows. `Object.hasOwn` ignores inherited keys, so a
 * name such as 'toString' is refused.
 */
export const hizliEklenirMi = (raf: string): raf is HizliRaf => Object.hasOwn(raflar, raf);

type Props = {
  raf: HizliRaf;
  hemenAc: boolean;
  /** Without its button. */
  gizli: boolean;
  listeyiYenile: () => void;
};

/** A search whose finds go straight into the list. */
export function HizliEkle({ raf, hemenAc, gizli, listeyiYenile }: Props) {
  const { ekle } = useCeviri('ortak');
  const ek = useEkMetin();
  const mesajBilgi = useMesajBilgi();
  const istekGet = useIstekGet();
  const kitapDegisti = useSetKitapDegisim();
  const cacheSifirla = useCacheSifirla();
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const gidenler = useRef(0);
  const eklendiMi = useRef(false);
  const { haricKitaplar, durum } = raflar[raf];

  // The clean-up clears the timer, so a component that goes within the 200 ms does not open the
  // menu afterwards.
  useIlkEffect(() => {
    if (!hemenAc) return;
    const sayac = setTimeout(() => menuRef.current?.setVisible(), ACILMA_BEKLEMESI);
    return () => clearTimeout(sayac);
  });

  // Called when the search closes and after each request, so whichever comes last starts the
  // reload. With two picks and a close while one is still out, `gidenler` is 1 and the close does
  // nothing; the second reply brings it to 0 and reloads once. The flag is cleared first, so
  // closing again without a pick reloads nothing.
  const bittiyseYenile = () => {
    if (!eklendiMi.current || gidenler.current || menuRef.current?.getIsOpen()) return;
    eklendiMi.current = false;
    listeyiYenile();
  };
  const secildi = async ({ id, adi }: AramaIcerigi) => {
    eklendiMi.current = true;
    mesajBilgi(ek('kitapEkleniyor')(metni(adi)));
    gidenler.current++;
    // The test is against `undefined` because 0 is a real status: 'okuyacaklari' sends `kitapOku`
    // with `durum` 0, while 'kutuphanesi' has none and sends only the id to
    // `kitapKutuphanemeEkle`.
    const [yol, alanlar] =
      durum === undefined ? ['kitapKutuphanemeEkle', { id }] : ['kitapOku', { id, durum }];
    const { _sonuc } = await istekGet<{ sonuclar?: { kitap?: Kitap } }>(
      yol,
      { ...alanlar, forceEkle: '1' },
      { abortOnceki: false },
    );
    // Its button shows on other pages too.
    if (_sonuc?.sonuclar?.kitap) kitapDegisti(_sonuc.sonuclar.kitap);
    cacheSifirla('HizliEkle');
    // Must come before `bittiyseYenile`, which would otherwise still count this request and skip
    // the reload.
    gidenler.current--;
    bittiyseYenile();
  };
  return (
    <HizliAramaModal
      sadece="kitap"
      ekParams={{ haricKitaplar }}
      ustMenuBaslik={ekle}
      menuRef={menuRef}
      noHiddenOnSecildi
      onSecildi={(kitap) => void secildi(kitap)}
      onClose={bittiyseYenile}
    >
      {gizli ? undefined : (
        <ButonWithIkon size="small" variant="text" Ikon={IkonMtEkle} noPress className="ph-1 gap-1">
          {ekle}
        </ButonWithIkon>
      )}
    </HizliAramaModal>
  );
}
