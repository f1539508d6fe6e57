/*
 * Draws grey shapes in the layout of a comment: a round picture, two lines of text and a row of
 * four small buttons. The picture and line sizes come from `useGonderiStyle`, so the placeholder
 * follows the reader's style settings.
 */
import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { useGonderiStyle } from '../useGonderiStyle';

/**
 * Each pair is a React key and the classes of one shape, so the first words must stay unique.
 */
const dugmeler = [
  ['begen', 'wh-4 rounded-full'],
  ['sayi', 'w-5 h-3 rounded'],
  ['yanitla', 'w-5 h-3 rounded'],
  ['menu', 'wh-4 rounded-full'],
];

/** Stands for a comment that is on its way. */
export function YorumYukleniyor() {
  const { yorumProfilResim, fontSize } = useGonderiStyle();
  return (
    <Kap className="w-full flex-row gap-3 ph-4 pt-3 pb-2 border-t border-cizgi">
      <Kap
        className="bg-gri rounded-full"
        style2={{ width: yorumProfilResim, height: yorumProfilResim }}
      />
      <Kap className="flex-1">
        <YaziYukleniyor fontSize={fontSize.uyeAdi} className="w-50" />
        <YaziYukleniyor fontSize={fontSize.body} className="w-50" />
        <Kap className="w-20 flex-row justify-between items-center">
          {dugmeler.map(([ad, bicim]) => (
            <Kap key={ad} className="wh-5 flex-center">
              <Kap className={`bg-gri ${bicim}`} />
            </Kap>
          ))}
        </Kap>
      </Kap>
    </Kap>
  );
}
