/*
 * Shows the signed-in member's own library as one list, with a barcode button and a link to
 * reading suggestions above it. The list asks for the member's id, and its reply may bring a
 * fuller record of the reader, which then replaces the locally held one for drawing the rows. When
 * the list has no rows to show, `BosKitaplik` explains why: still waiting, signed out, hidden,
 * failed or simply empty. A reload from there goes through `listIslemRef`, which the list and this
 * page share.
 */
import { useMemo, useRef, useState } from 'react';
import { nu } from '../../../base/nu';
import { BarcodeModal } from '../../../forms/BarcodeModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLink } from '../../../links/useLink';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import type { ListeBosDurumu } from '../../../lists/useApiListe';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import type { Okur } from '../../../records/okur';
import {
  useUyeBilgileri,
  useUyeDurum,
  useUyeId,
  useZiyaretciMi,
} from '../../../state/useUyeBilgileri';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonBarcode, IkonKilitBos, IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { useSetNativeAltTabDefaults } from '../../../ui/tabs/useNativeAltTabDefaults';
import { useOkurRenderItem } from '../../readers/useOkurRenderItem';

/**
 * Milliseconds between scroll events, about one frame at 60 frames a second.
 */
const HER_KARE = 16;

type BosProps = ListeBosDurumu & { gizliMi: boolean; yenile: () => void };

function BosKitaplik({ loading, hataMi, hataMetni, gizliMi, yenile }: BosProps) {
  const { profilGizli, profilGizliBilgi } = useCeviri('okurlar');
  const { yenidenDene, kitaplar } = useCeviri('ortak');
  const kitaplikBos = useEkMetin()('kitaplikBos');
  const kitaplara = useLink('kitaplar');
  const ziyaretciMi = useZiyaretciMi();
  const uyeMi = useUyeDurum();
  // Whose library it is may not be known yet.
  const bilinenMi = uyeMi || ziyaretciMi;
  // Until it is settled whether there is a member or a visitor, neither the sign-in request nor
  // the message of an empty library would be right, so the waiting view stays even after loading
  // has ended.
  if (loading || !bilinenMi) {
    return (
      <Kap key="bekleyen" className="h-100vh">
        <UyeBekleniyor />
      </Kap>
    );
  }
  // Both messages take `hataMetni` as their title. They differ in the way out: this one reads the
  // list again, the one for an empty library leads to the books.
  const hata = <MesajYaz baslik={hataMetni} butonBaslik={yenidenDene} butonOnPress={yenile} />;
  const bos = (
    <MesajYaz
      baslik={hataMetni}
      bilgi={kitaplikBos}
      butonBaslik={kitaplar}
      butonOnPress={kitaplara}
    />
  );
  // The order matters: a hidden profile comes before an error, and an error before the empty
  // library, so a failed read is not presented as a library without books.
  const mesaj = gizliMi ? (
    <MesajYaz Ikon={IkonKilitBos} baslik={profilGizli} bilgi={profilGizliBilgi} />
  ) : hataMi ? (
    hata
  ) : (
    bos
  );
  // A visitor gets the sign-in message whatever `mesaj` holds, since there is no library of their
  // own to explain.
  return (
    <Kap className="h-50vh justify-center border-t border-cizgi-thin">
      {ziyaretciMi ? <MesajYazGirisYap /> : mesaj}
    </Kap>
  );
}

/** The member's own library: where the books tab starts. */
export function PageKitapligim() {
  useSetNativeAltTabDefaults('KitaplarUst');
  const { kitapligim, neOkusam } = useCeviri('ortak');
  const uyeId = useUyeId();
  const uye = useUyeBilgileri() as unknown as Partial<Okur>;
  // A reply's reader belongs to the member who was signed in then.
  const [gelen, setGelen] = useState<{ uyeId: unknown; okur: Partial<Okur> }>();
  // If member 4's reply is still in the state when member 7 signs in, the ids differ and `okur` is
  // undefined. The rows then fall back to `uye`, and the hidden-profile message cannot appear on
  // the strength of the earlier member's record.
  const okur = gelen && gelen.uyeId === uyeId ? gelen.okur : undefined;
  // Shaped like a ref but built by `useMemo`, so it is a new object exactly when the member
  // changes and the same one on other renders. Without a usable id the request carries an empty
  // one.
  const apiPropsRef = useMemo(
    () => ({ current: { id: nu(uyeId) ? uyeId : '', bolum: 'kitaplari' } }),
    [uyeId],
  );
  // Empty until the list fills it, which is why `yenile` is called with optional chaining on both
  // steps.
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  const renderItem = useOkurRenderItem({ okur: okur ?? uye });
  const neOkusamLinki = useLink('ne-okusam');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={kitapligim}
        geriYok
        sagButon={
          // The icon brings its own space.
          <Kap className="flex-row items-center pr-4 ml-eksi-3">
            <BarcodeModal>
              <HeaderButon IkonComponent={IkonBarcode} ikonFontSize={22} />
            </BarcodeModal>
            <ButonWithIkon size="small" variant="cizgi" IkonSag={IkonSag} onPress={neOkusamLinki}>
              {neOkusam}
            </ButonWithIkon>
          </Kap>
        }
      />
      <Liste
        url="okurCekV2"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        listIslemRef={listIslemRef}
        scrollEventThrottle={HER_KARE}
        onApiSonuclandi={({ sonuclar }) => {
          // A reply without a reader leaves the one from an earlier reply in place.
          const yeni = (sonuclar as ListeCevabi & { okur?: Partial<Okur> | null }).okur;
          if (yeni) setGelen({ uyeId, okur: yeni });
        }}
        bosRender={(durum) => (
          <BosKitaplik
            {...durum}
            gizliMi={!!okur && !okur.isGorunur && !!nu(okur.id)}
            yenile={() => listIslemRef.current?.yenile?.()}
          />
        )}
      />
    </Kap>
  );
}
