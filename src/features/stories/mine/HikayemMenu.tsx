/*
 * Builds the menu of a writer's story and carries out its delete. HikayemMenu shows the outer
 * button with its spinner, and HikayemMenuIci gathers the actions from their hooks and draws the
 * rows. A running delete is known by a key made from the story's id, not by state in this
 * component, so HikayemBolumButon and HikayemProfil can see it as well. After a change yenile is
 * called; after a delete the id is published and onSilindi is called.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLink } from '../../../links/useLink';
import { useLinkHikaye } from '../../../links/useLinkHikaye';
import type { HikayemItem } from '../../../records/hikaye';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import type { ButonSize } from '../../../ui/button/butonBicimleri';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { type MenuRef, NoktaliMenu } from './NoktaliMenu';
import { useHikayeFinalAyarla } from './useHikayeFinalAyarla';
import { useHikayeResimYonet } from './useHikayeResimYonet';
import { silmeAnahtari, useHikayeSiliniyor } from './useHikayeSiliniyor';
import { useHikayeYayinla } from './useHikayeYayinla';

export type HikayemIslemProps = {
  item: Partial<HikayemItem>;
  /** Something has changed: the caller shows the story anew. */
  yenile?: () => void;
  /**
   * Called only after the service has confirmed the delete; a delete without bilgi calls yenile in
   * its place.
   */
  onSilindi?: () => void;
};

/**
 * Returns the handler that asks the question. Nothing is sent until the member confirms.
 */
function useHikayeSil({ item, yenile, onSilindi }: HikayemIslemProps) {
  const { id } = item;
  const apiGet = useApiV2Get();
  const degisimYayinla = useSetDataDegisim();
  const setAlertModal = useSetAlertModal();
  const { evet } = useCeviri('ortak');
  const ek = useEkMetin();

  const sil = async () => {
    const { bilgi } = await apiGet({ url: 'hikayeler/sil', data: { id } });
    // It may have gone without an answer.
    if (!bilgi) return yenile?.();
    // The bare id is published here, where a load in HikayemProfil publishes a whole record. That
    // page compares the published value with its own id and closes on a match, so it needs no
    // onSilindi.
    degisimYayinla('benimHikayem', id);
    onSilindi?.();
  };
  return () =>
    setAlertModal({
      baslik: ek('hikayeyiSil'),
      bilgi: ek('hikayeSilOnayi'),
      tamamYazisi: evet,
      // gidenIslem gets the key of this story together with the work. The key has to come from
      // silmeAnahtari, which belongs with useHikayeSiliniyor, or the views that ask whether the
      // story is being deleted would look under another one.
      onTamam: () => void gidenIslem(silmeAnahtari(id), true, sil),
    });
}

function HikayemMenuIci({ menuRef, ...p }: HikayemIslemProps & { menuRef: MenuRef }) {
  const { item, yenile } = p;
  const { hikayeForm, hikayelerimSayfa } = useCeviri('bolumler');
  const ek = useEkMetin();
  const duzenle = useLink('hikayeler/ekle', { id: item.id });
  const onizle = useLinkHikaye()({ item });
  const yayin = useHikayeYayinla({ item, onHikayeDegisti: yenile });
  const final = useHikayeFinalAyarla({ item, onHikayeDegisti: yenile });
  const silSor = useHikayeSil(p);
  const resimSatirlari = useHikayeResimYonet({ item, onDegisti: yenile });
  const siliniyor = useHikayeSiliniyor(item.id);
  // A delete, a publication and a change of the final state exclude one another: while one of them
  // runs, the rows that could start another are disabled.
  const disabled = siliniyor || yayin.loading || final.loading;
  return (
    <AcilirMenu
      islemRef={menuRef}
      icerik={({ setHiddenVisible }) => {
        // These properties are spread first in each row. The preview row sets disabled to false
        // after them, so a writer can still look at the story while a request runs. The rows for
        // the picture appear only if the caller gave yenile, so the list rows of kartlar.tsx do
        // not have them.
        const satir = { disabled, setHiddenVisible };
        return (
          <AcilirMenuScroll>
            <AcilirMenuItem {...satir} title={hikayeForm.hikayeDuzenle} onPress={duzenle} />
            {!nu(item.isTaslak) && (
              <AcilirMenuItem {...satir} title={yayin.title} onPress={yayin.onPress} />
            )}
            {!!nu(item.sayiToplamBolum) && (
              <AcilirMenuItem {...satir} title={final.title} onPress={final.onPress} />
            )}
            <AcilirMenuItem {...satir} title={ek('hikayeyiSil')} onPress={silSor} />
            <AcilirMenuItem
              {...satir}
              disabled={false}
              title={hikayelerimSayfa.onizleme}
              onPress={onizle}
            />
            {yenile && resimSatirlari(setHiddenVisible)}
          </AcilirMenuScroll>
        );
      }}
    />
  );
}

/** What a writer can do with a story. */
export function HikayemMenu({ size, ...p }: HikayemIslemProps & { size?: ButonSize }) {
  // Read here as well as in HikayemMenuIci: here it turns the spinner on, there it disables the
  // rows.
  const siliniyor = useHikayeSiliniyor(p.item.id);
  return (
    <NoktaliMenu id={p.item.id} size={size} loading={siliniyor}>
      {(menuRef) => <HikayemMenuIci {...p} menuRef={menuRef} />}
    </NoktaliMenu>
  );
}
