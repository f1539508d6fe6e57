/*
 * Chooses the drawer rows that suit the person using the app. A member gets the saved items, and
 * in wide windows the library and profile too, while a visitor gets sign-in and sign-up. Below
 * them stands a row for everyone that opens HesapMenuIc in a menu, and wide windows end with a
 * button for writing a post. Rows that lead to a page are given closeDrawer themselves, and the
 * two menus call it when they open.
 */
import { PaylasMenu } from '../../features/posts/compose/menu/PaylasMenu';
import { useLinkKaydedilenler } from '../../features/posts/useLinkKaydedilenler';
import { useLinkKaydol } from '../../features/settings/useLinkKaydol';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useLinkGirisYap } from '../../links/useLinkGirisYap';
import { useLinkOkurV2 } from '../../links/useLinkOkurV2';
import { useCokluHesapListe } from '../../state/useCokluHesapListe';
import { useUyeBilgileri, useUyeDurum, useZiyaretciMi } from '../../state/useUyeBilgileri';
import { useIsBpMobile } from '../../style/useWindowSizes';
import { ButonWithIkon } from '../../ui/button/ButonWithIkon';
import { DrawerItem } from '../../ui/drawer/DrawerItem';
import { useDrawerIsOpen } from '../../ui/drawer/DrawerProvider';
import {
  IkonMtEkle,
  IkonMtGirisYap,
  IkonMtKaydetBos,
  IkonMtKaydolBos,
  IkonMtYuvarlakUcNoktaBos,
  IkonV3KitapBos,
} from '../../ui/icon/ikonlar';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { HesapMenuIc } from './HesapMenuIc';
import { menuSayisi, useHesapMenusu } from './useHesapMenusu';

type Props = { closeDrawer: () => void; seo?: string; mini?: boolean };

/**
 * A component of its own, because hooks may not be called conditionally: leaving the whole
 * component out keeps the member's hooks from running for a visitor.
 */
function UyeSatirlari({ closeDrawer }: Props) {
  const m = useCeviri('ortak');
  const uye = useUyeBilgileri();
  const genisMi = !useIsBpMobile();
  // The hook is told whether the drawer is open. Its result may be missing, so the count is read
  // with menu?. and passed through menuSayisi before it reaches the row.
  const menu = useHesapMenusu(useDrawerIsOpen());
  const link = useLinkDynamic();
  // Built from the whole member record, whereas the library link below needs just a route name.
  const profilLinki = useLinkOkurV2(uye);
  const kaydedilenlerLinki = useLinkKaydedilenler();
  return (
    <>
      <DrawerItem
        title={m.kaydedilenler}
        ikon={IkonMtKaydetBos}
        sayi={menuSayisi(menu?.kaydedilenlerSayisi)}
        onPress={kaydedilenlerLinki()}
        closeDrawer={closeDrawer}
      />
      {genisMi && (
        <>
          <DrawerItem
            title={m.kitapligim}
            ikon={IkonV3KitapBos}
            onPress={link('kitapligim')}
            closeDrawer={closeDrawer}
          />
          <DrawerItem
            title={m.profil}
            resim={uye.resim}
            onPress={profilLinki}
            closeDrawer={closeDrawer}
          />
        </>
      )}
    </>
  );
}

/**
 * Kept apart for the same reason as UyeSatirlari: the hooks for signing in and signing up run only
 * while these rows are shown.
 */
function ZiyaretciSatirlari({ closeDrawer }: Props) {
  const { girisYap, kaydol } = useCeviri('ortak');
  const girisLinki = useLinkGirisYap();
  const kaydolLinki = useLinkKaydol();
  return (
    <>
      <DrawerItem
        title={girisYap}
        ikon={IkonMtGirisYap}
        onPress={girisLinki()}
        closeDrawer={closeDrawer}
      />
      <DrawerItem
        title={kaydol}
        ikon={IkonMtKaydolBos}
        onPress={kaydolLinki()}
        closeDrawer={closeDrawer}
      />
    </>
  );
}

/** The rows of the drawer that are about the reader. */
export function DrawerProfil({ closeDrawer }: Props) {
  const { dahaFazla, gonderiOlustur } = useCeviri('ortak');
  // The dot on the last row needs both this flag and a wide window. In a narrow one nokta is false
  // even when there is something to see.
  const { noktaVarMi } = useCokluHesapListe();
  const genisMi = !useIsBpMobile();
  const uyeMi = useUyeDurum();
  // Read separately from uyeMi and not as its opposite. Should neither be true, only the common
  // rows below are drawn.
  const ziyaretciMi = useZiyaretciMi();
  // The row inside AcilirMenu has no onPress of its own, since the menu around it handles the
  // press. Opening it closes the drawer, and HesapMenuIc then gets the setHiddenVisible of the
  // menu, not closeDrawer.
  return (
    <>
      {uyeMi && <UyeSatirlari closeDrawer={closeDrawer} />}
      {ziyaretciMi && <ZiyaretciSatirlari closeDrawer={closeDrawer} />}
      <AcilirMenu
        onOpen={closeDrawer}
        accessTitle={dahaFazla}
        icerik={({ setHiddenVisible }) => <HesapMenuIc setHiddenVisible={setHiddenVisible} />}
      >
        <DrawerItem
          title={dahaFazla}
          ikon={IkonMtYuvarlakUcNoktaBos}
          nokta={genisMi && !!noktaVarMi}
        />
      </AcilirMenu>
      {genisMi && (
        <PaylasMenu onOpen={closeDrawer}>
          <ButonWithIkon variant="mavi" Ikon={IkonMtEkle}>
            {gonderiOlustur}
          </ButonWithIkon>
        </PaylasMenu>
      )}
    </>
  );
}
