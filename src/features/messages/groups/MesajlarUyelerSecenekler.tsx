/*
 * Draws the menu with which an administrator promotes, demotes or removes a member. A choice goes
 * to `sor`, which asks for confirmation, and from there to `yap`, which sends the request and then
 * tells the caller to refresh. While the request for this member runs, the items are disabled and
 * the button shows it.
 */
import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { Konusma } from '../../../records/konusma';
import type { Okur } from '../../../records/okur';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtNoktalarDikey } from '../../../ui/icon/ikonlar';
import { modalDelayAlert } from '../../../ui/message/modalDelayAlert';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

/** Changes who belongs to a group, and as what. */
export const uyeIslemleri = 'v2/mesajlar/gruplar/uyeIslemleri';

type Props = { konusma: Konusma; okur: Okur; isYonetici: boolean; onChange: () => void };

/** What an administrator of a group does with a member. */
export function MesajlarUyelerSecenekler({ konusma, okur, isYonetici, onChange }: Props) {
  const { mesajUyelerSecenekler: m, dahaFazla } = useCeviri('ortak');
  const istekGet = useIstekGet();
  const setAlertModal = useSetAlertModal();
  // For conversation 7 and reader 12 the key ends in ` 7 12`. The page of members looks for keys
  // that begin with the path and the conversation id, so the order of the parts matters.
  const anahtar = `${uyeIslemleri} ${konusma.konusmaid} ${okur.id}`;
  const loading = !!useGiden(anahtar);
  const yap = async (islem: string) => {
    // `loading` is as old as the last drawing, and a question may be confirmed later than it was
    // asked; this looks once more at the moment of sending.
    if (gidenVarMi(anahtar)) return;
    const veri = { grupId: konusma.grup?.id, islem, uyeId: okur.id };
    await gidenIslem(anahtar, true, () => istekGet(uyeIslemleri, veri));
    // The answer is not looked at: the caller reads the list again and shows what the service
    // holds.
    onChange();
  };
  // The question comes a moment after the press, which leaves the menu time to close before the
  // alert opens.
  const sor = (baslik: string, islem: string) =>
    setTimeout(
      () => setAlertModal({ baslik, bilgi: m.onayBilgi, onTamam: () => void yap(islem) }),
      modalDelayAlert,
    );
  // Text and operation are chosen as a pair, so the question shown always fits what is sent: an
  // administrator gets 'yoneticiCikar', another member 'yoneticiYap'.
  const [yoneticiYazisi, yoneticiIslemi] = isYonetici
    ? [m.yoneticiliktenCikar, 'yoneticiCikar']
    : [m.yoneticiYap, 'yoneticiYap'];
  return (
    <AcilirMenu
      accessTitle={dahaFazla}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <AcilirMenuItem
            title={yoneticiYazisi}
            disabled={loading}
            setHiddenVisible={setHiddenVisible}
            onPress={() => void sor(yoneticiYazisi, yoneticiIslemi)}
          />
          <AcilirMenuItem
            kirmizi
            title={m.gruptanCikar}
            disabled={loading}
            setHiddenVisible={setHiddenVisible}
            onPress={() => void sor(m.gruptanCikar, 'cikar')}
          />
        </AcilirMenuView>
      )}
    >
      <ButonIkon
        noPress
        variant="beyaz"
        Ikon={IkonMtNoktalarDikey}
        ikonFontSize={20}
        loading={loading}
      />
    </AcilirMenu>
  );
}
