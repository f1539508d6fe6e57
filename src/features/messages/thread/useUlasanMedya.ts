import { useEffect, useRef } from 'react';
import type { ListeSatiri } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { useGidemeyenMedya } from '../core/geciciMesajlar';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { useSetMesajDegisim } from '../core/useMesajDegisim';
import { SAAT_PAYI } from './yoldakiYazilar';

type Ulasan = { gecici: Mesaj; mesaj: Mesaj };
const turler = ['resim', 'video', 'ses'];

/**
 * Finds the photos, videos and recordings in the newest page whose uploads got no answer. They carry nothing to know them
 * by: unless all of a kind have arrived, none counts as arrived.
 */
export function ulasanMedyayiBul(
  cevapsizlar: Mesaj[],
  uyeId: unknown,
  eski: ListeSatiri[],
  gelen: ListeSatiri[],
): Ulasan[] {
  const bilinenler = new Set(eski.map(({ id }) => `${id}`));
  const yoldakiler = (eski as unknown as Mesaj[]).filter((satir) => satir.isGonderiliyor);
  const yeniler = (gelen as unknown as Mesaj[]).filter(
    ({ id, uye }) => `${uye?.id}` === `${uyeId}` && !bilinenler.has(`${id}`),
  );
  return turler.flatMap((tur) => {
    const buTurden = ({ turu }: Mesaj) => turu === tur;
    const gidenler = cevapsizlar.filter(buTurden);
    const enErken = Math.min(...gidenler.map(({ tarihsaatTime = 0 }) => tarihsaatTime)) - SAAT_PAYI;
    const gelenler = yeniler.filter(
      (mesaj) => buTurden(mesaj) && (mesaj.tarihsaatTime ?? 0) >= enErken,
    );
    if (gelenler.length < gidenler.length + yoldakiler.filter(buTurden).length) return [];
    return gidenler.flatMap((gecici, sira) => {
      const mesaj = gelenler.at(-1 - sira);
      return mesaj ? [{ gecici, mesaj }] : [];
    });
  });
}

/** Puts what was thought lost in the place of what waits to be sent again, and tells the others of it. */
export function useUlasanMedya(konusmaId: Sayi) {
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const mesajDegisti = useSetMesajDegisim();
  const gidemeyenler = useGidemeyenMedya(konusmaId);
  const cevapsizlar = useRef<Mesaj[]>([]);
  const ulasanlar = useRef<Ulasan[]>([]);
  useEffect(() => {
    cevapsizlar.current.push(...gidemeyenler.filter(({ cevapsizMi }) => cevapsizMi));
  }, [gidemeyenler]);
  return {
    ara(eski: ListeSatiri[], gelen: ListeSatiri[]) {
      ulasanlar.current = ulasanMedyayiBul(cevapsizlar.current, uyeId, eski, gelen);
      cevapsizlar.current = [];
    },
    bildir() {
      for (const { gecici, mesaj } of ulasanlar.current.splice(0)) {
        mesajDegisti({ ...mesaj, eskiId: `${gecici.id}`, isGonderiliyor: false });
        soket.current.sendMessageSocket(mesaj);
      }
    },
  };
}
