import { useEffect, useState } from 'react';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { useGonderilenMesajlar } from '../core/geciciMesajlar';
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

/** Tells, one by one, of what was thought lost and yet stands in the thread, and has the others hear of it too. */
export function useUlasanMedya(
  { konusmaid, sonMesajlar = [] }: Konusma,
  gidemeyenler: Mesaj[],
  ulasti: (gecici: Mesaj) => void,
) {
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const gonderilenler = useGonderilenMesajlar(konusmaid);
  const [bilinenler] = useState(() => new Set<string>());
  const ara = () => {
    const cevapsizlar = gidemeyenler.filter(({ cevapsizdenBeri }) => cevapsizdenBeri);
    const yerlesenler = new Set(gonderilenler.map(({ id }) => `${id}`));
    const sahipsizler = (sonMesajlar as Mesaj[]).filter(
      ({ id, uye }) =>
        `${uye?.id}` === `${uyeId}` && !yerlesenler.has(`${id}`) && !bilinenler.has(`${id}`),
    );
    const yoldakiler = gonderilenler.filter((biri) => biri.isGonderiliyor && !biri.silindi);
    const [ulasan] = ulasanMedyayiBul(cevapsizlar, yoldakiler, sahipsizler);
    if (!ulasan) return;
    bilinenler.add(`${ulasan.mesaj.id}`);
    soket.current.sendMessageSocket(ulasan.mesaj);
    ulasti(ulasan.gecici);
  };
  // Any change may bring what was missing. What moves from one list to another is for a moment in none.
  useEffect(() => {
    if (!gidemeyenler.length) return;
    const zamanlayici = setTimeout(ara, DURULMA);
    return () => clearTimeout(zamanlayici);
  });
}
