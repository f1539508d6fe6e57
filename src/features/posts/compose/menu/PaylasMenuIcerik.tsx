/*
 * Lists what a member can share as rows of a sheet. A table holds a condition, a title, an icon
 * and an action for each row, and the rows whose condition holds are drawn in table order. With a
 * named topic the sheet shows that topic on top and keeps just the quote, the post and the video.
 * Rows that need a book hand over to kitapSec, and the others open their page directly.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import { useLinkGirisYap } from '../../../../links/useLinkGirisYap';
import { useLinkHedefGenelBakis } from '../../../../links/useLinkHedefGenelBakis';
import { useLinkIletiEkle } from '../../../../links/useLinkIletiEkle';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { KonuResim } from '../../../../media/KonuResim';
import type { Konu } from '../../../../records/konu';
import { useUyeSec } from '../../../../state/useUyeBilgileri';
import type { BasmaEylemi } from '../../../../ui/basmaEylemi';
import {
  IkonMtSaatGecmis,
  IkonOkuma,
  IkonV3AlintiBos,
  IkonV3HedefBos,
  IkonV3IletiBos,
  IkonV3IncelemeBos,
  IkonVideolarBos,
} from '../../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../../ui/icon/ikonProps';
import { Kap } from '../../../../ui/Kap';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../../ui/Yazi';
import type { KitapIsi } from './KitapSecimi';

/** Who has read more books has no use for the quick record. */
const COK_KITAP = 20;

type Props = {
  setHiddenVisible: () => void;
  /**
   * Goes back to PaylasMenu, which remembers the kind and opens the book search; no book is looked
   * for in this sheet.
   */
  kitapSec: (is: KitapIsi) => void;
  konu?: Konu;
  baslik?: string;
};

/** What a member can share. */
export function PaylasMenuIcerik({ setHiddenVisible, kitapSec, konu, baslik }: Props) {
  const m = useCeviri('ortak');
  const iletiEkle = useLinkIletiEkle();
  const link = useLinkDynamic();
  const kitaplik = useLinkKitaplik();
  const girisYap = useLinkGirisYap();
  const hedefler = useLinkHedefGenelBakis();
  const uye = useUyeSec(({ ham }) => ham);

  // Without a kadi there is no shelf to open, so the press leads to the login instead. Otherwise
  // the member's okuduklari shelf opens with hizliEkle set.
  const hizliOkuma = () =>
    uye.kadi
      ? kitaplik(uye, { raf: 'okuduklari', hizliEkle: '1' }).onPress()
      : girisYap().onPress();
  // An unknown count hides the row rather than passing for zero. The limit itself is included: 20
  // books still show it, 21 do not.
  const azOkuduMu = uye.okuduDuz !== undefined && nu(uye.okuduDuz) <= COK_KITAP;
  // The name decides, not the id: a topic without adi leaves the full list, though konu is still
  // handed on to the post and the video.
  const konusuzMu = !konu?.adi;
  // The title is also the React key, so two visible rows must not share one. link and hedefler are
  // called while rendering and return the action; the other rows run their work only when pressed.
  const ogeler: [goster: boolean, title: string, IkonR: IkonTuru, onPress: BasmaEylemi][] = [
    [konusuzMu, m.inceleme, IkonV3IncelemeBos, () => kitapSec('inceleme')],
    [true, m.alintiPaylas, IkonV3AlintiBos, () => kitapSec('alinti')],
    [true, m.ileti, IkonV3IletiBos, () => iletiEkle({ ileti: '', konu, baslik })],
    [
      true,
      m.videoPaylas,
      IkonVideolarBos,
      link('videolar/ekle', undefined, { konu }, { nativeForcePush: true }),
    ],
    [konusuzMu, m.okumaKaydi, IkonOkuma, () => kitapSec('okuma')],
    [konusuzMu && azOkuduMu, m.hizliOkuma, IkonMtSaatGecmis, hizliOkuma],
    [konusuzMu, m.hedef, IkonV3HedefBos, hedefler()],
  ];
  return (
    <AcilirMenuScroll>
      {!!konu?.adi && (
        <Kap className="flex-row items-center gap-2 bg-gri rounded-2 ph-4 pv-2">
          <KonuResim konu={konu} width={20} />
          <Yazi silik fm tekSatir fontSize={14}>
            {konu.adi}
          </Yazi>
        </Kap>
      )}
      {ogeler.map(
        ([goster, title, IkonR, onPress]) =>
          goster && (
            <AcilirMenuItem
              key={title}
              title={title}
              IkonR={IkonR}
              onPress={onPress}
              setHiddenVisible={setHiddenVisible}
            />
          ),
      )}
    </AcilirMenuScroll>
  );
}
