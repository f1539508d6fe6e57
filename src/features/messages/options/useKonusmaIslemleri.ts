/*
 * Archives, mutes and removes a conversation. Each action announces the new state through
 * `degisti`, makes its request and announces the former state if an error comes back. The requests
 * run through `gidenIslem` under a name that contains the conversation's id, which also lets a
 * second archiving be noticed. Outside the list, archiving and removing also leave the screen.
 */
import { useRef, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { siraYap } from '../../../base/siraYap';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useLinkGeriGit } from '../../../links/useLinkGeriGit';
import type { Konusma } from '../../../records/konusma';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { modalDelayAlert } from '../../../ui/message/modalDelayAlert';
import { kacaniSor } from '../core/mesajlarSoketi';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';

export type SessizSuresi = '8saat' | '24saat' | 'herZaman';

/**
 * Shared by the whole module, because the list and the conversation's page can each hold an
 * instance of the hook for the same conversation.
 */
const sesSirasi = siraYap();

/** What a member does with a whole conversation. It shows at once, and goes back when refused. */
export function useKonusmaIslemleri(konusma: Konusma, fromListe: boolean) {
  const m = useCeviri('ortak');
  const apiGet = useApiGet();
  const istekGet = useIstekGet();
  const degisti = useSetKonusmaDegisim();
  const setAlertModal = useSetAlertModal();
  const geriGit = useLinkGeriGit();
  const ekranOnde = useEkranOnde();
  const acikMi = useIsMounted();
  // The ref stops a second press at once; the state changes only with the next render and serves
  // to disable the rows.
  const sessizMesgul = useRef(false);
  const [sessizeAliniyor, setSessizeAliniyor] = useState(false);
  const { konusmaid, arsiv, isSessiz } = konusma;
  const yol = (ad: string) => `${ad}?konusmaid=${encodeURIComponent(konusmaid)}`;
  const bilgidenCik = () => {
    // If another screen has come to the front meanwhile, going back would close the wrong one.
    if (!fromListe && ekranOnde()) geriGit();
  };

  /** Lists that are read meanwhile show what it has changed. */
  const gonder = <T>(ad: string, islem: () => Promise<T>) =>
    gidenIslem(`${ad} ${konusmaid}`, true, islem);
  /** The request only flips: another phone, or one whose answer was lost, may have done so already. */
  const arsiviCevir = async (yeni: string) => {
    const veri = { id: konusmaid };
    const cevap = await istekGet<{ konusma?: Konusma }>('v2/mesajlar/bilgiler', veri);
    // With '1' wanted and 1 already stored, both read "1" and no flip is made. An unanswered read
    // ends here too, since a blind flip could undo the very change that is wanted.
    const oldu = `${cevap._sonuc?.konusma?.arsiv}` === yeni;
    return oldu || cevap.cevapsiz ? cevap : apiGet(yol('mesajArsivle'));
  };
  const arsivle = useNonReactiveCallback(async () => {
    // Two flips would cancel each other out, so a press is dropped while one is under way.
    if (gidenVarMi(`mesajArsivle ${konusmaid}`)) return;
    await gonder('mesajArsivle', async () => {
      const yeni = nu(arsiv) ? '0' : '1';
      degisti({ konusmaid, arsiv: yeni });
      const { hata } = await arsiviCevir(yeni);
      // Also told when it went well: a folder that was read meanwhile came without the conversation.
      degisti({ konusmaid, arsiv: hata ? arsiv : yeni });
      // Only putting it into the archive leaves the screen; taking it out does not.
      if (!hata && yeni === '1') bilgidenCik();
    });
  });
  const sesAyarla = async (sure: SessizSuresi | 'kaldir') => {
    const veri = { konusmaId: konusmaid, sure };
    return gonder(`mesajSessizeAl ${sure}`, async () => {
      // Shown before the request gets its turn in the queue, so the row changes even while an
      // earlier one is running.
      degisti({ konusmaid, isSessiz: sure !== 'kaldir' });
      // The last press counts.
      const { hata } = await sesSirasi(`${konusmaid}`, () =>
        istekGet('v2/mesajlar/mesajSessizeAl', veri),
      );
      // `isSessiz` still holds the value from the press. The result returned below tells
      // `sessizeAl` whether the options may close.
      if (hata) degisti({ konusmaid, isSessiz });
      return !hata;
    });
  };
  const sesiAc = useNonReactiveCallback(() => sesAyarla('kaldir'));
  const sessizeAl = useNonReactiveCallback(async (sure: SessizSuresi, oldu?: () => void) => {
    if (sessizMesgul.current) return;
    sessizMesgul.current = true;
    setSessizeAliniyor(true);
    if ((await sesAyarla(sure)) && acikMi.current) oldu?.();
    sessizMesgul.current = false;
    setSessizeAliniyor(false);
  });
  const kaldir = useNonReactiveCallback(() => {
    const grupMu = !!nu(konusma.isGrup);
    // Nothing is removed by the press itself: after the delay an alert asks, and the work starts
    // when it is confirmed.
    setTimeout(
      () =>
        setAlertModal({
          baslik: grupMu ? m.gruptanCik : m.konusmayiKaldir,
          bilgi: grupMu ? m.gruptanCikEminMisiniz : m.konusmatiKaldirEminMisiniz,
          tamamYazisi: m.evet,
          vazgecYazisi: m.hayir,
          onTamam: async () => {
            // Unlike archiving, this goes back before the answer is there. A refusal makes the
            // conversation visible again with '0', but does not return to its screen.
            const { hata } = await gonder('mesajSil', async () => {
              degisti({ konusmaid, silinme: '1' });
              bilgidenCik();
              const cevap = await apiGet(yol('mesajSil'));
              if (cevap.hata) degisti({ konusmaid, silinme: '0' });
              return cevap;
            });
            // It may be gone all the same.
            if (hata) kacaniSor();
          },
        }),
      modalDelayAlert,
    );
  });
  return { arsivle, sesiAc, sessizeAl, sessizeAliniyor, kaldir };
}
