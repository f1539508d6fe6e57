import { useId } from 'react';
import { useKayitDegistir } from '../../api/useKayitDegistir';
import { nu } from '../../base/nu';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Gonderi } from '../../records/gonderi';
import { type DurumIstegi, useDurumCevir } from '../../ui/button/useDurumCevir';
import { cevaptakiGonderi } from './cevaptakiGonderi';

type Istek<Ek> = Pick<DurumIstegi<Ek>, 'titresim' | 'onBekle'> & {
  gonderi: Gonderi;
  /** The member's own mark on the post. */
  isaret: 'begeni' | 'arti1';
  /** How many members have set it. */
  sayac: 'begeniSayisi' | 'arti1Sayisi';
  gonder: (yeni: boolean, ek: Ek) => Promise<ApiCevabi & { gonderi?: unknown }>;
  onBasarili: (yeni: boolean, ek: Ek) => void;
};

/**
 * A mark that a member sets on a post. The record alone knows it, so that every view of the post shows the press
 * at once, and the old state again when the service refuses.
 */
export function useGonderiIsareti<Ek = void>(istek: Istek<Ek>) {
  const { gonderi, isaret, sayac, titresim, onBekle, gonder, onBasarili } = istek;
  const { guncel, degistir } = useKayitDegistir('gonderi', gonderi);
  const isaretliMi = ({ buton }: Gonderi) => nu(buton?.[isaret]) === 1;
  const sayisi = (kayit: Gonderi) => nu(kayit[sayac]) || 0;

  const { loading, cevir } = useDurumCevir<Ek>({
    // Each view waits for its own request only.
    anahtar: `${isaret} ${gonderi.id} ${useId()}`,
    durum: isaretliMi(gonderi),
    titresim,
    onBekle,
    gonder: async (yeni, ek) => {
      const geriAl = degistir({
        [sayac]: Math.max(0, sayisi(guncel()) + (yeni ? 1 : -1)),
        buton: { [isaret]: yeni ? 1 : 0 },
      });
      const cevap = await gonder(yeni, ek);
      if (cevap.hata) geriAl();
      else {
        const { id: _id, buton, ...alanlar } = cevaptakiGonderi(cevap.gonderi, gonderi.id) ?? {};
        // Pressed again in another view, the post gets its newest state from that reply.
        if (isaretliMi(guncel()) === yeni) {
          // The other marks may be newer on the phone than in this reply.
          degistir({ ...alanlar, ...(buton && { buton: { [isaret]: buton[isaret] } }) });
        }
        onBasarili(yeni, ek);
      }
      // The record tells how it ended.
      return { hata: 1 };
    },
  });
  return { isaretli: isaretliMi(gonderi), sayi: sayisi(gonderi), loading, cevir };
}
