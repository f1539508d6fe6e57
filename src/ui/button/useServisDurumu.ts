import { arayaGirenler } from '../../api/arayaGirenler';
import { type KayitOku, kayitOkuyucu } from '../../api/kayitOkuyucu';
import { useApiGet } from '../../api/useApiGet';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { keyler } from '../../base/config/keyler';
import { gidenIslem } from '../../base/gidenIslem';
import { useCeviri } from '../../lang/useCeviri';
import { useDevamEt } from '../../lang/useDevamEt';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { useMesaj } from '../../state/message/useMesaj';
import { useSetAlertModal } from '../../state/message/useSetAlertModal';
import { istenenTaraf } from './istenenTaraf';
import { type DurumIstegi, useDurumCevir } from './useDurumCevir';

type Cevap = ApiCevabi & Record<string, unknown>;
type Taraf = { onPressMesaj?: string; onPressOnayYazisi?: string };

type Istek = Pick<DurumIstegi, 'durum' | 'kaynak' | 'soruldu' | 'disabled' | 'titresim'> & {
  /** The path that flips the state. */
  url?: string;
  params?: Record<string, unknown>;
  normal?: Taraf;
  aktif?: Taraf;
  /** In milliseconds, before the question opens. */
  soruBekleme: number;
  /** Told of the new side, and of the old one again after a failure. */
  onDegisti: (yeni: boolean) => void;
  onBasarili: (sonuclar: Cevap, yeni: boolean) => void;
  /** Nobody has answered: the request only flips, and the side is not known until the record is read again. */
  onCevapsiz?: (kayitOku: KayitOku) => unknown;
  /** The side that a reply tells of, when it does. */
  cevaptakiTaraf?: (sonuclar: Cevap) => boolean | undefined;
};

/** A state that one GET request flips, with the question before it and the message after it. */
export function useServisDurumu(istek: Istek) {
  const { url = '', params, normal, aktif, soruBekleme, ...digerleri } = istek;
  const { onDegisti, onBasarili, onCevapsiz, cevaptakiTaraf, ...durum } = digerleri;
  const { evet: tamamYazisi, hayir: vazgecYazisi } = useCeviri('ortak');
  const { yeni_eposta_hata_bekleyin: bekleyin } = useCeviri('ayarlar');
  const baslik = useDevamEt();
  const { mesajBilgi, mesajHata } = useMesaj();
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const degisimYayinla = useSetDataDegisim();
  // In every drawing of a row: encoding the names and values would cost more than the rest of it.
  const anahtar = `${url} ${Object.values(params ?? {})}`;
  const basilanTaraf = (yeni: boolean) => (yeni ? normal : aktif);

  return useDurumCevir({
    ...durum,
    anahtar,
    onBekle: () => mesajHata(bekleyin),
    sor: (yeni, evet) => {
      const bilgi = basilanTaraf(yeni)?.onPressOnayYazisi;
      if (!bilgi) return evet();
      const soru = { baslik, bilgi, tamamYazisi, vazgecYazisi, onTamam: evet };
      setTimeout(() => setAlertModal(soru), soruBekleme);
    },
    gonder: async (yeni) => {
      onDegisti(yeni);
      // The record in the reply knows nothing of what is pressed meanwhile.
      const guncelle = arayaGirenler();
      const iste = () => apiGet<Cevap>(url, params);
      let sonuclar = await istenenTaraf(yeni, iste, cevaptakiTaraf);
      if (!sonuclar.hata && cevaptakiTaraf?.(sonuclar) === !yeni) sonuclar = { hata: 1 };
      if (sonuclar.hata) onDegisti(!yeni);
      else {
        mesajBilgi(basilanTaraf(yeni)?.onPressMesaj);
        if (sonuclar.degisenOkur) {
          degisimYayinla('okur', {
            ...guncelle({ okur: sonuclar.degisenOkur as object }).okur,
            [keyler.okurIcerikYenileKey]: Math.random(),
          });
        }
        onBasarili(guncelle(sonuclar), yeni);
      }
      // The press is no longer under way by then: what is read is not overlaid with it. The next one waits for it.
      if (sonuclar.cevapsiz && onCevapsiz) {
        const oku = async () => onCevapsiz(kayitOkuyucu(apiGet, degisimYayinla));
        setTimeout(() => void gidenIslem(anahtar, !yeni, oku));
      }
      return sonuclar;
    },
  });
}
