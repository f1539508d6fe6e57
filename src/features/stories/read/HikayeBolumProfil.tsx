/*
 * Draws the page of one chapter from the id in its route. `useProfilItem` loads the record, and
 * the page shows a loading view while that is busy, a message with a retry when there is no
 * record, or else the chapter with its figures, text, next chapter and comments.
 * `useOkumaIlerlemesi` ties together the scrolling, the measured text and the strip under the top
 * bar.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import type { HikayeBolum } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { BolumYorumlarOzet } from '../comments/BolumYorumlarOzet';
import { HikayeBolumProfilBaslik } from './HikayeBolumProfilBaslik';
import { HikayeBolumProfilSagButonlar } from './HikayeBolumProfilSagButonlar';
import { HikayeBolumProfilStats } from './HikayeBolumProfilStats';
import { HikayeBolumSonraki } from './HikayeBolumSonraki';
import { OkumaSeridi } from './OkumaSeridi';
import { useHikayeGosterimEkle } from './useHikayeGosterimEkle';
import { useOkumaIlerlemesi } from './useOkumaIlerlemesi';
import { useProfilItem } from './useProfilItem';

/** Where a chapter is read. */
export function HikayeBolumProfil() {
  const { baslik } = useCeviri('bolumler').hikayeBolumProfil;
  const { idSeoBolum } = useGetParamsV2<{ idSeoBolum: string }>('hikaye/[idSeo]/[idSeoBolum]');
  const id = idSeoParcala(idSeoBolum);
  const { item, soruldu, mesgul, yukle } = useProfilItem<HikayeBolum>(
    'hikayeler/bolumler/profil',
    id,
  );
  // `metinOlculdu` is told the size of the text block alone, while `kaydi` follows the scroll of
  // the whole page, title block and comments included.
  const { cubuk, metinOlculdu, kaydi } = useOkumaIlerlemesi(item);
  useHikayeGosterimEkle({ id, isBolum: true });
  // The story's id comes with the chapter, so this call starts with undefined and gets its value
  // once the record is there.
  useHikayeGosterimEkle({ id: item?.hikayeId, isBolum: false });

  // Asked before the record is looked at, so whenever `mesgul` is set the loading view also
  // replaces a chapter already held.
  if (mesgul) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <SayfaYukleniyor />
      </Kap>
    );
  }
  if (!item?.id) {
    return (
      <Kap className="flex-1 bg-ana">
        <SayfaMesaj menuBaslik={baslik} mesajOnPress={yukle} />
      </Kap>
    );
  }
  // The `key` on the comments makes React build them anew for another chapter, so none of their
  // state carries over.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        altCizgi
        baslik={<HikayeBolumProfilBaslik item={item} />}
        sagButon={<HikayeBolumProfilSagButonlar item={item} soruldu={soruldu} yenile={yukle} />}
      />
      <OkumaSeridi cubuk={cubuk} />
      <Scroll onScroll={kaydi} contentClassName="pb-safe-xl">
        <Kap className="bg-button-selected p-6 items-center gap-3">
          <Yazi fb textCenter fontSize={20}>
            {item.baslik}
          </Yazi>
          <HikayeBolumProfilStats profilItem={item} />
        </Kap>
        <Kap className="pv-6 ph-7_5 min-h-60vh" onResize={metinOlculdu}>
          <Metin parse={item.metinParse} fontSize={18} className="leading-28" />
        </Kap>
        <HikayeBolumSonraki sonraki={item.sonraki} />
        <BolumYorumlarOzet key={item.id} item={item} />
      </Scroll>
    </Kap>
  );
}
