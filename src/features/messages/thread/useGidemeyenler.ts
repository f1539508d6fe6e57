import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import type { SecilenMedya, useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import {
  gidemeyenleriUnut,
  useGidemeyenMedya,
  useKonusmaGeciciMesajlarEkle,
} from '../core/geciciMesajlar';
import { kacaniSor } from '../core/mesajlarSoketi';
import { mesajTaslagiAnahtari } from './mesajTaslagi';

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
 * while a text is being written.
 */
export function useGidemeyenler(
  konusmaId: Sayi,
  { selectedMedia, geriKoy, removeMedia }: ReturnType<typeof useMediaSelect>,
): Mesaj | undefined {
  const taslak = yaziTaslagi(mesajTaslagiAnahtari(useUyeId(), konusmaId));
  const yaziliyorMu = useSyncExternalStore(taslak.dinle, () => !!taslak.oku());
  // The same conversation may lie open under this screen.
  const bostaMi = useNativeIsFocused() && !yaziliyorMu;
  const gidemeyenler = useGidemeyenMedya(konusmaId);
  const ekle = useKonusmaGeciciMesajlarEkle();
  const geriAlinanlar = useRef<Mesaj[]>([]);
  const geriAl = useNonReactiveCallback((gelenler: Mesaj[]) => {
    const secilecekler = gelenler.filter(({ turu }) => turu !== 'ses');
    if (!secilecekler.length) return;
    geriKoy(secilecekler.map(secilenYap));
    geriAlinanlar.current.push(...secilecekler);
    gidemeyenleriUnut(konusmaId, secilecekler);
  });
  useGetDataDegisimler(([turu, degisim]) => {
    if (turu !== 'mesaj') return;
    const { eskiId, silindi } = degisim as Partial<Mesaj>;
    const ulasan = !silindi && geriAlinanlar.current.find(({ id }) => id === eskiId);
    if (ulasan) removeMedia(selectedMedia.findIndex(({ uri }) => uri === secilenYap(ulasan).uri));
  });
  const birak = useNonReactiveCallback(() => {
    // Neither sent again nor put away: they wait for the next visit.
    for (const { uri } of selectedMedia) {
      const mesaj = geriAlinanlar.current.findLast((biri) => secilenYap(biri).uri === uri);
      if (mesaj) ekle({ konusmaId, mesaj });
    }
  });
  useEffect(() => birak, [birak]);
  useEffect(() => {
    if (bostaMi) geriAl(gidemeyenler);
  }, [bostaMi, gidemeyenler, geriAl]);
  useEffect(() => {
    // The service may have one whose reply was lost.
    if (gidemeyenler.length) kacaniSor();
  }, [gidemeyenler]);
  return bostaMi ? gidemeyenler.find(({ turu }) => turu === 'ses') : undefined;
}
