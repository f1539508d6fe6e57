import { useEffect } from 'react';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useMesajHata } from '../../../state/message/useMesaj';

type Istek<C> = {
  /** Names the place that the text is written for: its draft and its sending belong together. */
  anahtar: string;
  ilkYazi?: string;
  bosMesaji: string;
  gonder: (yazi: string) => Promise<C>;
  /** Whether the service has taken the text. */
  oldu: (cevap: C) => boolean;
  onGonderildi?: (cevap: C) => void;
  /** Told to every open view of the place: each shows what has arrived there, or may have. */
  goster: (cevap: C) => void;
};

const gorunumler = new Set<{ anahtar: string; goster: (cevap: never) => void }>();

/** A text that stays in its field, and on the phone, until the service has it. */
export function useTaslakGonder<C extends ApiCevabi>(istek: Istek<C>) {
  const { anahtar, ilkYazi, bosMesaji, gonder, oldu } = istek;
  const { yeni_eposta_hata_bekleyin: bekleyin } = useCeviri('ayarlar');
  const mesajHata = useMesajHata();
  const [yazi, taslak] = useYaziTaslagi(anahtar, ilkYazi);
  const loading = useGiden<boolean>(anahtar) !== undefined;
  const goster = useNonReactiveCallback(istek.goster);
  useEffect(() => {
    const gorunum = { anahtar, goster };
    gorunumler.add(gorunum);
    return () => void gorunumler.delete(gorunum);
  }, [anahtar, goster]);

  const kaydet = () => {
    if (gidenVarMi(anahtar)) return mesajHata(bekleyin);
    const gonderilen = taslak.oku();
    if (!gonderilen) return mesajHata(bosMesaji);
    void gidenIslem(anahtar, true, async () => {
      const cevap = await taslak.yolla(() => gonder(gonderilen));
      if (oldu(cevap)) {
        taslak.gonderildi(gonderilen);
        istek.onGonderildi?.(cevap);
      } else if (!cevap.cevapsiz) return;
      for (const gorunum of gorunumler) {
        if (gorunum.anahtar === anahtar) gorunum.goster(cevap as never);
      }
    });
  };
  return { yazi, taslak, loading, ulasmisMi: !loading && taslak.ulasmisMi(yazi), kaydet };
}
