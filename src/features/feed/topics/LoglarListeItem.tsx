import type { Okur } from '../../../api/kayit/okur';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { metni } from '../../../base/metni';
import { OkurResmi } from '../../../media/OkurResmi';
import { YazarResmi } from '../../../media/YazarResmi';
import { useLinkDisDirekt } from '../../../nav/links/useLinkDisDirekt';
import { useLinkOkurV2 } from '../../../nav/links/useLinkOkurV2';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';

export type LogKaydi = {
  uye?: Partial<Okur> | null;
  tarihsaat?: string | number;
  aciklama?: string | null;
  islemTuru?: string;
  /** The new values by field. */
  degisimler?: Record<string, unknown> | null;
};

/** One change in the history of a record. */
export function LoglarListeItem({ item, className = '' }: { item: LogKaydi; className?: string }) {
  const uye = item.uye ?? {};
  const profil = useLinkOkurV2(uye);
  const disLink = useLinkDisDirekt();
  return (
    <Kap className={`w-full border-t border-cizgi p-4 gap-2 ${className}`}>
      <Dugme className="flex-row items-center gap-3" onPress={profil}>
        <OkurResmi r={uye.resim} w={40} alt={uye.adi} />
        <Kap className="flex-1">
          <Yazi fb tekSatir fontSize={14}>
            {uye.adi}
          </Yazi>
          <Kap className="flex-row gap-2">
            <Yazi silik tekSatir fontSize={12}>
              {kadiYazisi(uye.kadi)}
            </Yazi>
            <Zaman istenen="tarihSaat" fontSize={12}>
              {item.tarihsaat}
            </Zaman>
          </Kap>
        </Kap>
      </Dugme>
      {!!item.aciklama && <Yazi>{item.aciklama}</Yazi>}
      <Kap className="pl-4 gap-1">
        <Yazi fm fontSize={16}>
          {item.islemTuru}
        </Yazi>
        {Object.entries(item.degisimler ?? {}).map(([alan, deger]) => (
          <Kap key={alan} className="gap-1">
            <Yazi silik fontSize={14}>
              {alan}
            </Yazi>
            {alan === 'resim' && deger ? (
              <YazarResmi r={metni(deger)} w={160} onPress={disLink(metni(deger))} />
            ) : (
              <Yazi fontSize={14}>{metni(deger)}</Yazi>
            )}
          </Kap>
        ))}
      </Kap>
    </Kap>
  );
}
