/*
 * Builds the press handler for the button of a sponsored post. On a press it reads the button's
 * data, makes a table from kind to action, runs the matching action and then reports the click.
 * The actions open an outside address, call the card's own operations, open the sheet or go to a
 * page of the app.
 */
import { type RefObject, useContext } from 'react';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkDisDirekt } from '../../../links/useLinkDisDirekt';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import { useLinkYazar } from '../../../links/useLinkYazar';
import type { Gonderi, ReklamButonTuru } from '../../../records/gonderi';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import { YorumYazContext } from '../footer/YorumYazContext';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Istek = {
  gonderi: Gonderi;
  gonderiIslemRef: GonderiIslemRef;
  /** The sheet of the kinds that open one. */
  menuRef: RefObject<AcilirMenuIslemleri | null>;
};

/** Does what a sponsored post asks for, and tells the service. Following has a toggle of its own. */
export function useReklamEylemi({ gonderi, gonderiIslemRef, menuRef }: Istek) {
  const disLink = useLinkDisDirekt();
  const gonderiLinki = useLinkGonderi();
  const kitapLinki = useLinkKitap();
  const okurLinki = useLinkOkurV2Dynamic();
  const yazarLinki = useLinkYazar();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const yorumYaz = useContext(YorumYazContext);
  return useNonReactiveCallback(() => {
    // The fallback object lets a post without button data pass through the table and end at the
    // missing action below.
    const { tur, link, fiyat, android, ios, kitap, okur, yazar } = gonderi.reklamButon ?? {};
    // It returns a function, so building the table opens nothing; the address is followed when the
    // chosen entry is called.
    const disaridaAc = (adres?: string) => () => {
      if (adres) disLink(adres).onPress();
    };
    const menuyuAc = () => menuRef.current?.setVisible();
    // `Partial` allows kinds without an action. The visit entries are `undefined` when their
    // record is missing, so such a press ends without a navigation.
    const eylemler: Partial<Record<ReklamButonTuru, () => void>> = {
      izle: disaridaAc(link),
      dahaFazlaBilgi: disaridaAc(link),
      satinAl: disaridaAc(link),
      kitapSatinAl: disaridaAc(fiyat?.link),
      otomatikSatinAl: disaridaAc(fiyat?.link),
      uygulamayiIndir: disaridaAc(platformBilgileri.androidP ? android : ios),
      // Both optional steps are needed: the ref may be empty, and the card may not offer the
      // operation.
      begen: () => gonderiIslemRef.current?.begen?.(),
      tekrarPaylas: () => gonderiIslemRef.current?.tekrarPaylas?.(),
      kitapOkuyacaklarinaEkle: menuyuAc,
      mesajGonder: menuyuAc,
      yorumYap: yorumYaz ?? (() => gonderiLinki({ islemid: gonderi.id, yorumYaz: true }).onPress()),
      kitapZiyaret: kitap && (() => kitapLinki({ ...kitap, kitap }).onPress()),
      okurZiyaret: okur && (() => okurLinki(okur).onPress()),
      yazarZiyaret: yazar && (() => yazarLinki({ yazar }).onPress()),
    };
    // The own-property check keeps inherited names of the object out. For example `beniTakipEt`
    // has no entry here and gives `undefined`.
    const eylem = tur && Object.hasOwn(eylemler, tur) ? eylemler[tur] : undefined;
    // Leaving here also skips the report, so a kind without an action is not counted as a click.
    if (!eylem) return;
    eylem();
    etkilesimEkle({ gonderi, turu: 'reklamButonTiklandi' });
  });
}
