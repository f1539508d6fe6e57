/*
 * Loads the figures for one id and lays them out in sections. Until they are loaded it shows a
 * spinner; afterwards the notice stands on top, and each further section appears only if there is
 * something for it. The ad banner also needs the active ad panel, and the last section a reader
 * with the main privilege.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { IkonKilit } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { GonderiIstatistiklerReklamlar } from '../../ads/GonderiIstatistiklerReklamlar';
import { GonderiIstatistikReklamBanner } from '../../ads/GonderiIstatistikReklamBanner';
import { useReklamConfig } from '../../ads/useReklamConfig';
import { GonderiDebugPuan5 } from '../debug/GonderiDebugPuan5';
import { ButunSayilar } from './ButunSayilar';
import { IstatistikKutusu } from './IstatistikKutusu';
import { IstatistikSatiri } from './IstatistikSatiri';
import { useGonderiIstatistikleri } from './useGonderiIstatistikleri';

type Props = { gonderi?: Gonderi; turu?: string; id?: Sayi };

/** The figures of a post, or of all posts of a reader. */
export function GonderiAltButonIstatistiklerIc({ gonderi, turu = '', id: verilenId = '' }: Props) {
  const { istatistikleriSadeceSizGorebilirsiniz } = useCeviri('gonderiler').istatistikler;
  // The post's own id wins: with a post of id 5 and a given id 9, the figures of 5 are loaded. The
  // given id counts only if there is no post or it has no id.
  const id = gonderi?.id || verilenId;
  const veri = useGonderiIstatistikleri(id, turu);
  const { isPanelActive } = useReklamConfig();
  // Not enough by itself: the section that it opens needs a real post, so it stays away when only
  // an id was given.
  const anaYetki = useUyeAnaYetki();
  // All hooks stand above this return, so their order doesn't change once the figures arrive. Both
  // branches have the same least height.
  if (!veri.loaded) {
    return (
      <Kap className="min-h-25 flex-center">
        <Yukleniyor />
      </Kap>
    );
  }
  // The sections test length > 0 because React would draw a bare 0 as text. Keys join seo and
  // baslik, so that pair must be unique within its list. Rows 0, 2 and 4 get a background, 1 and 3
  // don't.
  return (
    <Kap className="min-h-25 gap-4">
      <Kap className="flex-row items-center gap-2 bg-gri ph-4 pv-2_5">
        <IkonKilit silik fontSize={14} />
        <Yazi silik fontSize={14} className="flex-1">
          {istatistikleriSadeceSizGorebilirsiniz}
        </Yazi>
      </Kap>
      {veri.kutular.length > 0 && (
        <Kap className="flex-row flex-wrap gap-2 ph-4">
          {veri.kutular.map((satir) => (
            <IstatistikKutusu key={`${satir.seo}${satir.baslik}`} satir={satir} />
          ))}
        </Kap>
      )}
      {veri.satirlar.length > 0 && (
        <Kap className="border-b border-cizgi">
          {veri.satirlar.map((satir, sira) => (
            <IstatistikSatiri
              key={`${satir.seo}${satir.baslik}`}
              satir={satir}
              zeminli={sira % 2 === 0}
            />
          ))}
        </Kap>
      )}
      {veri.sayilar.length > 0 && <ButunSayilar sayilar={veri.sayilar} />}
      {isPanelActive && veri.reklamOlustur && (
        <GonderiIstatistikReklamBanner gonderiId={id} isVideo={gonderi?.turu === 'videolar'} />
      )}
      {veri.reklamlar.length > 0 && <GonderiIstatistiklerReklamlar liste={veri.reklamlar} />}
      {anaYetki && !!gonderi?.id && <GonderiDebugPuan5 gonderi={gonderi} />}
    </Kap>
  );
}
