// Written by scripts/ikonlar.ts.
import { IkonCizim } from './IkonCizim';
import type { IkonProps } from './ikonProps';
import { ikonYollari as y } from './ikonYollari';

/**
 * In this list the props are spread first and yol comes after, so the drawing is fixed by the
 * component and nothing in p can replace it. Size, colour, offsets and rotation pass through
 * untouched. The key in ikonYollari is the component's name without "Ikon", here AlintilaBos.
 */
export const IkonAlintilaBos = (p: IkonProps) => <IkonCizim {...p} yol={y.AlintilaBos} />;
/**
 * The wrapper itself is not memoised, but it hands IkonCizim the same constant string and the
 * caller's plain values. Two renders with fontSize 20 therefore compare equal in memo, and the Svg
 * is not built again for that reason.
 */
export const IkonAppStore = (p: IkonProps) => <IkonCizim {...p} yol={y.AppStore} />;
/**
 * No size or colour is set here. The fallbacks, 16 and siyah, belong to the helpers in
 * ikonProps.ts, so changing them there is enough.
 */
export const IkonArrowUp = (p: IkonProps) => <IkonCizim {...p} yol={y.ArrowUp} />;
/**
 * "Bos" in a name does not mean that cizgi="bos" is passed. This path is filled with the icon's
 * colour, and any hollow in it has to come from the path itself through the even-odd rule.
 */
export const IkonArsivBos = (p: IkonProps) => <IkonCizim {...p} yol={y.ArsivBos} />;
/**
 * A separate component from IkonArsivBos. When a caller switches between the two in one place,
 * React unmounts one and mounts the other instead of updating it.
 */
export const IkonArsivDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.ArsivDolu} />;
/**
 * The direction lies in the path. A cevir prop turns the drawing from there, so 180 adds
 * rotate-180 to whatever way the path already points.
 */
export const IkonAsagi = (p: IkonProps) => <IkonCizim {...p} yol={y.Asagi} />;
export const IkonAyarlar = (p: IkonProps) => <IkonCizim {...p} yol={y.Ayarlar} />;
export const IkonBakiye = (p: IkonProps) => <IkonCizim {...p} yol={y.Bakiye} />;
export const IkonBarcode = (p: IkonProps) => <IkonCizim {...p} yol={y.Barcode} />;
export const IkonBilgi = (p: IkonProps) => <IkonCizim {...p} yol={y.Bilgi} />;
/**
 * Has its own key beside Bilgi, so editing one drawing leaves the other as it was.
 */
export const IkonBilgiC = (p: IkonProps) => <IkonCizim {...p} yol={y.BilgiC} />;
export const IkonCevapla = (p: IkonProps) => <IkonCizim {...p} yol={y.Cevapla} />;
export const IkonDikdortgen = (p: IkonProps) => <IkonCizim {...p} yol={y.Dikdortgen} />;
export const IkonDisLink = (p: IkonProps) => <IkonCizim {...p} yol={y.DisLink} />;
export const IkonDisLink2 = (p: IkonProps) => <IkonCizim {...p} yol={y.DisLink2} />;
export const IkonDongu = (p: IkonProps) => <IkonCizim {...p} yol={y.Dongu} />;
export const IkonEPosta = (p: IkonProps) => <IkonCizim {...p} yol={y.EPosta} />;
export const IkonEngelle = (p: IkonProps) => <IkonCizim {...p} yol={y.Engelle} />;
export const IkonErkek = (p: IkonProps) => <IkonCizim {...p} yol={y.Erkek} />;
export const IkonEtkinlik = (p: IkonProps) => <IkonCizim {...p} yol={y.Etkinlik} />;
/**
 * Brand marks take the icon's colour like the rest. Without a color prop this one is siyah:
 * #000000 by day and #ffffff at night.
 */
export const IkonFacebook = (p: IkonProps) => <IkonCizim {...p} yol={y.Facebook} />;
export const IkonFiltre = (p: IkonProps) => <IkonCizim {...p} yol={y.Filtre} />;
export const IkonGeri = (p: IkonProps) => <IkonCizim {...p} yol={y.Geri} />;
export const IkonGithub = (p: IkonProps) => <IkonCizim {...p} yol={y.Github} />;
/**
 * The whole mark is one path with one fill, so its parts cannot have different colours. A drawing
 * that needs several is built from several paths, as IkonPremiumV2 is.
 */
