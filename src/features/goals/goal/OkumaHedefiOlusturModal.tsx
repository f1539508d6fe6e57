/*
 * Shows the goal form as a screen with its own top bar, fed by two navigation parameters: a goal
 * and a callback. When the form reports a change, this screen closes first and then passes the
 * news to whoever opened it.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { OkumaHedefiOlustur } from './OkumaHedefiOlustur';

/** The form of a goal over whatever was open. */
export function OkumaHedefiOlusturModal(props: YolParams) {
  const { okumaHedefiOlusturBaslik } = useCeviri('okumaHedefleri');
  const bitir = useEkraniBitir();
  const param = useGetNavParamWithProps(props);
  // The initializer runs on the first render only, so the form keeps the goal and the callback it
  // was opened with, even if the parameters change.
  const [{ veri, onHedefiDuzenle }] = useState(() => ({
    veri: param<OkumaHedefi | undefined>('veri'),
    onHedefiDuzenle: param<(() => void) | undefined>('onHedefiDuzenle'),
  }));
  const kaydedildi = () => {
    bitir();
    onHedefiDuzenle?.();
  };
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={okumaHedefiOlusturBaslik} />
      <CrossContentBase>
        <OkumaHedefiOlustur noKapsayici veri={veri} onHedefiDuzenle={kaydedildi} />
      </CrossContentBase>
    </Kap>
  );
}
