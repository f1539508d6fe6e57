/*
 * Adds a link in two steps inside one sheet: a list of kinds, then the form for the chosen kind.
 * The state `tur` alone tells the steps apart, and choosing a kind or pressing back moves between
 * them. The sheet has no button of its own; the parent opens it through `islemRef` and says what
 * happens after saving through `onKaydet`.
 */
import { type RefObject, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { IkonGeri } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { Yazi } from '../../../ui/Yazi';
import { BaglantilarForm } from './BaglantilarForm';
import type { Baglanti } from './baglanti';
import { type BaglantiTuru, baglantiTurleri, useBaglantiTuru } from './baglantiTurlerConfig';
import { TurRozeti } from './TurRozeti';
import type { BaglantiDegistir } from './useBaglantilarim';

/** Headings count too. */
export const maxBaglanti = 20;

type Props = {
  liste: Baglanti[];
  degistir: BaglantiDegistir;
  onKaydet: () => void;
  islemRef: RefObject<AcilirMenuIslemleri | null>;
};

/** The sheet that adds a link: first its kind, then the rest. */
export function BaglantilarEkle({ liste, degistir, onKaydet, islemRef }: Props) {
  const m = useCeviri('okurlar');
  const turBul = useBaglantiTuru();
  // Undefined means the first step. It lives outside the sheet's content, and only the back arrow
  // clears it while this component stays mounted.
  const [tur, setTur] = useState<BaglantiTuru>();

  // A plain function that returns the content, not a component: `kapat` is the closing function
  // that the sheet hands over when it draws.
  const icerik = (kapat: () => void) => {
    // The limit is checked only before a kind is chosen. With 19 links the kinds are offered, with
    // 20 the message comes instead; a form already open is not replaced when the list reaches 20
    // meanwhile.
    if (!tur && liste.length >= maxBaglanti) {
      return (
        <MesajYaz baslik={m.maxBaglantiUyari(maxBaglanti)} bilgi={m.yeniBaglantiIcinSilmeBilgi} />
      );
    }
    // Shared by both steps. Back returns to the kinds when one is chosen and closes the sheet
    // otherwise; the count is shown only beside the kinds.
    const baslik = (
      <AcilirMenuBaslik
        GeriIkon={IkonGeri}
        onGeriIkonPress={tur ? () => setTur(undefined) : kapat}
        sagEkstra={
          !tur && (
            <Yazi silik className="pr-4">
              {liste.length} / {maxBaglanti}
            </Yazi>
          )
        }
      >
        {tur ? `${turBul(tur).baslik} ${m.baglantiEkleSuffix}` : m.baglantiEkle}
      </AcilirMenuBaslik>
    );
    // The key gives each kind a form of its own, so the state held for one kind is not carried
    // into another. The heading goes in as `header` because the form draws the whole view of the
    // sheet.
    if (tur) {
      return (
        <BaglantilarForm
          key={tur}
          tur={tur}
          degistir={degistir}
          onKaydet={onKaydet}
          header={baslik}
        />
      );
    }
    return (
      <AcilirMenuScroll nativeFirstSticky>
        {baslik}
        <Kap className="ph-4 pt-2 gap-2">
          {baglantiTurleri.map((biri) => (
            <Dugme
              key={biri}
              className="flex-row items-center gap-3 border border-cizgi rounded-3 p-3 active:bg-button-selected"
              onPress={() => setTur(biri)}
            >
              <TurRozeti tur={biri} />
              <Yazi fb>{turBul(biri).baslik}</Yazi>
            </Dugme>
          ))}
        </Kap>
      </AcilirMenuScroll>
    );
  };
  return (
    <AcilirMenu
      nativeIsHasInput
      nativeNoCloseOnSwipe
      islemRef={islemRef}
      icerik={({ setHiddenVisible }) => icerik(setHiddenVisible)}
    />
  );
}
