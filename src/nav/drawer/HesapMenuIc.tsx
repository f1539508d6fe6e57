import { memo } from 'react';
import { useLinkIstekler } from '../../features/librarian/useLinkIstekler';
import { useHesapCikisYap } from '../../features/settings/useHesapCikisYap';
import { useLinkSorunBildir } from '../../features/settings/useLinkSorunBildir';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useLinkBegendigimGonderiler } from '../../links/useLinkBegendigimGonderiler';
import { useLinkCopKutusu } from '../../links/useLinkCopKutusu';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useLinkIstekGonder } from '../../links/useLinkIstekGonder';
import { useLinkTaslaklar } from '../../links/useLinkTaslaklar';
import { useCokluHesapListe, useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import { useUyeBilgileri, useUyeDurum, useZiyaretciMi } from '../../state/useUyeBilgileri';
import { useIsBpMobile } from '../../style/useWindowSizes';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import {
  IkonArsivBos,
  IkonIsteklerim,
  IkonMtBegendiklerimBos,
  IkonMtCikisYap,
  IkonMtCopKutusuBos,
  IkonMtEkle,
  IkonMtGeriBildirim,
  IkonMtGormekKilitliBos,
  IkonMtKisiAyarlarBos,
  IkonMtSorunBildirBos,
  IkonMtTaslaklarBos,
  IkonSag,
  IkonVideolarBos,
} from '../../ui/icon/ikonlar';
import { AcilirMenuItem, type AcilirMenuItemProps } from '../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { DrawerHesapUygulama } from './DrawerHesapUygulama';
import { menuSayisi, useHesapMenusu } from './useHesapMenusu';

type Satir = AcilirMenuItemProps & { title: string; goster?: boolean };

const gormedikleri = (
  deger: string | number | undefined,
  metin: (sayi: string | number) => string,
) => (deger && menuSayisi(deger) ? metin(deger) : undefined);

function HesapMenuIcHam({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const menu = useHesapMenusu() ?? {};
  const uye = useUyeBilgileri();
  const uyeMi = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const genisMi = !useIsBpMobile();
  const { noktaVarMi } = useCokluHesapListe();
  const setHesapMenusu = useSetCokluHesapMenu();
  const { cik, loading } = useHesapCikisYap();
  const link = useLinkDynamic();
  const taslaklarLinki = useLinkTaslaklar();
  const istekLinki = useLinkIstekGonder();
  const isteklerLinki = useLinkIstekler();
  const copKutusuLinki = useLinkCopKutusu();
  const sorunBildir = useLinkSorunBildir();
  const begendiklerimLinki = useLinkBegendigimGonderiler();

  const satirlar: Satir[] = [
    {
      title: m.taslaklar,
      IkonR: IkonMtTaslaklarBos,
      onPress: taslaklarLinki(),
      goster: !!menuSayisi(menu.taslaklar),
      sayi: menuSayisi(menu.taslaklarGormediklerim),
    },
    { title: m.videolarim, IkonR: IkonVideolarBos, onPress: link('videolarim') },
    {
      title: m.eksikKitapBildir,
      IkonR: IkonMtEkle,
      onPress: istekLinki({ turId: 1, icerikId: 0, tabloId: 0 }),
    },
    {
      title: m.isteklerim,
      IkonR: IkonIsteklerim,
      onPress: isteklerLinki({ okurId: uye.id }),
      goster: uyeMi && !!menuSayisi(menu.isteklerim),
      bilgi: gormedikleri(menu.isteklerimGormediklerim, ek('istekSayisi')),
    },
    {
      title: m.copKutusu,
      IkonR: IkonMtCopKutusuBos,
      onPress: () => copKutusuLinki(),
      goster: uyeMi && !!menuSayisi(menu.copKutusu),
      bilgi: gormedikleri(menu.copKutusuGormediklerim, ek('gonderiSayisi')),
    },
    { title: m.sorunBildir, IkonR: IkonMtSorunBildirBos, onPress: () => sorunBildir() },
    {
      title: m.geriBildirimGonder,
      IkonR: IkonMtGeriBildirim,
      onPress: () => sorunBildir({ konu: 'geriBildirim' }),
    },
    {
      title: m.begendigimGonderiler,
      IkonR: IkonMtBegendiklerimBos,
      onPress: begendiklerimLinki({ okur: uye }),
      goster: uyeMi,
    },
    { title: m.konuOlustur, IkonR: IkonMtEkle, onPress: link('konular/olustur') },
    {
      title: m.arsiv,
      IkonR: IkonArsivBos,
      onPress: link('gonderiler/[klasor]', { klasor: 'arsiv' }),
      goster: menuSayisi(menu.arsivSayisi) > 0,
    },
    {
      title: m.konuyaOzgulenenler,
      IkonR: IkonMtGormekKilitliBos,
      onPress: link('gonderiler/[klasor]', { klasor: 'konuyaOzguler' }),
      goster: menuSayisi(menu.konuyaOzguSayisi) > 0,
    },
  ];
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2">
      {uyeMi && genisMi && (
        <>
          <AcilirMenuItem
            title={m.hesapDegistir}
            IkonR={IkonMtKisiAyarlarBos}
            SagIkon={IkonSag}
            nokta={!!noktaVarMi}
            setHiddenVisible={setHiddenVisible}
            onPress={() => setHesapMenusu(true)}
          />
          <DrawerCizgi />
        </>
      )}
      {satirlar
        .filter(({ goster = true }) => goster)
        .map(({ goster: _goster, ...satir }) => (
          <AcilirMenuItem key={satir.title} {...satir} setHiddenVisible={setHiddenVisible} />
        ))}
      <DrawerHesapUygulama setHiddenVisible={setHiddenVisible} />
      {!ziyaretciMi && (
        <>
          <DrawerCizgi />
          <AcilirMenuItem
            title={m.cikisYap}
            IkonR={IkonMtCikisYap}
            disabled={loading}
            setHiddenVisible={setHiddenVisible}
            onPress={() => cik()}
          />
        </>
      )}
    </AcilirMenuScroll>
  );
}

/** The account sheet of the drawer. */
export const HesapMenuIc = memo(HesapMenuIcHam);
