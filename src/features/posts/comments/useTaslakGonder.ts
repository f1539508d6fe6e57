import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajHata } from '../../../ui/message/useMesaj';

type Istek<C> = {
  /** Names the place that the text is written for: its draft and its sending belong together. */
  anahtar: string;
  ilkYazi?: string;
  bosMesaji: string;
  gonder: (yazi: string) => Promise<C>;
  /** Whether the service has taken the text. */
  oldu: (cevap: C) => boolean;
  onGonderildi: (cevap: C) => void;
};

/** A text that stays in its field, and on the phone, until the service has it. */
export function useTaslakGonder<C>(istek: Istek<C>) {
  const { anahtar, ilkYazi, bosMesaji, gonder, oldu, onGonderildi } = istek;
  const { yeni_eposta_hata_bekleyin: bekleyin } = useCeviri('ayarlar');
  const mesajHata = useMesajHata();
  const [yazi, taslak] = useYaziTaslagi(anahtar, ilkYazi);
  const loading = useGiden<boolean>(anahtar) !== undefined;

  const kaydet = () => {
    if (gidenVarMi(anahtar)) return mesajHata(bekleyin);
    const gonderilen = taslak.oku();
    if (!gonderilen) return mesajHata(bosMesaji);
    void gidenIslem(anahtar, true, async () => {
      const cevap = await gonder(gonderilen);
      if (!oldu(cevap)) return;
      taslak.gonderildi(gonderilen);
      onGonderildi(cevap);
    });
  };
  return { yazi, taslak, loading, kaydet };
}
