/*
 * The failed uploads of a conversation are laid in front of the newly picked media as one list,
 * and that list is sent in one go. While the draft holds text, only the picked media are offered,
 * though the failed ones are still watched for a late arrival. Sending first asks which uploads
 * have arrived after all, then forgets the failed rows and hands the rest to `useMedyaGonder`, so
 * each gets a new temporary message.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { SecilenMedya, useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { gidemeyenleriUnut, useGidemeyenMedya } from '../core/geciciMesajlar';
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
 * Photos and videos that could not be sent stand before the picked ones; gives a recording to send again. Both wait
 * while a text is being written. `ulasanlariSor` comes before each is sent once more.
 */
export function useGidemeyenler(
  konusma: Konusma,
  { selectedMedia, removeMedia, reset }: ReturnType<typeof useMediaSelect>,
) {
  const { konusmaid: konusmaId } = konusma;
  const taslak = yaziTaslagi(mesajTaslagiAnahtari(useUyeId(), konusmaId));
  const yaziliyorMu = useSyncExternalStore(taslak.dinle, () => !!taslak.oku());
  const gidemeyenler = useGidemeyenMedya(konusmaId);
  const ulasanlariSor = useUlasanMedya(konusma, gidemeyenler);
  // Joined to one string, the ids compare by value, so the effect runs again when the ids change
  // and not whenever the array is a new one.
  const gidemeyenIdler = gidemeyenler.map(({ id }) => id).join();
  useEffect(() => {
    // The service may have one whose reply was lost.
    if (gidemeyenIdler) kacaniSor();
  }, [gidemeyenIdler]);

  const sunulanlar = yaziliyorMu ? [] : gidemeyenler;
  const gidemeyenSes = sunulanlar.find(({ turu }) => turu === 'ses');
  const gorseller = sunulanlar.filter(({ turu }) => turu !== 'ses');
  // `sira` counts through `secilenler`, where the failed ones stand first. With two of them, 1
  // forgets the second failed one, and 3 removes picked item 1.
  const kaldir = (sira: number) => {
    const gidemeyen = gorseller[sira];
    if (gidemeyen) gidemeyenleriUnut(konusmaId, [gidemeyen]);
    else removeMedia(sira - gorseller.length);
  };

  const medyaGonder = useMedyaGonder(konusmaId);
  const acikMi = useIsMounted();
  const [soruluyor, setSoruluyor] = useState(false);
  const kalaniGonder = useNonReactiveCallback((ulasanlar: Mesaj[]) => {
    // Whatever turned out to have arrived is left out here, or the others would get it twice.
    const kalanlar = gorseller.filter((biri) => !ulasanlar.includes(biri));
    gidemeyenleriUnut(konusmaId, kalanlar);
    medyaGonder([...kalanlar.map(secilenYap), ...selectedMedia]);
    reset();
  });
  const gonder = async () => {
    setSoruluyor(true);
    const ulasanlar = await ulasanlariSor();
    // `undefined` means that the service gave no answer: nothing is sent and the failed ones stay.
    // An empty array means that none is known to have arrived, so all of them go.
    setSoruluyor(false);
    // Whoever has left the thread finds them there again.
    if (ulasanlar && acikMi.current) kalaniGonder(ulasanlar);
  };
  const secilenler = [...gorseller.map(secilenYap), ...selectedMedia];
  return { gidemeyenSes, ulasanlariSor, secilenler, kaldir, gonder, soruluyor };
}
