/*
 * Offers a recording that failed to go out for another try or for throwing away. Before it sends
 * again it asks what has arrived after all, so that a recording the service already has is only
 * forgotten here.
 */
import { useIsMounted } from '../../../base/useIsMounted';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { gidemeyenleriUnut } from '../core/geciciMesajlar';
import { SesCubugu } from './SesCubugu';
import { useSesGonder } from './useSesGonder';

type Props = {
  konusmaId: Sayi;
  mesaj: Mesaj;
  /** Which recordings have arrived after all; nothing when that can't be told. */
  ulasanlariSor: () => Promise<Mesaj[] | undefined>;
};

/** A recording that could not be sent. */
export function MesajSesYeniden({ konusmaId, mesaj, ulasanlariSor }: Props) {
  const acikMi = useIsMounted();
  const sesGonder = useSesGonder(konusmaId);
  const saniye = Number(mesaj.sesSaniye) || 0;
  const unut = () => gidemeyenleriUnut(konusmaId, [mesaj]);
  return (
    <SesCubugu
      saniye={saniye}
      vazgec={unut}
      gonder={async () => {
        const ulasanlar = await ulasanlariSor();
        // With no clear answer, or once the bar is gone, the failed recording stays as it is.
        if (!ulasanlar || !acikMi.current) return;
        unut();
        // Compared by identity: ulasanlariSor has to return this very object, not a copy of it.
        if (!ulasanlar.includes(mesaj)) sesGonder({ ses: mesaj.ses ?? '', saniye });
      }}
    />
  );
}
