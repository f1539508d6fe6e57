/*
 * Lists the rows of the menu sheet for a book or an author. Sharing and sending are there from the
 * start, while saving and the rows from useIcerikIslemleri wait until loading ends. Further rows
 * depend on single rights or on useYonetenMi. The two switches report their new state through
 * setYetkiler, and ask for the rights again when a press gets no answer.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkYonetim } from '../../../../links/useLinkYonetim';
import type { Sayi } from '../../../../records/degerler';
import { useKaydetmeDegistirildi } from '../../../../state/useKaydetmeDegistirildi';
import { DisaridaPaylas } from '../../../../ui/button/DisaridaPaylas';
import {
  IkonDongu,
  IkonIleti,
  IkonKitaplik,
  IkonMesajGonder,
  IkonMtKaydetBos,
  IkonMtKaydetDolu,
  IkonYonetim,
} from '../../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../../ui/icon/platformIkonlari';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { AcilirMenuApiButon } from '../../../../ui/sheet/AcilirMenuApiButon';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';
import { YeniMesajAraVeSecModal } from '../../../messages/YeniMesajAraVeSecModal';
import type { IcerikMenuProps, MenuYetkileri } from './icerikMenusu';
import { useIcerikIslemleri, useYonetenMi } from './useIcerikIslemleri';

type Props = IcerikMenuProps & {
  id: Sayi;
  /** Missing until the service has told them. */
  yetkiler?: MenuYetkileri;
  /** The time at which they were asked for: the book may be saved on another page since. */
  soruldu: number;
  /**
   * Called with just the flag that changed, such as { isKaydedildi }, and not with the full set of
   * rights.
   */
  setYetkiler: (yeni: MenuYetkileri) => void;
  /** Asks for them again. */
  yenile: () => void;
  /**
   * Hides the save row and the rows of useIcerikIslemleri and shows the spinner at the end. The
   * rows for ads and the picture look at yetkiler alone.
   */
  loading: boolean;
  /**
   * Comes from the parent, because the upload has to outlast this component.
   */
  resimDegistir: () => void;
  setHiddenVisible: () => void;
};

export function IcerikMenuIcerik(props: Props) {
  const { kitap, turu, icerikUrl, listIslemRef, id, yetkiler, setYetkiler } = props;
  const { soruldu, yenile, loading, setHiddenVisible } = props;
  const m = useCeviri('icerikler');
  const kaydetmeDegisti = useKaydetmeDegistirildi();
  const yonetim = useLinkYonetim();
  const yonetenMi = useYonetenMi();
  // Receives all props, so its rows follow the same yetkiler as the rows written out here.
  const islemler = useIcerikIslemleri(props);
  // The texts need the noun in three grammatical forms, which are chosen together so that a row
  // cannot mix book and author. They are then passed to text functions such as m.kaydet(icerigi).
  const [icerigin, icerigi, icerik] =
    turu === 'kitaplar' ? [m.kitabin, m.kitabi, m.kitap] : [m.yazarin, m.yazari, m.yazar];
  // The management row needs a book id that nu turns into a non-zero number, so a menu opened
  // without a kitap lacks it. The ads row tests for undefined on purpose: null or 0 still shows
  // the switch, in its off state, because presence is the right and the value is the state. A
  // plain truthiness test would hide the switch from members whose ads are still on. The refresh
  // row does nothing when listIslemRef is missing or not yet filled.
  return (
    <AcilirMenuScroll>
      {/* Until the rights are known, a press would undo what was saved. */}
      {!!yetkiler && !loading && (
        <AcilirMenuApiButon
          setHiddenVisible={setHiddenVisible}
          config={{
            url: 'kaydet',
            ekApiProps: { id, t: turu },
            isActive: yetkiler.isKaydedildi,
            soruldu,
            normalProps: {
              baslik: m.kaydet(icerigi),
              onPressMesaj: m.kaydedildi(icerik),
              Ikon: IkonMtKaydetBos,
            },
            activeProps: {
              baslik: m.kaydedildi(icerik),
              onPressMesaj: m.kaydedilenlerdenCikarildi(icerik),
              Ikon: IkonMtKaydetDolu,
            },
            // Two places have to learn of a change: the rights held for this sheet, and whatever
            // follows saved items of this turu.
            onButonChanged: (isKaydedildi) => {
              setYetkiler({ isKaydedildi });
              kaydetmeDegisti(turu);
            },
            onCevapsiz: yenile,
          }}
        />
      )}
      <DisaridaPaylas link={icerikUrl} onOpen={setHiddenVisible}>
        <AcilirMenuItem title={m.disaridaPaylas(icerigi)} IkonR={IkonDisaridaPaylas} />
      </DisaridaPaylas>
      <YeniMesajAraVeSecModal yeniMesajInitial={icerikUrl}>
        <AcilirMenuItem title={m.mesajOlarakGonder} IkonR={IkonMesajGonder} />
      </YeniMesajAraVeSecModal>
      {!loading &&
        islemler.map((islem) => (
          <AcilirMenuItem key={islem.title} {...islem} setHiddenVisible={setHiddenVisible} />
        ))}
      {!!nu(kitap?.id) && yonetenMi && (
        <AcilirMenuItem
          active
          title={m.yonetim}
          IkonR={IkonYonetim}
          ikonFontSize={18}
          onPress={yonetim(`kitaplar/${kitap?.id}`)}
          setHiddenVisible={setHiddenVisible}
        />
      )}
      {yetkiler?.isReklamlarKapatildi !== undefined && (
        <AcilirMenuApiButon
          active
          setHiddenVisible={setHiddenVisible}
          config={{
            url: `kutuphanecilik/${turu}/reklamlari-kapat`,
            ekApiProps: { id },
            isActive: yetkiler.isReklamlarKapatildi,
            soruldu,
            normalProps: {
              baslik: m.reklamlariKaldir,
              onPressMesaj: m.reklamlarKapatildi,
              Ikon: IkonIleti,
            },
            activeProps: {
              baslik: m.reklamlarKaldirildi,
              onPressMesaj: m.reklamlarAcildi,
              Ikon: IkonIleti,
            },
            // Changes the sheet's own rights alone; unlike saving, no other state is told.
            onButonChanged: (isReklamlarKapatildi) => setYetkiler({ isReklamlarKapatildi }),
            onCevapsiz: yenile,
          }}
        />
      )}
      {!!yetkiler?.resim && (
        <AcilirMenuItem
          active
          title={m.resminiDegistir(icerigin)}
          IkonR={IkonKitaplik}
          onPress={props.resimDegistir}
          setHiddenVisible={setHiddenVisible}
        />
      )}
      {yonetenMi && (
        <AcilirMenuItem
          active
          title={m.listeyiYenile}
          IkonR={IkonDongu}
          onPress={() => listIslemRef?.current?.yenile?.()}
          setHiddenVisible={setHiddenVisible}
        />
      )}
      {loading && <Yukleniyor />}
    </AcilirMenuScroll>
  );
}
