/*
 * Deletes a post after a confirmation, with a request that depends on its kind. A row calls sor,
 * which opens the question, and the confirmation runs sil: it hides the post by publishing its id,
 * sends the request, then publishes what the reply brings or shows the post again on an error. The
 * key made from the post's id marks a deletion under way, for siliniyor as well as for the checks
 * that stop a second one.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { useMesaj } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { cevaptakiGonderi } from '../cevaptakiGonderi';
import { gonderiTuruBul } from './gonderiTuruBul';
import type { MenuDegisti } from './menuKaydi';

/** The request that deletes a post, by its kind. */
function silmeIstegi(gonderi: Gonderi): [url: string, data: object] | undefined {
  const { id, icerikid, icerikidalt, alt } = gonderi;
  // A kind without a case gives undefined, and sil then shows an error and sends nothing. That
  // includes a comment on something other than a book, for which gonderiTuruBul gives no kind.
  switch (gonderiTuruBul(gonderi)) {
    case 'inceleme':
      return ['kitapIncelemeSil', { id: icerikidalt }];
    case 'sozler':
      return ['alintiKaldir', { id }];
    case 'videolar':
      return ['v2/videolar/sil', { id: icerikid }];
    case 'duvar':
    case 'gonderi_alintilamalar':
      return ['iletiKaldir', { id }];
    case 'okuma_hedefleri':
      return ['okumaHedefiSil', { sene: alt?.okuma_hedefleri?.sene }];
  }
}

/** Deletes a post for good, after asking. It is gone at once, and back when the service refuses. */
export function useGonderiSil(gonderi: Gonderi, onChange: MenuDegisti) {
  const { id } = gonderi;
  const m = useCeviri('ortak');
  const { mesajBilgi, mesajHata } = useMesaj();
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const degisimYayinla = useSetDataDegisim();
  const uyeYenile = useUyeBilgileriYenile();
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  const anahtar = `gonderiSil ${id}`;
  const siliniyor = !!useGiden(anahtar);

  const sil = async () => {
    const istek = silmeIstegi(gonderi);
    if (!istek) return mesajBilgi(m.teknikHata);
    // Checked again although sor has checked: another deletion of the same post may have begun
    // while the question stood open.
    if (gidenVarMi(anahtar)) return mesajHata(m.bekleyiniz);
    if (!id) return;
    // A review leaves only with the record of the reply.
    const hemenMi = gonderiTuruBul(gonderi) !== 'inceleme';
    await gidenIslem(anahtar, true, async () => {
      if (hemenMi) degisimYayinla('gonderi', id);
      const { hata, gonderi: gelen } = await apiGet(...istek);
      if (hata) {
        // A review was not hidden beforehand, so there is nothing to bring back for it.
        if (hemenMi) degistir({ gizleRender: false });
        return;
      }
      // The post itself, another one in its place, or the bare id of what has gone.
      const degisim = cevaptakiGonderi(gelen, id) ?? gelen;
      // The reply may give the id as text: '5' for post 5 is published as the post's own id 5,
      // while a record or another id goes out as it came.
      if (degisim) degisimYayinla('gonderi', String(degisim) === String(id) ? id : degisim);
      if (hemenMi) onChange();
      uyeYenile('gonderiSil');
    });
  };

  const sor = (baslik: string) => {
    if (gidenVarMi(anahtar)) mesajBilgi(m.bekleyiniz);
    else setAlertModal({ baslik, bilgi: m.gonderiSilOnay, onTamam: () => void sil() });
  };
  return { siliniyor, sor };
}
