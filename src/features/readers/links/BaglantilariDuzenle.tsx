/*
 * Puts together the page on which members edit their links. The list lives in useBaglantilarim:
 * rows and the add form send their requests through degistir, rows move through tasi, and the new
 * list comes back down as liste. The same list feeds the preview in the top menu, so it shows the
 * current state of the editor.
 */
import { useRef, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useUyeDurum, useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonLink, IkonMtEkleKutuBos, IkonMtGozBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { Yazi } from '../../../ui/Yazi';
import { Baglantilar } from './Baglantilar';
import { BaglantilarEkle } from './BaglantilarEkle';
import { BaglantilariDuzenleItem } from './BaglantilariDuzenleItem';
import { useBaglantilarim } from './useBaglantilarim';

/** The member's own links: added, changed, ordered and tried out. */
export function BaglantilariDuzenle() {
  const m = useCeviri('okurlar');
  const uyeDurum = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const uyeId = useUyeId();
  // Both add buttons, the one in the top menu and the one on the empty page, open the form through
  // this ref.
  const ekleRef = useRef<AcilirMenuIslemleri>(null);
  // Serves as the key of the add form and counts the saves.
  const [kayit, setKayit] = useState(0);
  const { liste, loading, hataliMi, yukle, degistir, tasi } = useBaglantilarim();
  const eklemeyiAc = () => ekleRef.current?.setVisible();

  // The order of the checks matters. Visitors are asked for first, so they get the login message
  // and not the wait for member data. Loading and failure take over the page only while the list
  // is empty, so a reload that runs or fails leaves the known links on screen.
  const govde = () => {
    if (ziyaretciMi) return <MesajYazGirisYap />;
    if (!uyeDurum) return <UyeBekleniyor />;
    if (loading && !liste.length) return <Yukleniyor className="pv-25" />;
    if (hataliMi && !liste.length) return <MesajYaz butonOnPress={yukle} />;
    if (!liste.length) {
      return (
        <MesajYaz
          Ikon={IkonLink}
          baslik={m.henuzBaglantiEklemediniz}
          butonBaslik={m.baglantiEkleButon}
          butonOnPress={eklemeyiAc}
        />
      );
    }
    // A missing callback hides the arrow. Of three links the first can only go down, the middle
    // one both ways and the last only up; a single link has no arrows.
    return (
      <Scroll>
        <Kap className="p-4 gap-2 pb-20">
          {liste.map((item, sira) => (
            <BaglantilariDuzenleItem
              key={item.id}
              item={item}
              degistir={degistir}
              onYukari={sira > 0 ? () => tasi(sira, sira - 1) : undefined}
              onAsagi={sira < liste.length - 1 ? () => tasi(sira, sira + 1) : undefined}
            />
          ))}
        </Kap>
      </Scroll>
    );
  };
  // The add form stands outside govde, so it stays mounted when the first link replaces the empty
  // page with the list.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={
          liste.length ? (
            // Beside the buttons there is room for two short lines.
            <Yazi fb fontSize={14} satirSayisi={2} className="flex-1">
              {m.baglantilarDuzenle}
            </Yazi>
          ) : (
            m.baglantilarDuzenle
          )
        }
        sagButon={
          !!liste.length && (
            <Kap className="flex-row gap-1 pr-4 ml-eksi-3">
              <Baglantilar
                liste={liste}
                uyeId={uyeId}
                buton={({ setVisible }) => (
                  <ButonWithIkon
                    size="small"
                    variant="gri"
                    Ikon={IkonMtGozBos}
                    onPress={setVisible}
                  >
                    {m.onizle}
                  </ButonWithIkon>
                )}
              />
              <ButonWithIkon size="small" Ikon={IkonMtEkleKutuBos} onPress={eklemeyiAc}>
                {m.ekle}
              </ButonWithIkon>
            </Kap>
          )
        }
      />
      {govde()}
      <BaglantilarEkle
        key={kayit}
        liste={liste}
        degistir={degistir}
        islemRef={ekleRef}
        onKaydet={() => {
          // Closes the form through the ref while that still points to the instance that was
          // saved.
          ekleRef.current?.setHiddenVisible();
          // A new key, such as 1 after 0, makes React drop the old form with its state and mount a
          // fresh one for the next link.
          setKayit(kayit + 1);
        }}
      />
    </Kap>
  );
}
