/*
 * Loads the years that have goals, then shows them as tabs above the chosen year. The chosen sene
 * drives useSeneGonderisi, whose whole result is spread into Alt, and Alt decides between spinner,
 * error, form and post. Saving or removing a goal calls gonderiYukle, so the same year is loaded
 * again.
 */
import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useIlkEffect } from '../../../base/etkiler';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { MesajYaz_Eski } from '../../../ui/page/MesajYaz';
import { UstMenu_Eski } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';
import { Gonderi } from '../../posts/Gonderi';
import { OkumaHedefiOlustur } from './OkumaHedefiOlustur';
import { SeneSekmeleri } from './SeneSekmeleri';
import { useSeneGonderisi } from './useSeneGonderisi';

type AltProps = ReturnType<typeof useSeneGonderisi> & { sene?: Sayi };

function Alt({ sene, gonderi, hataMi, altLoading, gonderiYukle }: AltProps) {
  if (altLoading) return <Yukleniyor />;
  // An empty form would overwrite the goal that did not come.
  if (hataMi) return <MesajYaz_Eski butonOnPress={gonderiYukle} />;
  // No post and no error means that the year has no goal yet. The key gives each year its own
  // form: OkumaHedefiOlustur reads veri only when it mounts, so without it the former year would
  // stay.
  if (!gonderi) {
    return (
      <OkumaHedefiOlustur
        key={String(sene)}
        veri={{ sene }}
        autoFocus
        onHedefiDuzenle={gonderiYukle}
      />
    );
  }
  return (
    // The post ends above the new-post button.
    <Scroll className="flex-1" contentClassName="pb-20">
      <Gonderi
        gonderiVeri={gonderi}
        isOnEkran
        isOnEkranaYakin
        onHedefiDuzenle={gonderiYukle}
        onHedefiKaldir={gonderiYukle}
      />
    </Scroll>
  );
}

/** The member's reading goals, year by year. */
export function HedefGenelBakisIc(props: YolParams) {
  const { okumaHedeflerim } = useCeviri('ortak');
  const apiGet = useApiGet();
  const param = useGetNavParamWithProps(props);
  const [sene, setSene] = useState(() => param<Sayi | undefined>('sene'));
  // Undefined until the years have come, which after loading leads to the message with a retry. An
  // empty list is a valid answer: no tabs, just the form.
  const [seneler, setSeneler] = useState<Sayi[]>();
  const [loading, setLoading] = useState(true);
  const hedef = useSeneGonderisi(sene);
  const yukle = async () => {
    setLoading(true);
    // The page itself says that they did not come.
    const cevap = await apiGet('okuma-hedefleri/seneler', {}, undefined, true);
    if (Array.isArray(cevap.liste)) setSeneler(cevap.liste as Sayi[]);
    // The year from the link, or one already picked, wins; the server's suggestion fills in only
    // when there is none.
    if (cevap.sene) setSene((secili) => secili || (cevap.sene as Sayi));
    setLoading(false);
  };
  useIlkEffect(() => void yukle());
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu_Eski baslik={okumaHedeflerim} />
      {loading && <Yukleniyor />}
      {!loading && !seneler && <MesajYaz_Eski butonOnPress={yukle} />}
      {!loading && seneler && (
        <>
          {seneler.length > 0 && <SeneSekmeleri seneler={seneler} secili={sene} sec={setSene} />}
          <Alt sene={sene} {...hedef} />
        </>
      )}
    </Kap>
  );
}
