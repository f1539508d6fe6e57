import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { gidemeyenleriUnut } from '../core/geciciMesajlar';
import { SesCubugu } from './SesCubugu';
import { useSesGonder } from './useSesGonder';

type Props = { konusmaId: Sayi; mesaj: Mesaj };

/** A recording that could not be sent. */
export function MesajSesYeniden({ konusmaId, mesaj }: Props) {
  const sesGonder = useSesGonder(konusmaId);
  const saniye = Number(mesaj.sesSaniye) || 0;
  const unut = () => gidemeyenleriUnut(konusmaId, [mesaj]);
  return (
    <SesCubugu
      saniye={saniye}
      vazgec={unut}
      gonder={() => {
        unut();
        sesGonder({ ses: mesaj.ses ?? '', saniye });
      }}
    />
  );
}
