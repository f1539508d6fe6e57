/*
 * Holds the state and the requests behind the reader report screen. Without a sikayetId the text
 * comes from a draft, and gonder sends it through yolla. With one, yukle fetches the record on
 * mount, and silmeyiSor leads to sil, which withdraws it. The record in kayit decides which of the
 * two applies, and a successful send moves it from the first to the second.
 */
import { useEffect, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { klavyeKapat } from '../../../device/input/klavyeKapat';
import { platformAlert } from '../../../device/screen/platformAlert';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeId } from '../../../state/useUyeBilgileri';

export type OkurSikayeti = {
  sikayetId?: Sayi;
  okurId?: Sayi;
  nedenId?: Sayi;
  nedenBaslik?: string;
  aciklama?: string;
  /** 0 while nobody has decided. */
  durum?: Sayi;
  sonuc?: string;
};

/** A report of a reader: a new one is written and sent, one that was made is read and withdrawn. */
export function useOkurSikayeti(ilk: OkurSikayeti) {
  const { apiGet, apiPost } = useApiFull();
  const { lutfenBekleyiniz, geriAl } = useCeviri('ortak');
  const { evet, hayir } = useCeviri('gonderiler');
  const ek = useEkMetin();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const [kayit, setKayit] = useState(ilk);
  // One key names both the draft and the running send. It holds the reader and the member, so
  // reader 4 reported by member 9 gives "okurSikayeti-4-9", and another member on the same device
  // gets a different draft.
  const anahtar = `okurSikayeti-${ilk.okurId}-${useUyeId()}`;
  const [yazilan, taslak] = useYaziTaslagi(anahtar, ilk.aciklama);
  const loading = !!useGiden(anahtar);
  // A new report has nothing to fetch and is ready at once.
  const [loaded, setLoaded] = useState(!ilk.sikayetId);
  const [silmeLoading, setSilmeLoading] = useState(false);

  const yukle = useNonReactiveCallback(async () => {
    klavyeKapat('OkurSikayetEt', 'acilis');
    if (!ilk.sikayetId) return;
    const cevap = await apiGet<ApiCevabi & OkurSikayeti>('okurBildirCek', { id: ilk.sikayetId });
    // loaded stays false on a failure, so the screen closes without having shown a half-filled
    // record.
    if (cevap.hata) return ekraniBitir({ kapanan: 1 });
    const { aciklama, durum, sonuc, nedenBaslik } = cevap;
    // Only the fields named here are taken from the answer; the ids stay as navigation gave them.
    setKayit((eski) => ({ ...eski, aciklama, durum, sonuc, nedenBaslik }));
    setLoaded(true);
  });
  useEffect(() => void yukle(), [yukle]);

  const yolla = useNonReactiveCallback(async () => {
    const { nedenId, okurId } = kayit;
    const cevap = await apiPost<ApiCevabi & { id?: Sayi }>('okurBildir', {
      // A new report has no id yet: the service knows it by this word.
      id: 'undefined',
      aciklama: yazilan,
      nedenId,
      icerikId: okurId,
    });
    // On a failure the draft and the record stay untouched, so the member can send the same text
    // again.
    if (cevap.hata) return;
    taslak.gonderildi(yazilan);
    // The new id makes gonder ignore further presses, and aciklama is read from the record from
    // now on, which is why the sent text is stored with it.
    setKayit((eski) => ({ ...eski, aciklama: yazilan, sikayetId: cevap.id }));
    // Closes the list of reasons along with this screen.
    ekraniBitir({ kapanan: 2 });
  });
  const gonder = () => {
    // Asks for the running send at the moment of the press, since loading is only as fresh as the
    // last drawing. An empty text is refused next, and a report that already has an id is passed
    // over silently.
    if (gidenVarMi(anahtar)) mesajHata(`${lutfenBekleyiniz}.`);
    else if (!yazilan) mesajHata(ek('aciklamaYazmadiniz'));
    else if (!kayit.sikayetId) void gidenIslem(anahtar, true, yolla);
  };

  const sil = useNonReactiveCallback(async () => {
    // A dialog opened earlier may be confirmed again while a withdrawal runs; the second request
    // is dropped.
    if (silmeLoading) return;
    setSilmeLoading(true);
    const cevap = await apiGet('okurBildirSil', { id: kayit.sikayetId });
    // After a success silmeLoading stays true, which keeps the button disabled while the screen
    // closes. Only a failure frees it for another attempt.
    if (!cevap.hata) return ekraniBitir({ kapanan: 1 });
    setSilmeLoading(false);
  });
  const silmeyiSor = () =>
    platformAlert(
      geriAl,
      ek('okurBildirmektenVazgecSorusu'),
      [
        { text: hayir, style: 'cancel' },
        { text: evet, onPress: () => void sil() },
      ],
      { cancelable: true },
    );
  const aciklama = kayit.sikayetId ? kayit.aciklama : yazilan;
  return { kayit, aciklama, loading, loaded, silmeLoading, yaz: taslak.yaz, gonder, silmeyiSor };
}
