/*
 * Gives a chapter its menu: edit, change its publication, delete and preview. HikayemBolumMenu
 * owns the delete request and passes it to BolumMenuIci, which it draws in a function that
 * NoktaliMenu calls with a menuRef. Deleting and publishing report back through the same
 * onHikayeDegisti.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import { useLinkHikayeBolumEkle } from '../../../links/useLinkHikayeBolumEkle';
import type { HikayeBolumOzet } from '../../../records/hikaye';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import type { ButonSize } from '../../../ui/button/butonBicimleri';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { type MenuRef, NoktaliMenu } from './NoktaliMenu';
import { useHikayeBolumYayinla } from './useHikayeBolumYayinla';
import { type HikayeDegisti, useHikayemIstegi } from './useHikayemIstegi';

type Props = { item: HikayeBolumOzet; onHikayeDegisti?: HikayeDegisti; size?: ButonSize };
/**
 * Taken from the hook's return type, so the prop follows the hook when that changes.
 */
type Silme = ReturnType<typeof useHikayemIstegi>;

function BolumMenuIci({
  item,
  onHikayeDegisti,
  silme,
  menuRef,
}: Props & { silme: Silme; menuRef: MenuRef }) {
  const { id, hikayeId } = item;
  const m = useCeviri('ortak').hikayeBolumMenu;
  const setAlertModal = useSetAlertModal();
  const duzenle = useLinkHikayeBolumEkle()({ id, hikayeId });
  const onizle = useLinkHikayeBolum()({ item });
  // Only the value 1 counts as published here; with 0 the hook is told that the chapter is not out
  // yet.
  const yayin = useHikayeBolumYayinla({ id, isYayinda: nu(item.isYayin) === 1, onHikayeDegisti });
  // Either request blocks all four rows, so that a chapter cannot be published from this menu
  // while it is being deleted, or the other way round.
  const disabled = silme.loading || yayin.loading;
  // The row itself only asks. silme.gonder runs from onTamam, so turning the question down sends
  // nothing.
  const silSor = () =>
    setAlertModal({
      baslik: m.sil,
      bilgi: m.eminMisiniz,
      tamamYazisi: m.evet,
      vazgecYazisi: m.vazgec,
      onTamam: () => void silme.gonder(),
    });
  return (
    <AcilirMenu
      islemRef={menuRef}
      icerik={({ setHiddenVisible }) => {
        const satir = { disabled, setHiddenVisible };
        return (
          <AcilirMenuScroll>
            <AcilirMenuItem {...satir} title={m.duzenle} onPress={duzenle} />
            <AcilirMenuItem {...satir} title={yayin.title} onPress={yayin.onPress} />
            <AcilirMenuItem {...satir} title={m.sil} onPress={silSor} />
            <AcilirMenuItem {...satir} title={m.onizle} onPress={onizle} />
          </AcilirMenuScroll>
        );
      }}
    />
  );
}

/** What a writer can do with a chapter. */
export function HikayemBolumMenu({ size, ...p }: Props) {
  // The request lives here and not in BolumMenuIci because NoktaliMenu, which stands outside that
  // part, needs its loading flag too.
  const silme = useHikayemIstegi('hikayeler/bolumler/sil', p.item.id, p.onHikayeDegisti);
  return (
    <NoktaliMenu id={p.item.id} size={size} loading={silme.loading}>
      {(menuRef) => <BolumMenuIci {...p} silme={silme} menuRef={menuRef} />}
    </NoktaliMenu>
  );
}
