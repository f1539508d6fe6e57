/*
 * Draws the rows for administration: edit history, spam marks, the post's debug facts and switches
 * for debug boxes. Two conditions open the group: the viewer has the main authority or runs a beta
 * build, or the service has filled one of three fields. The debug facts appear whenever the group
 * does, while the switches and analysis links need the first condition.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gonderiDebugBox, gonderiPuan5DebugBox } from '../../../base/log/gonderiDebugBox';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGecmis } from '../../../links/useLinkGecmis';
import { useLinkGonderiAnalizSonuclari } from '../../../links/useLinkGonderiAnalizSonuclari';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { GonderiMenuDebug } from './GonderiMenuDebug';
import { IsSpamButonu } from './IsSpamButonu';
import { MenuGrubu } from './MenuGrubu';
import { doluMu, type GonderiMenusu, type MenuOgesiProps } from './menuKaydi';

type Props = { gonderi: Gonderi; veri: GonderiMenusu; oge: MenuOgesiProps };

/**
 * Flips a box through its updater, so the new value comes from the present one and not from a
 * value caught when the row was drawn.
 */
const cevir = (kutu: typeof gonderiDebugBox) => kutu.update((acik) => !acik);

function DebugOgeleri({ gonderi, oge }: Omit<Props, 'veri'>) {
  const analizAc = useLinkGonderiAnalizSonuclari();
  const { id, ustId, ustIdFarkliMi } = gonderi;
  // The title doubles as React key, so two rows must not share one. The row for the parent needs
  // both a filled ustIdFarkliMi and an ustId; otherwise it would repeat the post's own analysis or
  // have no id to ask for.
  const ogeler = [
    { title: 'Gönderi Debug 🎚', onPress: () => cevir(gonderiDebugBox) },
    { title: 'Puan5 Debug 🎚', onPress: () => cevir(gonderiPuan5DebugBox) },
    { title: 'Analiz Sonuçları', onPress: () => analizAc({ islemId: id, gonderi }) },
    ...(doluMu(ustIdFarkliMi) && ustId
      ? [
          {
            title: 'Analiz Sonuçları [Üst]',
            // Only the id changes to the parent's; the record handed along is still this post.
            onPress: () => analizAc({ islemId: ustId, gonderi }),
          },
        ]
      : []),
  ];
  return ogeler.map((satir) => (
    <AcilirMenuItem key={satir.title} {...satir} setHiddenVisible={oge.setHiddenVisible} />
  ));
}

/** The rows of administrators, and what the service says about the post. */
export function GonderiMenuYonetim({ gonderi, veri, oge }: Props) {
  const { duzenlemeGecmisi } = useCeviri('ortak');
  const gecmisAc = useLinkGecmis();
  // The hook stands first on purpose of order: behind the build flag, `||` could skip it, and
  // React needs the same hooks on every render.
  const debugMu = useUyeAnaYetki() || derlemeBilgileri.beta;
  // The two spam rows are later tested against undefined and not with doluMu. A mark that is
  // present but not set therefore still gets its row, which then offers to add the mark.
  const { gecmis, spamKontrolIsProblemli: problem, spamKontrolIsSupheli: suphe } = veri;
  // This return must stay below the hooks above it. An unset mark alone doesn't open the group for
  // a viewer without debugMu.
  if (!debugMu && ![gecmis, problem, suphe].some(doluMu)) return null;
  return (
    <MenuGrubu>
      {doluMu(gecmis) && (
        <AcilirMenuItem
          title={duzenlemeGecmisi}
          onPress={() => gecmisAc({ turu: gonderi.turu ?? '', icerikid: gonderi.icerikid ?? '' })}
          setHiddenVisible={oge.setHiddenVisible}
        />
      )}
      {problem !== undefined && <IsSpamButonu {...oge} turu="problem" durum={problem} />}
      {suphe !== undefined && <IsSpamButonu {...oge} turu="suphe" durum={suphe} />}
      <GonderiMenuDebug gonderi={gonderi} />
      {debugMu && <DebugOgeleri gonderi={gonderi} oge={oge} />}
    </MenuGrubu>
  );
}