export const IkonGooglePlay = (p: IkonProps) => <IkonCizim {...p} yol={y.GooglePlay} />;
export const IkonGuvenlik = (p: IkonProps) => <IkonCizim {...p} yol={y.Guvenlik} />;
export const IkonHashtag = (p: IkonProps) => <IkonCizim {...p} yol={y.Hashtag} />;
export const IkonHata = (p: IkonProps) => <IkonCizim {...p} yol={y.Hata} />;
export const IkonHataC = (p: IkonProps) => <IkonCizim {...p} yol={y.HataC} />;
export const IkonHedef = (p: IkonProps) => <IkonCizim {...p} yol={y.Hedef} />;
export const IkonIleti = (p: IkonProps) => <IkonCizim {...p} yol={y.Ileti} />;
export const IkonInstagram = (p: IkonProps) => <IkonCizim {...p} yol={y.Instagram} />;
export const IkonIsilti = (p: IkonProps) => <IkonCizim {...p} yol={y.Isilti} />;
export const IkonIsteklerim = (p: IkonProps) => <IkonCizim {...p} yol={y.Isteklerim} />;
export const IkonKadin = (p: IkonProps) => <IkonCizim {...p} yol={y.Kadin} />;
export const IkonKalemDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.KalemDolu} />;
export const IkonKamera = (p: IkonProps) => <IkonCizim {...p} yol={y.Kamera} />;
export const IkonKampanya = (p: IkonProps) => <IkonCizim {...p} yol={y.Kampanya} />;
/**
 * The counterpart of IkonKilitBos carries no "Dolu" suffix, so a name cannot be formed by swapping
 * suffixes throughout this list.
 */
export const IkonKilit = (p: IkonProps) => <IkonCizim {...p} yol={y.Kilit} />;
export const IkonKilitBos = (p: IkonProps) => <IkonCizim {...p} yol={y.KilitBos} />;
export const IkonKitaplik = (p: IkonProps) => <IkonCizim {...p} yol={y.Kitaplik} />;
export const IkonLink = (p: IkonProps) => <IkonCizim {...p} yol={y.Link} />;
export const IkonLinkedin = (p: IkonProps) => <IkonCizim {...p} yol={y.Linkedin} />;
/**
 * The name does not fix the colour. The default siyah turns white at night; pass
 * color="siyah-gunduz" to keep #000000 in both themes.
 */
export const IkonLirevoSiyah = (p: IkonProps) => <IkonCizim {...p} yol={y.LirevoSiyah} />;
export const IkonMesajGonder = (p: IkonProps) => <IkonCizim {...p} yol={y.MesajGonder} />;
export const IkonMtAlisverisBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAlisverisBos} />;
export const IkonMtAnaSayfaBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAnaSayfaBos} />;
export const IkonMtAnaSayfaDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAnaSayfaDolu} />;
export const IkonMtAraBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAraBos} />;
export const IkonMtAraDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAraDolu} cizgi="kalin" />;
export const IkonMtArti1Bos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtArti1Bos} />;
/**
 * The stroke also reaches outwards, so a path used with "kalin" needs half a unit of room at the
 * edge. One that ended at 23.8 would reach 24.3, beyond the 24-unit view box.
 */
export const IkonMtArti1Dolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtArti1Dolu} cizgi="kalin" />
);
export const IkonMtAsagiYon = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAsagiYon} />;
/**
 * The one icon in this list drawn with "bos": no fill, only a line of 1.7 units along the path. At
 * a width of 16 that line is about 1.13 wide (1.7 × 16 / 24). Without the prop the path would be
 * filled.
 */
export const IkonMtAtesBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAtesBos} cizgi="bos" />;
/**
 * Filled without a stroke. Its edge is the path's own contour, whereas the line of IkonMtAtesBos
 * reaches 0.85 unit beyond its path.
 */
export const IkonMtAtesDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAtesDolu} />;
export const IkonMtAyarlarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtAyarlarBos} />;
export const IkonMtBayrakBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBayrakBos} />;
export const IkonMtBegenBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBegenBos} />;
/**
 * active and activeKirmizi change only the colour. They do not turn the Bos drawing into this one,
 * so a caller that shows a state by shape has to choose the component as well.
 */
export const IkonMtBegenDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBegenDolu} />;
export const IkonMtBegendiklerimBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtBegendiklerimBos} />
);
export const IkonMtBegendiklerimDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtBegendiklerimDolu} />
);
/**
 * This list has no Dolu partner for it, so a chosen state can be shown by colour but not by a
 * filled twin.
 */
export const IkonMtBegenmedimBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBegenmedimBos} />;
export const IkonMtBildirimlerBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBildirimlerBos} />;
export const IkonMtBildirimlerDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtBildirimlerDolu} />
);
/**
 * A complete drawing of its own, not a mark laid over IkonMtBildirimlerBos. A change to the plain
 * one has to be repeated here if the two are to match.
 */
export const IkonMtBildirimlerSessizeAlBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtBildirimlerSessizeAlBos} />
);
export const IkonMtBildirimlerSessizeAlDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtBildirimlerSessizeAlDolu} />
);
export const IkonMtBosKutu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtBosKutu} />;
export const IkonMtCarpi = (p: IkonProps) => <IkonCizim {...p} yol={y.MtCarpi} />;
export const IkonMtCarpiYuvarlakBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtCarpiYuvarlakBos} />
);
/**
 * Not the same drawing key as IkonCevapla. Names with and without "Mt" exist side by side, so
 * changing an import from one to the other changes the path that is used.
 */
export const IkonMtCevapla = (p: IkonProps) => <IkonCizim {...p} yol={y.MtCevapla} />;
export const IkonMtCikisYap = (p: IkonProps) => <IkonCizim {...p} yol={y.MtCikisYap} />;
export const IkonMtCopKutusuBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtCopKutusuBos} />;
export const IkonMtDil = (p: IkonProps) => <IkonCizim {...p} yol={y.MtDil} />;
export const IkonMtDogumGunuBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtDogumGunuBos} />;
export const IkonMtDurDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtDurDolu} />;
/**
 * Stop, pause and play are three components with one path each. None of them knows the playing
 * state; the caller renders the one that fits.
 */
export const IkonMtDuraklatDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtDuraklatDolu} />;
export const IkonMtDuzenleBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtDuzenleBos} />;
export const IkonMtEgitimBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtEgitimBos} />;
export const IkonMtEkle = (p: IkonProps) => <IkonCizim {...p} yol={y.MtEkle} />;
export const IkonMtEkleKutuBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtEkleKutuBos} />;
export const IkonMtEkleYuvarlakBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtEkleYuvarlakBos} />
);
/**
 * Unlike IkonMtArti1Bos, this has no Dolu form in the list, so code that handles both votes alike
 * cannot expect a filled version here.
 */
export const IkonMtEksi1Bos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtEksi1Bos} />;
export const IkonMtFotografBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtFotografBos} />;
export const IkonMtFotografEkleBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtFotografEkleBos} />
);
/**
 * The theme changes this icon's colour, not its shape. Whether the Bos or the Dolu moon is shown
 * is up to the caller.
 */
export const IkonMtGeceModuBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGeceModuBos} />;
export const IkonMtGeceModuDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGeceModuDolu} />;
/**
 * Reads MtGeri, while IkonGeri reads Geri; the two paths are kept separately and can differ in
 * shape and in the space around it.
 */
export const IkonMtGeri = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGeri} />;
export const IkonMtGeriAl = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGeriAl} />;
export const IkonMtGeriBildirim = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGeriBildirim} />;
export const IkonMtGirisYap = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGirisYap} />;
export const IkonMtGonderBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGonderBos} />;
export const IkonMtGonderDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGonderDolu} />;
export const IkonMtGormekKilitliBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtGormekKilitliBos} />
);
export const IkonMtGozBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGozBos} />;
export const IkonMtGrupDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGrupDolu} />;
export const IkonMtGrupEkleBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtGrupEkleBos} />;
export const IkonMtHaritaBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtHaritaBos} />;
/**
 * OnayIkonu draws the badge after a reader's name with this icon, at 14 for a text of 16 and in
 * mavi. A change to its path therefore shows beside names too, where the drawing is small.
 */
export const IkonMtHesapOnayDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtHesapOnayDolu} />;
export const IkonMtHikayelerBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtHikayelerBos} />;
export const IkonMtHikayelerDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtHikayelerDolu} />;
export const IkonMtIlgilerBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtIlgilerBos} />;
export const IkonMtIlgilerDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtIlgilerDolu} />;
export const IkonMtIndir = (p: IkonProps) => <IkonCizim {...p} yol={y.MtIndir} />;
export const IkonMtIstatistikler = (p: IkonProps) => <IkonCizim {...p} yol={y.MtIstatistikler} />;
/**
 * The finer look can come only from the path. No cizgi is passed, so there is no stroke whose
 * width could be reduced.
 */
