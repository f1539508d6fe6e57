/*
 * Draws the feed part of a post's menu as two groups of rows. The first takes a row for members,
 * plus a button to hide content when the service has sent a filled akistaGizle. The second holds
 * one link to the feed content settings. The member row needs no answer from the service, so it
 * appears even while loading is true.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHesapAyarlari } from '../../../links/useLinkHesapAyarlari';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonTurlerBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AkistaGizleButonu } from './AkistaGizleButonu';
import { GonderiArti1 } from './GonderiArti1';
import { MenuGrubu } from './MenuGrubu';
import { doluMu, type GonderiMenusu, type MenuOgesiProps } from './menuKaydi';

type Props = { gonderi: Gonderi; veri: GonderiMenusu; loading: boolean; oge: MenuOgesiProps };

/** More or less of such posts in the feed. */
export function GonderiMenuAkis({ gonderi, veri, loading, oge }: Props) {
  const { akisIcerikTerchileri } = useCeviri('ortak').ayarlar;
  const ayarlarLinki = useLinkHesapAyarlari();
  const uyeMi = !!useUyeId();
  const { setHiddenVisible } = oge;
  // The last operand hands on the value itself instead of a boolean, because AkistaGizleButonu
  // needs it as a prop. While loading it stays false, whatever veri holds.
  const akistaGizle = !loading && doluMu(veri.akistaGizle) && veri.akistaGizle;
  // A visitor without a member id gets nothing unless there is something to hide; in that case the
  // settings row comes along too.
  if (!uyeMi && !akistaGizle) return null;
  return (
    <>
      <MenuGrubu>
        {uyeMi && <GonderiArti1 gonderi={gonderi} setHiddenVisible={setHiddenVisible} />}
        {!!akistaGizle && (
          <AkistaGizleButonu
            {...oge}
            akistaGizle={akistaGizle}
            ustYaziTuru={gonderi.ustYaziTuru}
            gonderi={gonderi}
          />
        )}
      </MenuGrubu>
      <MenuGrubu>
        <AcilirMenuItem
          title={akisIcerikTerchileri}
          IkonR={IkonTurlerBos}
          inGriBase
          onPress={ayarlarLinki({ bolum: 'akis-icerik-ayarlari' })}
          setHiddenVisible={setHiddenVisible}
        />
      </MenuGrubu>
    </>
  );
}
