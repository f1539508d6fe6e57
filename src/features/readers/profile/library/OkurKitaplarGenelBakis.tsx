/*
 * Lays out a reader's library summary as one column: rankings, book strips, reading counts,
 * reviews and ratings, and the reader's own shelves. A single `hakkinda` object feeds all of it,
 * and the strips, counts and own shelves drop out by themselves when their data is missing. The
 * `raflar` table ties a field of that object to a heading and to the `raf` value that the library
 * link takes.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { sayisi } from '../../../../base/sayisi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { useLinkOkurV2 } from '../../../../links/useLinkOkurV2';
import { IcerikWidgetYatay } from '../../../../lists/IcerikWidgetYatay';
import { IcerikSiralamalari } from '../../../../ui/IcerikSiralamalari';
import { IkonV3IncelemeBos, IkonYildizBos } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import type { ProfilOkuru } from '../profilOkuru';
import type { KitaplikBolumu, KitaplikGenelBakis } from './kitaplikGenelBakis';
import { OkurKitaplarGenelSayilar } from './OkurKitaplarGenelSayilar';
import { OzelRaflar } from './OzelRaflar';

type Props = { okur: ProfilOkuru; hakkinda?: KitaplikGenelBakis | null };

/**
 * Keys are fields of `KitaplikGenelBakis`. The pair holds the key of the heading in the
 * `okurKitaplik` texts, then the `raf` value for the link, and the order matters because
 * `rafSeridi` unpacks by position. `as const` keeps the literal strings, so `m[baslik]` and
 * `hakkinda[ad]` are type-checked.
 */
const raflar = {
  okuyor: ['suAndaOkuduguKitaplar', 'okuyorOlduklari'],
  okudu: ['okuduguKitaplar', 'okuduklari'],
  okuyacak: ['okuyacagiKitaplar', 'okuyacaklari'],
  yarimBirakti: ['yarimBiraktigiKitaplar', 'yarimBiraktiklari'],
  kutuphane: ['kutuphanesindekiler', 'kutuphanesi'],
  begeni: ['begendigiKitaplar', 'begendigiKitap'],
} as const;

type SeritProps = {
  okur: ProfilOkuru;
  bolum?: KitaplikBolumu<object>;
  baslik: string;
  raf: string;
  yazarMi?: boolean;
};

function RafSeridi({ okur, bolum, baslik, raf, yazarMi }: SeritProps) {
  const { Kitap, Yazar } = useCeviri('okurKitaplik');
  const kitaplik = useLinkKitaplik();
  const liste = doluOgeler(bolum?.liste);
  // A book strip with no items is dropped, but an author strip stays for as long as `bolum`
  // exists: with `sayi` 3 and an empty `liste` it still passes on its heading, the count and the
  // link.
  if (!bolum || (!liste.length && !yazarMi)) return null;
  return (
    <IcerikWidgetYatay
      isSmall
      turu={yazarMi ? 'yazarlar' : 'kitaplar'}
      liste={liste as { id?: string }[]}
      baslik={baslik}
      baslikMini={`${sayisi(bolum.sayi)} ${yazarMi ? Yazar : Kitap}`}
      baslikOnPress={kitaplik(okur, { raf })}
    />
  );
}

function IncelemeVePuanlar({
  okur,
  hakkinda,
}: {
  okur: ProfilOkuru;
  hakkinda: KitaplikGenelBakis;
}) {
  const m = useCeviri('okurKitaplik');
  const kitaplik = useLinkKitaplik();
  // This hook takes the target at once, while `useLinkKitaplik` returns a builder that can be
  // called during rendering.
  const incelemeler = useLinkOkurV2(okur, { bolum: 'incelemeler' });
  return (
    <Kap className="border border-cizgi rounded-3 overflow-hidden mv-2">
      <AcilirMenuItem
        title={m.incelemeleri}
        bilgi={`${sayisi(hakkinda.incelemeSayisi)} ${m.inceleme}`}
        IkonR={IkonV3IncelemeBos}
        onPress={incelemeler}
      />
      <AcilirMenuItem
        title={m.puanlamalari}
        bilgi={`${sayisi(hakkinda.puanSayisi)} ${m.puan}`}
        IkonR={IkonYildizBos}
        onPress={kitaplik(okur, { raf: 'puanlamalari' })}
      />
    </Kap>
  );
}

/** A reader's shelves and reading in numbers; each part leads into the library. */
export function OkurKitaplarGenelBakis({ okur, hakkinda }: Props) {
  const m = useCeviri('okurKitaplik');
  if (!hakkinda) return null;
  // A plain function that returns an element, not a component. It is new on each render, so using
  // it as a tag would make React remount the strip every time. For `okudu` it takes the heading
  // `m.okuduguKitaplar` and links to the shelf `okuduklari`.
  const rafSeridi = (ad: keyof typeof raflar) => {
    const [baslik, raf] = raflar[ad];
    return <RafSeridi okur={okur} bolum={hakkinda[ad]} baslik={m[baslik]} raf={raf} />;
  };
  return (
    <Kap className="ph-4 pv-2">
      <IcerikSiralamalari siralamalar={doluOgeler(hakkinda.siralamalar)} fontSize={15} />
      {rafSeridi('okuyor')}
      {rafSeridi('okudu')}
      <OkurKitaplarGenelSayilar
        okur={okur}
        veri={hakkinda.okuduYazar}
        yazi={m.yazarlarinaGoreOkuduklari}
      />
      <OkurKitaplarGenelSayilar
        okur={okur}
        veri={hakkinda.okuduTur}
        yazi={m.turlerineGoreOkuduklari}
      />
      <OkurKitaplarGenelSayilar
        isSene
        okur={okur}
        veri={hakkinda.okuduSene}
        yazi={m.yillaraGoreOkuduklari}
      />
      <IncelemeVePuanlar okur={okur} hakkinda={hakkinda} />
      {rafSeridi('okuyacak')}
      {rafSeridi('yarimBirakti')}
      <RafSeridi
        yazarMi
        okur={okur}
        bolum={hakkinda.begeniYazar}
        baslik={m.begendigiYazarlar}
        raf="begendigiYazar"
      />
      {rafSeridi('kutuphane')}
      {rafSeridi('begeni')}
      <OzelRaflar okur={okur} raflar={doluOgeler(hakkinda.raflar)} />
    </Kap>
  );
}
