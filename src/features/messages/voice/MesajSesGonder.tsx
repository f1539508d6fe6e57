import { useRef } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useKuyrukEkle } from '../../../media/queue/useKuyrukEkle';
import { IkonMtCopKutusuBos, IkonMtYukariOk } from '../../../ui/icon/ikonlar';
import { Yazi } from '../../../ui/Yazi';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';
import { InputIkonu } from '../thread/InputIkonu';
import { MesajInputBase } from '../thread/MesajInputBase';
import { saniyeToZaman } from './saniyeToZaman';
import { useSesKaydi } from './useSesKaydi';

type Props = { konusmaId: Sayi; setSesModu: (acik: boolean) => void };

/** Records a voice message in the place of the text field. */
export function MesajSesGonder({ konusmaId, setSesModu }: Props) {
  const { gonderMesaj, vazgec } = useCeviri('ortak');
  const { saniye, durdur } = useSesKaydi();
  const goster = useGeciciMesajGoster(konusmaId);
  const kuyrugaEkle = useKuyrukEkle();
  const gidiyorMu = useRef(false);
  const gonder = useNonReactiveCallback(async () => {
    if (gidiyorMu.current) return;
    gidiyorMu.current = true;
    const kayit = await durdur();
    const id = goster({ turu: 'ses', ses: kayit.ses, sesSaniye: String(kayit.saniye) });
    kuyrugaEkle('mesajSesGonder', { konusmaId, id, ...kayit }, false);
    setSesModu(false);
  });
  return (
    <MesajInputBase bg="bg-mavi" className="rounded-full justify-between">
      <InputIkonu
        Ikon={IkonMtCopKutusuBos}
        color="beyaz-gunduz"
        accessTitle={vazgec}
        onPress={() => setSesModu(false)}
      />
      <Yazi color="beyaz-gunduz">{saniyeToZaman(saniye)}</Yazi>
      <InputIkonu
        Ikon={IkonMtYukariOk}
        fontSize={24}
        color="beyaz-gunduz"
        accessTitle={gonderMesaj}
        onPress={() => void gonder()}
      />
    </MesajInputBase>
  );
}
