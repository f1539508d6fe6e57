/*
 * Turns the service's answer about a post into menu rows. A field of veri decides whether its row
 * exists, and for several rows the same field is also passed on as the present state or the title.
 * Most rows receive the whole oge, through which they close the sheet and report a change. While
 * the answer is pending, placeholders stand in for all of them.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGonderiBildirNedenler } from '../../../links/useLinkGonderiBildirNedenler';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtBayrakBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { BildirimButonu } from './BildirimButonu';
import { DuzenleButonu } from './DuzenleButonu';
import { GonderiArsivButonu } from './GonderiArsivButonu';
import { GonderiKonuAyariButonu } from './GonderiKonuAyariButonu';
import { MenuGrubu } from './MenuGrubu';
import { doluMu, type GonderiMenusu, type MenuOgesiProps } from './menuKaydi';
import { SabitButonu } from './SabitButonu';
import { SilButonu } from './SilButonu';
import { YorumAyarButonu } from './YorumAyarButonu';

type Props = { gonderi: Gonderi; veri: GonderiMenusu; loading: boolean; oge: MenuOgesiProps };

/**
 * A press opens the reasons for this post's id and, without waiting for a choice there, notes the
 * interaction 'gonderiBildir'.
 */
function SikayetButonu({
  gonderi,
  setHiddenVisible,
}: Pick<MenuOgesiProps, 'setHiddenVisible'> & { gonderi: Gonderi }) {
  const { sikayetEt } = useCeviri('ortak');
  const nedenleriAc = useLinkGonderiBildirNedenler();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  return (
    <AcilirMenuItem
      title={sikayetEt}
      IkonR={IkonMtBayrakBos}
      kirmizi
      onPress={() => {
        nedenleriAc({ islemId: gonderi.id });
        etkilesimEkle({ gonderi, turu: 'gonderiBildir' });
      }}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** What the service lets this member do with the post. */
export function GonderiMenuSunucu({ gonderi, veri, loading, oge }: Props) {
  const { setHiddenVisible, onChange } = oge;
  // kaldir and duzenle are both switch and label: a non-empty text shows the row and becomes its
  // title. The other fields named here carry a state that their button needs.
  const { bildirimDurumu, sabitDurumu, yorumAyari, kaldir, duzenle } = veri;
  // Two grey bars hold the place of the rows, and veri isn't read for any row until loading ends.
  if (loading) {
    return (
      <MenuGrubu>
        <Kap className="w-full h-10 bg-gri border-b-2 border-ana" />
        <Kap className="w-full h-10 bg-gri" />
      </MenuGrubu>
    );
  }
  // The `!!` before a field drops undefined for the type checker, and also keeps a 0 out of the
  // output, since React prints the number 0 but not false. Keep it when adding a row whose field
  // may be a number. The topic row falls back to an empty konuId when the post has no topic.
  return (
    <MenuGrubu>
      {doluMu(veri.bildir) && (
        <SikayetButonu gonderi={gonderi} setHiddenVisible={setHiddenVisible} />
      )}
      {!!bildirimDurumu && doluMu(bildirimDurumu) && (
        <BildirimButonu {...oge} bildirimDurumu={bildirimDurumu} gonderi={gonderi} />
      )}
      {!!sabitDurumu && doluMu(sabitDurumu) && <SabitButonu {...oge} sabitDurumu={sabitDurumu} />}
      {!!yorumAyari && doluMu(yorumAyari) && <YorumAyarButonu {...oge} yorumAyari={yorumAyari} />}
      {doluMu(veri.isKonuAyariVar) && (
        <GonderiKonuAyariButonu
          {...oge}
          mevcut={gonderi.isKonuyaOzgu}
          konuId={gonderi.konu?.id ?? ''}
        />
      )}
      {doluMu(veri.isArsivButonu) && <GonderiArsivButonu {...oge} mevcut={gonderi.isArsiv} />}
      {!!kaldir && (
        <SilButonu
          yazi={kaldir}
          gonderi={gonderi}
          setHiddenVisible={setHiddenVisible}
          onChange={onChange}
        />
      )}
      {!!duzenle && (
        <DuzenleButonu yazi={duzenle} gonderi={gonderi} setHiddenVisible={setHiddenVisible} />
      )}
    </MenuGrubu>
  );
}
