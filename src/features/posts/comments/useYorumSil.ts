/*
 * Returns a press handler that asks for confirmation and, on yes, sends the removal. Only after
 * the service accepts it are the changes published, so a refused removal leaves every view as it
 * was. The member's own data is refreshed last.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useSetGonderiDegisim, useSetGonderiYorumDegisim } from '../../../api/useSetGonderiDegisim';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { platformAlert } from '../../../device/screen/platformAlert';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { modalDelayAlert } from '../../../ui/message/modalDelayAlert';
import { cevaptakiKayitlar } from '../cevaptakiKayitlar';

/** Asks first, then removes the comment everywhere. */
export function useYorumSil({ id }: Yorum) {
  const { yorumuSil, yorumuSilEminMisiniz, hayir, evet } = useCeviri('gonderiler');
  const { bekleyiniz } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const apiGet = useApiGet();
  const yorumYayinla = useSetGonderiYorumDegisim();
  const gonderiYayinla = useSetGonderiDegisim();
  const uyeYenile = useUyeBilgileriYenile();

  // Keyed by comment, so a removal under way blocks a second one of the same comment but not of
  // others.
  const anahtar = `yorumSil ${id}`;
  const sil = async () => {
    const cevap = await apiGet(`gonderi_yorum_sil?yorumid=${id}`);
    if (cevap.hata) return;
    // The bare id is published first, then the comment and post records that the answer brings, so
    // views of related records get their new values as well.
    yorumYayinla(id);
    for (const yorum of cevaptakiKayitlar<Yorum>(cevap.yorum)) yorumYayinla(yorum);
    for (const gonderi of cevaptakiKayitlar<Gonderi>(cevap.gonderi)) gonderiYayinla(gonderi);
    uyeYenile('yorum-sil');
  };
  // The timer isn't tied to a component, so the question still opens if the one that held the
  // press has gone by then.
  return () =>
    setTimeout(
      () =>
        platformAlert(
          yorumuSil,
          yorumuSilEminMisiniz,
          [
            { text: hayir, style: 'cancel' },
            {
              text: evet,
              onPress: () => {
                // Checked when yes is pressed, not when the question opens, since a removal may
                // have started while it stood there.
                if (gidenVarMi(anahtar)) mesajHata(bekleyiniz);
                else void gidenIslem(anahtar, true, sil);
              },
            },
          ],
          { cancelable: true },
        ),
      modalDelayAlert,
    );
}
