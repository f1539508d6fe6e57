/*
 * Shows an author's readers as a row of short labels, with sex and age breakdowns below them.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { useCeviri } from '../../../lang/useCeviri';
import { Widget } from '../../../lists/Widget';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { Cinsiyetler, YasGruplari, type YuzdeSatiri } from '../page/stats/OkurProfili';

export type YazarOkurlari = {
  sayilar?: string[] | null;
  istatistikler?: { cinsiyet?: YuzdeSatiri[] | null; yas?: YuzdeSatiri[] | null } | null;
};

function YazarHakkindaHam({ veri }: { veri?: YazarOkurlari | null }) {
  const m = useCeviri('yazarlar');
  const sayilar = doluOgeler(veri?.sayilar);
  // The labels decide for the whole widget: without them the breakdowns are not drawn either, even
  // if they have come.
  if (!sayilar.length) return null;
  const { cinsiyet, yas } = veri?.istatistikler ?? {};
  // The breakdowns appear only as a pair; one empty list hides both. Each label is its own key, so
  // the texts have to be distinct.
  return (
    <Widget baslik={m.okurlar}>
      <Kap className="flex-row flex-wrap gap-2 ph-4">
        {sayilar.map((sayi) => (
          <Kap key={sayi} className="bg-gri rounded-full ph-3 pv-1">
            <Yazi fontSize={14}>{sayi}</Yazi>
          </Kap>
        ))}
      </Kap>
      {!!yas?.length && !!cinsiyet?.length && (
        <Kap className="ph-4">
          <Widget isSmall baslik={m.okur_demografik}>
            <Kap className="flex-row gap-6">
              <Cinsiyetler dizi={cinsiyet} />
              <YasGruplari dizi={yas} />
            </Kap>
          </Widget>
        </Kap>
      )}
    </Widget>
  );
}

/** Who reads an author. */
export const YazarHakkinda = memo(YazarHakkindaHam);