export const IkonMtIstatistiklerInce = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtIstatistiklerInce} />
);
export const IkonMtKameraDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKameraDolu} />;
export const IkonMtKaydetBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKaydetBos} />;
export const IkonMtKaydetDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKaydetDolu} />;
export const IkonMtKaydolBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKaydolBos} />;
export const IkonMtKisiAyarlarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiAyarlarBos} />;
export const IkonMtKisiBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiBos} />;
export const IkonMtKisiDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiDolu} />;
export const IkonMtKisiEkleBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiEkleBos} />;
export const IkonMtKisiOkeyBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiOkeyBos} />;
export const IkonMtKisiSilBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKisiSilBos} />;
export const IkonMtKitaplarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKitaplarBos} />;
export const IkonMtKitaplarDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKitaplarDolu} />;
export const IkonMtKod = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKod} />;
export const IkonMtKopyalaBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtKopyalaBos} />;
export const IkonMtList = (p: IkonProps) => <IkonCizim {...p} yol={y.MtList} />;
export const IkonMtListeEkle = (p: IkonProps) => <IkonCizim {...p} yol={y.MtListeEkle} />;
/**
 * Goes through IkonCizim and its 24-unit square. IkonMenuIkiCizgi is a different menu icon, built
 * from rectangles in a 32-unit square, so coordinates cannot be copied between them unscaled.
 */
export const IkonMtMenu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtMenu} />;
export const IkonMtMesajlarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtMesajlarBos} />;
export const IkonMtMesajlarDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtMesajlarDolu} />;
export const IkonMtMeslekBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtMeslekBos} />;
export const IkonMtMikrofonBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtMikrofonBos} />;
export const IkonMtNoktalarDikey = (p: IkonProps) => <IkonCizim {...p} yol={y.MtNoktalarDikey} />;
export const IkonMtNoktalarYatay = (p: IkonProps) => <IkonCizim {...p} yol={y.MtNoktalarYatay} />;
/**
 * There is no platform check here or in IkonMtPaylasIos. Both can be rendered on either system,
 * and the choice has to be made where they are used.
 */
export const IkonMtPaylasAndroidBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtPaylasAndroidBos} />
);
export const IkonMtPaylasIos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtPaylasIos} />;
export const IkonMtPlayDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtPlayDolu} />;
/**
 * The checked state is the choice of component, not a prop; passing active to
 * IkonMtRadioNoCheckedBos only recolours the empty one.
 */
export const IkonMtRadioCheckedBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtRadioCheckedBos} />
);
export const IkonMtRadioNoCheckedBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtRadioNoCheckedBos} />
);
export const IkonMtReklamlar = (p: IkonProps) => <IkonCizim {...p} yol={y.MtReklamlar} />;
export const IkonMtRtBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtRtBos} />;
/**
 * Stroke and fill receive the same colour, so the thickened drawing reads as one shape. The extra
 * weight comes on top of the MtRtDolu path, which has to be judged with the stroke added.
 */
export const IkonMtRtDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtRtDolu} cizgi="kalin" />;
export const IkonMtSSS = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSSS} />;
export const IkonMtSaatGecmis = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSaatGecmis} />;
export const IkonMtSaatPlanlaBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSaatPlanlaBos} />;
export const IkonMtSaatPlanlaDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSaatPlanlaDolu} />;
/**
 * Right, left and up arrows have their own paths. Reusing one with cevir would also turn any
 * uneven space around the drawing.
 */
export const IkonMtSagOk = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSagOk} />;
export const IkonMtSolOk = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSolOk} />;
export const IkonMtSorunBildirBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtSorunBildirBos} />;
export const IkonMtTamam = (p: IkonProps) => <IkonCizim {...p} yol={y.MtTamam} />;
export const IkonMtTamamYuvarlakDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtTamamYuvarlakDolu} />
);
export const IkonMtTaslaklarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtTaslaklarBos} />;
export const IkonMtTelif = (p: IkonProps) => <IkonCizim {...p} yol={y.MtTelif} />;
export const IkonMtYorumBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtYorumBos} />;
export const IkonMtYorumDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtYorumDolu} />;
export const IkonMtYukariOk = (p: IkonProps) => <IkonCizim {...p} yol={y.MtYukariOk} />;
export const IkonMtYukselenlerDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtYukselenlerDolu} />
);
export const IkonMtYuvarlakUcNoktaBos = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.MtYuvarlakUcNoktaBos} />
);
export const IkonMtZamanBos = (p: IkonProps) => <IkonCizim {...p} yol={y.MtZamanBos} />;
export const IkonMtZamanDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.MtZamanDolu} />;
export const IkonMutsuz = (p: IkonProps) => <IkonCizim {...p} yol={y.Mutsuz} />;
export const IkonOdemeler = (p: IkonProps) => <IkonCizim {...p} yol={y.Odemeler} />;
export const IkonOkuma = (p: IkonProps) => <IkonCizim {...p} yol={y.Okuma} />;
export const IkonOkurPuani = (p: IkonProps) => <IkonCizim {...p} yol={y.OkurPuani} />;
export const IkonOkuyor = (p: IkonProps) => <IkonCizim {...p} yol={y.Okuyor} />;
/**
 * The filled partner of IkonOkuyor, whose name has no "Bos".
 */
