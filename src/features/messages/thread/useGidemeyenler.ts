import { useEffect, useState, useSyncExternalStore } from 'react';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import type { SecilenMedya, useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { geciciMesajEkle, gidemeyenleriUnut, useGidemeyenMedya } from '../core/geciciMesajlar';
import { kacaniSor } from '../core/mesajlarSoketi';
import { mesajTaslagiAnahtari } from './mesajTaslagi';
import { useMedyaGonder } from './useMedyaGonder';
import { useUlasanMedya } from './useUlasanMedya';

const secilenYap = ({ resim = '', video }: Mesaj): SecilenMedya =>
  video
    ? {
        uri: video.video,
        type: 'videos',
        width: video.genislik ?? 0,
        height: video.yukseklik ?? 0,
        durationSn: video.saniye,
      }
    : { uri: resim, type: 'images', width: 0, height: 0 };

/**
 * Photos and videos that could not be sent are among the picked ones again; gives a recording to send again. Both wait
 * while a text is being written. `ulasanlariSor` comes before each is sent once more.
 */
export function useGidemeyenler(
  konusma: Konusma,
  { selectedMedia, geriKoy, removeMedia, reset }: ReturnType<typeof useMediaSelect>,
) {
  const { konusmaid: konusmaId } = konusma;
  const taslak = yaziTaslagi(mesajTaslagiAnahtari(useUyeId(), konusmaId));
  const yaziliyorMu = useSyncExternalStore(taslak.dinle, () => !!taslak.oku());
  // The same conversation may lie open under this screen.
  const bostaMi = useNativeIsFocused() && !yaziliyorMu;
  const gidemeyenler = useGidemeyenMedya(konusmaId);
  const [geriAlinanlar, setGeriAlinanlar] = useState<Mesaj[]>([]);
  /** Neither sent again nor put away yet. */
  const secilenler = selectedMedia.flatMap(
    ({ uri }) => geriAlinanlar.findLast((biri) => secilenYap(biri).uri === uri) ?? [],
  );
  const geriAl = useNonReactiveCallback((gelenler: Mesaj[]) => {
    const secilecekler = gelenler.filter(({ turu }) => turu !== 'ses');
    if (!secilecekler.length) return;
    geriKoy(secilecekler.map(secilenYap));
    setGeriAlinanlar((oncekiler) => [...oncekiler, ...secilecekler]);
    gidemeyenleriUnut(konusmaId, secilecekler);
  });
  const ulasanlariBul = useUlasanMedya(konusma, [...secilenler, ...gidemeyenler], (ulasan) => {
    if (gidemeyenler.includes(ulasan)) gidemeyenleriUnut(konusmaId, [ulasan]);
    else removeMedia(selectedMedia.findIndex(({ uri }) => uri === secilenYap(ulasan).uri));
  });
  const ulasanlariSor = async () => {
    const ulasanlar = await ulasanlariBul();
    // It tells of each once: also those that wait are offered no more.
    if (ulasanlar?.length) gidemeyenleriUnut(konusmaId, ulasanlar);
    return ulasanlar;
  };
  const birak = useNonReactiveCallback(() => {
    // They wait for the next visit.
    for (const mesaj of secilenler) geciciMesajEkle(mesaj);
  });
  useEffect(() => birak, [birak]);
  useEffect(() => {
    if (bostaMi) geriAl(gidemeyenler);
  }, [bostaMi, gidemeyenler, geriAl]);
  // The list is another one with each message that comes.
  const gidemeyenIdler = gidemeyenler.map(({ id }) => id).join();
  useEffect(() => {
    // The service may have one whose reply was lost.
    if (gidemeyenIdler) kacaniSor();
  }, [gidemeyenIdler]);

  const medyaGonder = useMedyaGonder(konusmaId);
  const acikMi = useIsMounted();
  const [soruluyor, setSoruluyor] = useState(false);
  const kalaniGonder = useNonReactiveCallback((ulasanlar: Mesaj[]) => {
    const uriler = ulasanlar.map((ulasan) => secilenYap(ulasan).uri);
    medyaGonder(selectedMedia.filter(({ uri }) => !uriler.includes(uri)));
    reset();
  });
  const secilenleriGonder = async () => {
    setSoruluyor(true);
    const ulasanlar = await ulasanlariSor();
    setSoruluyor(false);
    // Whoever has left the thread finds them there again.
    if (ulasanlar && acikMi.current) kalaniGonder(ulasanlar);
  };
  const gidemeyenSes = bostaMi ? gidemeyenler.find(({ turu }) => turu === 'ses') : undefined;
  return { gidemeyenSes, ulasanlariSor, secilenleriGonder, soruluyor };
}
