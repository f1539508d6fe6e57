import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { type Taslak, taslakAc } from '../../../forms/taslak';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonV3IncelemeBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { type IncelemeVerisi, incelemeyeBasla, type Inceleme as Metinler } from './incelemeVerisi';
import { UyeKitapIncelemeSayfa } from './UyeKitapIncelemeSayfa';

type Cevap = ApiCevabi & { incelemeVeri?: IncelemeVerisi | null };

function Inceleme({ kitapId }: { kitapId: string }) {
  const { incelemeniz } = useCeviri('ortak');
  const apiGet = useApiGet();
  const [veri, setVeri] = useState<IncelemeVerisi | null>();
  const [taslak, setTaslak] = useState<Taslak<Metinler>>();

  const oku = useNonReactiveCallback(async () => {
    setVeri(undefined);
    const acilan = await taslakAc<Metinler>(`inceleme-${kitapId}`);
    const soruldu = Date.now();
    const { incelemeVeri } = await apiGet<Cevap>('v2/uye/kitap/inceleme', { kitapId });
    if (incelemeVeri) incelemeyeBasla(acilan, incelemeVeri, soruldu);
    setTaslak(acilan);
    setVeri(incelemeVeri ?? null);
  });
  useEffect(() => void oku(), [oku]);

  if (veri && taslak) {
    return <UyeKitapIncelemeSayfa incelemeVeri={veri} kitapId={kitapId} taslak={taslak} />;
  }
  return (
    <Kap className="flex-1 bg-ana">
      {veri === null ? (
        <SayfaMesaj menuBaslik={incelemeniz} mesajOnPress={() => void oku()} />
      ) : (
        <>
          <UstMenu baslik={incelemeniz} />
          <SayfaYukleniyor />
        </>
      )}
    </Kap>
  );
}

/** Where a member writes what they think of a book. */
export function UyeKitapIncelemeBase() {
  const { incelemeniz } = useCeviri('ortak');
  const ziyaretciMi = useUyeSec((durum) => durum.ziyaretciMi);
  const kitapId = metni(useGetParams().kitapId);
  if (!ziyaretciMi) return <Inceleme key={kitapId} kitapId={kitapId} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={incelemeniz} />
      <MesajYazGirisYap IkonR={IkonV3IncelemeBos} />
    </Kap>
  );
}
