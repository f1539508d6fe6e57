import { useId } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useApiGet } from '../../../api/useApiGet';
import { useCacheSil } from '../../../api/useCacheSil';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { keyler } from '../../../base/config/keyler';
import { dbSetItem } from '../../../base/db';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { store } from '../../../state/store';
import { useDurumCevir } from '../../../ui/button/useDurumCevir';
import { useMesajBilgi } from '../../../ui/message/useMesaj';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import { basilaninSonucu, cevaptakiGonderi } from '../cevaptakiGonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { useGonderiIslemi } from './useGonderiIslemi';
import { useIlkBegeniIpucu } from './useIlkBegeniIpucu';

const begenildiMi = ({ buton }: Gonderi) => nu(buton?.begeni) === 1;

/** Likes a post. The record alone knows whether it is liked, so that every view of it shows the same. */
export function useGonderiBegen(
  gonderi: Gonderi,
  gonderiIslemRef: GonderiIslemRef,
  butonDisable?: boolean,
) {
  const { id } = gonderi;
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const cacheSil = useCacheSil();
  const ipucuVer = useIlkBegeniIpucu();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { guncel, degistir } = useKayitDegistir('gonderi', gonderi);
  const begenildi = begenildiMi(gonderi);

  const { cevir } = useDurumCevir<boolean>({
    // Each button waits for its own request only.
    anahtar: `begen ${id} ${useId()}`,
    durum: begenildi,
    titresim: 'dokunma',
    onBekle: () => mesajBilgi(lutfenBekleyiniz),
    gonder: async (yeni, cift) => {
      if (yeni && !cift && !store.getState().genelCevap.accessDurum) void ipucuVer();
      if (cift) void dbSetItem(keyler.ciftBegenildi, '1');
      const sayi = (nu(guncel().begeniSayisi) || 0) + (yeni ? 1 : -1);
      const geriAl = degistir({
        begeniSayisi: Math.max(0, sayi),
        buton: { begeni: yeni ? 1 : 0 },
      });
      const { hata, gonderi: gelen } = await apiGet('gonderi_begen', {
        id,
        islem: yeni ? 'begen' : 'begenVazgec',
        ...(cift && { cift: '1' }),
      });
      if (hata) geriAl();
      else {
        cacheSil(keyler.begendigimGonderilerCacheKey);
        const sunucudaki = cevaptakiGonderi(gelen, id);
        // Pressed again in another view, whose reply knows better.
        const eskidiMi = begenildiMi(guncel()) !== yeni;
        if (sunucudaki && !eskidiMi) degistir(basilaninSonucu(sunucudaki, 'begeni'));
        etkilesimEkle({ gonderi, turu: yeni ? 'begen' : 'begenVazgec' });
        if (yeni && cift) etkilesimEkle({ gonderi, turu: 'begenCift' });
      }
      return { hata: begenildiMi(guncel()) !== yeni };
    },
  });

  const bas = (cift: boolean) => {
    if (!butonDisable) return cevir(cift);
    mesajBilgi(ek('begenmeYapilamaz'));
    return false;
  };
  const begen = () => bas(false);
  const begenOnPressCift = () => {
    if (!derlemeBilgileri.beta) return bas(true);
    mesajBilgi('Beta sürümde iken çift beğeni yapılamaz');
    return false;
  };
  useGonderiIslemi(gonderiIslemRef, { begen, begenOnPressCift, begenildi });

  return {
    begenildi,
    begeniSayisi: nu(gonderi.begeniSayisi) || 0,
    disabled: !!butonDisable,
    begenOnPress: begen,
  };
}
