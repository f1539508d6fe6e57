import { useEffect, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import { useApiGet } from '../../../api/useApiGet';
import { dbGetItem } from '../../../base/db';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../nav/page/useGetParams';
import { useUyeId, useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonV3IncelemeBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { type IncelemeVerisi, type KalanInceleme, kalanAnahtari } from './incelemeVerisi';
import { UyeKitapIncelemeSayfa } from './UyeKitapIncelemeSayfa';

type Cevap = ApiCevabi & { incelemeVeri?: IncelemeVerisi | null };

function Inceleme({ kitapId }: { kitapId: string }) {
  const { incelemeniz } = useCeviri('ortak');
  const apiGet = useApiGet();
  const uyeId = useUyeId();
  const [veri, setVeri] = useState<IncelemeVerisi | null>();
  const [kalan, setKalan] = useState<KalanInceleme | null>();

  const oku = useNonReactiveCallback(async () => {
    // Read first: a save that is still on its way may come after the reply.
    setKalan(await dbGetItem<KalanInceleme>(kalanAnahtari(uyeId, kitapId)));
    const { incelemeVeri } = await apiGet<Cevap>('v2/uye/kitap/inceleme', { kitapId });
    setVeri(incelemeVeri ?? null);
  });
  useEffect(() => void oku(), [oku]);

  if (veri) return <UyeKitapIncelemeSayfa incelemeVeri={veri} kitapId={kitapId} kalan={kalan} />;
  return (
    <Kap className="flex-1 bg-ana">
      {veri === null ? (
        <SayfaMesaj menuBaslik={incelemeniz} />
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