export const IkonOkuyorDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.OkuyorDolu} />;
export const IkonOneFingerClick = (p: IkonProps) => <IkonCizim {...p} yol={y.OneFingerClick} />;
export const IkonPin = (p: IkonProps) => <IkonCizim {...p} yol={y.Pin} />;
export const IkonSag = (p: IkonProps) => <IkonCizim {...p} yol={y.Sag} />;
export const IkonSatinAl = (p: IkonProps) => <IkonCizim {...p} yol={y.SatinAl} />;
export const IkonSesli = (p: IkonProps) => <IkonCizim {...p} yol={y.Sesli} />;
export const IkonSessiz = (p: IkonProps) => <IkonCizim {...p} yol={y.Sessiz} />;
export const IkonSirala = (p: IkonProps) => <IkonCizim {...p} yol={y.Sirala} />;
export const IkonSiralaAsagi = (p: IkonProps) => <IkonCizim {...p} yol={y.SiralaAsagi} />;
export const IkonSol = (p: IkonProps) => <IkonCizim {...p} yol={y.Sol} />;
/**
 * The slant is part of the path, so this arrow needs no cevir; a given one is added to it.
 */
export const IkonSolYukariOk = (p: IkonProps) => <IkonCizim {...p} yol={y.SolYukariOk} />;
export const IkonSpotify = (p: IkonProps) => <IkonCizim {...p} yol={y.Spotify} />;
export const IkonTiktok = (p: IkonProps) => <IkonCizim {...p} yol={y.Tiktok} />;
export const IkonTurlerBos = (p: IkonProps) => <IkonCizim {...p} yol={y.TurlerBos} />;
export const IkonTwitter = (p: IkonProps) => <IkonCizim {...p} yol={y.Twitter} />;
export const IkonV3AlintiBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3AlintiBos} />;
export const IkonV3AlintiDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.V3AlintiDolu} />;
export const IkonV3CevirmenBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3CevirmenBos} />;
export const IkonV3DergiBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3DergiBos} />;
export const IkonV3HedefBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3HedefBos} />;
export const IkonV3IletiBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3IletiBos} />;
export const IkonV3IncelemeBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3IncelemeBos} />;
export const IkonV3IncelemeDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.V3IncelemeDolu} />;
export const IkonV3KitapBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3KitapBos} />;
export const IkonV3KitapDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.V3KitapDolu} />;
export const IkonV3NeokusamBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3NeokusamBos} />;
export const IkonV3OkurBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3OkurBos} />;
export const IkonV3YazarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.V3YazarBos} />;
/**
 * The stroke scales with the icon: 1 unit is 0.5 at a width of 12 and 1 at 24. Round joins keep
 * the thickened corners from ending in spikes.
 */
export const IkonV3YazarDolu = (p: IkonProps) => (
  <IkonCizim {...p} yol={y.V3YazarDolu} cizgi="kalin" />
);
export const IkonVideolarBos = (p: IkonProps) => <IkonCizim {...p} yol={y.VideolarBos} />;
export const IkonVideolarDolu = (p: IkonProps) => <IkonCizim {...p} yol={y.VideolarDolu} />;
export const IkonYildiz = (p: IkonProps) => <IkonCizim {...p} yol={y.Yildiz} />;
/**
 * Empty, half and full stars are separate paths, each in a single colour. A row of stars picks one
 * component per position, and the same size and colour props have to go to all of them to keep the
 * row even.
 */
export const IkonYildizBos = (p: IkonProps) => <IkonCizim {...p} yol={y.YildizBos} />;
/**
 * The half is drawn in its path, not clipped from IkonYildiz, so its empty side cannot get a
 * second colour through props.
 */
export const IkonYildizYarim = (p: IkonProps) => <IkonCizim {...p} yol={y.YildizYarim} />;
export const IkonYonetim = (p: IkonProps) => <IkonCizim {...p} yol={y.Yonetim} />;
export const IkonYoutube = (p: IkonProps) => <IkonCizim {...p} yol={y.Youtube} />;
export const IkonYukari = (p: IkonProps) => <IkonCizim {...p} yol={y.Yukari} />;
