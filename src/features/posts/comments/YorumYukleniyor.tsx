import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { useGonderiStyle } from '../useGonderiStyle';

const ikonlar = ['begen', 'sayi', 'yanitla', 'menu'];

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
          {ikonlar.map((ad) => (
            <Kap key={ad} className="wh-5 flex-center">
              <Kap className="wh-4 bg-gri rounded-full" />
            </Kap>
          ))}
        </Kap>
      </Kap>
    </Kap>
  );
}
