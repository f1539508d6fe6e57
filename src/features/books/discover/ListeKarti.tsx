/*
 * Draws one ready-made list as a row with an icon tile, a title, an optional description and an
 * arrow. The record decides the sizes and the icon, while the caller decides the colour through
 * renkSirasi.
 */
import { useLinkFromApi } from '../../../links/useLinkFromApi';
import { Dugme } from '../../../ui/Dugme';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { KesfetListesi } from '../kitapListeleri';
import { kesfetListeIkon } from './kesfetListeIkon';
import { RenkliKutu } from './RenkliKutu';

const buyuk = { kutu: 15, ikon: 22, baslik: 18, aciklama: 14 };
const normal = { kutu: 10, ikon: 18, baslik: 16, aciklama: 12 };

/** Opens one of the ready-made lists. */
export function ListeKarti({ liste, renkSirasi }: { liste: KesfetListesi; renkSirasi: number }) {
  // Makes a press handler from the link in the record. A record without a link is still drawn,
  // with undefined as its handler.
  const apiLinki = useLinkFromApi();
  // isBuyuk is typed unknown, so only its truthiness counts: 1 or true gives the large sizes,
  // while 0, null or a missing field gives the normal ones.
  const boy = liste.isBuyuk ? buyuk : normal;
  return (
    <Dugme
      className="flex-row items-center gap-3 ph-4 pv-2 active:bg-button-selected hover:bg-button-hover"
      onPress={liste.link ? apiLinki(liste.link) : undefined}
    >
      <RenkliKutu
        renkSirasi={renkSirasi}
        boyut={boy.kutu}
        Ikon={kesfetListeIkon(liste.liste)}
        ikonFontSize={boy.ikon}
      />
      <Kap className="flex-1">
        <Yazi fm fontSize={boy.baslik}>
          {liste.baslik}
        </Yazi>
        {!!liste.aciklama && (
          <Yazi silik fontSize={boy.aciklama}>
            {liste.aciklama}
          </Yazi>
        )}
      </Kap>
      <IkonSag silik fontSize={14} />
    </Dugme>
  );
}
