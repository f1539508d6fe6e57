import { type ReactNode, useEffect } from 'react';
import { arayaGirenler } from '../../api/arayaGirenler';
import { useApiPostObj } from '../../api/useApiPost';
import { useIstekGet } from '../../api/useIstekGet';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { mesajSoketiVer } from '../../media/queue/mesajSoketi';
import type { Sayi } from '../../records/degerler';
import type { Konusma, Mesaj } from '../../records/konusma';
import { appStateBox } from '../../state/appStateBox';
import { oturumBitmeden } from '../../state/sessionManager';
import { useUyeId } from '../../state/useUyeBilgileri';
import { useGetKonusmaGeciciMesajlarGuncelle } from './core/geciciMesajlar';
import {
  araclariVer,
  kuyruklariBosalt,
  okunanlariBildir,
  useMesajlarSocket,
} from './core/mesajlarSoketi';
import { soketiUyanikTut } from './core/soketIstemcisi';
import { useSetKonusmaDegisim, useSetMesajDegisim } from './core/useMesajDegisim';

const sessiz = { abortOnceki: false, noHataMesaji: true, noBilgiMesaji: true };

/**
 * Wakes the connection, and sends what waits before the app or the sign-in goes. It stands outside the view, which
 * every modal screen has too: the first to close would take the functions of all with it.
 */
function uyanikKal() {
  const bosalt = () => void kuyruklariBosalt();
  const birak = [
    soketiUyanikTut(),
    appStateBox.subscribe((onde) => onde || bosalt()),
    oturumBitmeden(bosalt),
  ];
  return () => {
    for (const islem of birak) islem();
  };
}

/** Gives the message connection what it needs of the app. */
export function MesajlarSocketProvider({ children }: { children: ReactNode }) {
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const apiPost = useApiPostObj();
  const istekGet = useIstekGet();
  const mesajDegisti = useSetMesajDegisim();
  const konusmaDegisti = useSetKonusmaDegisim();

  const gonder = useNonReactiveCallback(async (url: string, data: object) => {
    const { hata } = await apiPost({ url, data, noMesaj: true, noGirisPopup: true });
    return !hata;
  });
  const yenidenCek = useNonReactiveCallback(async (konusmaId: Sayi, mesajId: Sayi) => {
    // Else the conversation comes back as one with unread messages.
    await okunanlariBildir();
    const guncelle = arayaGirenler();
    const cevap = await istekGet<{ konusma?: Konusma; mesaj?: Mesaj }>(
      'v2/mesajlar/getItems',
      { mesajId, konusmaId },
      sessiz,
    );
    // A message that has come meanwhile stays the last one, and unread.
    const { _sonuc } = guncelle(cevap);
    if (_sonuc?.konusma) konusmaDegisti(_sonuc.konusma);
    if (_sonuc?.mesaj) mesajDegisti(_sonuc.mesaj);
  });
  useEffect(
    () => araclariVer({ uyeId, mesajDegisti, konusmaDegisti, gonder, yenidenCek }),
    [uyeId, mesajDegisti, konusmaDegisti, gonder, yenidenCek],
  );
  useGetKonusmaGeciciMesajlarGuncelle();
  useEffect(uyanikKal, []);
  useEffect(
    () => mesajSoketiVer((mesaj) => soket.current.sendMessageSocket(mesaj as Mesaj)),
    [soket],
  );
  return children;
}
