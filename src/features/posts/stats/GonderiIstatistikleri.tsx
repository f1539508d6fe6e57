/*
 * Frames the figures of a post as a page with a title bar and a scrolling body. It looks up each
 * value by name through one reader made from the props, and leaves the loading to the component
 * inside.
 */
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { UstMenu_Eski } from '../../../ui/page/UstMenu';
import { DynamicModalScroll } from '../../../ui/sheet/DynamicModalScroll';
import { GonderiAltButonIstatistiklerIc } from './GonderiAltButonIstatistiklerIc';

type Props = { gonderi?: Gonderi; turu?: string; id?: Sayi; baslik?: string };

/** How often a post was seen and what readers did with it. */
export function GonderiIstatistikleri(props: Props) {
  // The type named at each call is only a claim that isn't checked at run time, so names and types
  // here must agree with Props.
  const param = useGetNavParamWithProps(props);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu_Eski baslik={param<string>('baslik')} />
      <DynamicModalScroll className="flex-1 bg-ana" contentClassName="pb-safe-xl">
        <GonderiAltButonIstatistiklerIc
          gonderi={param<Gonderi | undefined>('gonderi')}
          turu={param<string>('turu')}
          id={param<Sayi>('id')}
        />
      </DynamicModalScroll>
    </Kap>
  );
}
