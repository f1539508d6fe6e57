import { useEffect } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { geciciMesajiGuncelle, gonderilenMesajlar, yoldakiMesajlar } from '../core/geciciMesajlar';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { SAAT_PAYI } from './yoldakiYazilar';

type Ulasan = { gecici: Mesaj; mesaj: Mesaj };
/** Milliseconds without a change. */
const DURULMA = 100;
const turler = ['resim', 'video', 'ses'];

/** What came later, or is of another length, was sent from another phone of the member. */
function olabilirMi({ tarihsaatTime = 0, cevapsizdenBeri = 0, ...giden }: Mesaj, gelen: Mesaj) {
  const zaman = gelen.tarihsaatTime ?? 0;
  const sureFarki = Math.abs(Number(giden.sesSaniye ?? 0) - Number(gelen.sesSaniye ?? 0));
  return (
    zaman >= tarihsaatTime - SAAT_PAYI && zaman <= cevapsizdenBeri + SAAT_PAYI && sureFarki < 1
  );
}

/**
 * Which stored messages the uploads without an answer have become. They carry little to know them by: unless all of a
 * kind have arrived, none counts as arrived.
 */
export function ulasanMedyayiBul(
  cevapsizlar: Mesaj[],
  yoldakiler: Mesaj[],
  sahipsizler: Mesaj[],
): Ulasan[] {
  return turler.flatMap((tur) => {
    const buTurden = ({ turu }: Mesaj) => turu === tur;
    const gidenler = cevapsizlar.filter(buTurden);
    const gelenler = sahipsizler
      .filter(buTurden)
      .filter((gelen) => gidenler.some((giden) => olabilirMi(giden, gelen)));
    if (gelenler.length < gidenler.length + yoldakiler.filter(buTurden).length) return [];
    return gidenler.flatMap((gecici, sira) => {
      const mesaj = gelenler.at(-1 - sira);
      return mesaj ? [{ gecici, mesaj }] : [];
    });
  });
}

/**
 * What was thought lost and yet stands in the thread counts as sent, and the others hear of it. Gives what asks the
 * service which have arrived, before they are sent again; without an answer nobody can tell.
 */
export function useUlasanMedya({ konusmaid, sonMesajlar }: Konusma, gidemeyenler: Mesaj[]) {
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const apiGet = useApiGetObj();
  const bul = (satirlar: Mesaj[]) => {
    const gonderilenler = gonderilenMesajlar(konusmaid);
    const cevapsizlar = gonderilenler.filter((m) => m.isGonderiliyor && m.cevapsizdenBeri);
    const yerlesenler = new Set(gonderilenler.map(({ id }) => `${id}`));
    const sahipsizler = satirlar.filter(
      ({ id, uye }) => `${uye?.id}` === `${uyeId}` && !yerlesenler.has(`${id}`),
    );
    const ulasanlar = ulasanMedyayiBul(cevapsizlar, yoldakiMesajlar(konusmaid), sahipsizler);
    for (const { gecici, mesaj } of ulasanlar) {
      geciciMesajiGuncelle({ ...mesaj, eskiId: gecici.id, isGonderiliyor: false });
      soket.current.sendMessageSocket(mesaj);
    }
    return ulasanlar.map(({ gecici }) => gecici);
  };
  // Any change may bring what was missing. A message that is just being confirmed is for a moment nobody's.
  useEffect(() => {
    if (!gidemeyenler.length) return;
    const zamanlayici = setTimeout(() => bul(doluOgeler(sonMesajlar) as Mesaj[]), DURULMA);
    return () => clearTimeout(zamanlayici);
  });
  return useNonReactiveCallback(async () => {
    if (!gidemeyenler.some(({ cevapsizdenBeri }) => cevapsizdenBeri)) return [];
    const data = { id: konusmaid, sayfa: 1, kume: -1, z: 0 };
    const { gonderiler } = await apiGet<ListeCevabi>({ url: 'mesajlarOku', data });
    return gonderiler ? bul(doluOgeler(gonderiler as Mesaj[])) : undefined;
  });
}
