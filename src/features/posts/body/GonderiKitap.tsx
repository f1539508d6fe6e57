/*
 * Draws the book attached to a post as a bordered card with cover, title, authors, score and
 * reader count. The exported component is only a gate: it mounts the card when the book has a name
 * and gives null otherwise. That keeps the hooks inside the card, where they run on each of its
 * renders without a condition before them.
 */
import { memo } from 'react';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Gonderi } from '../../../records/gonderi';
import type { Kitap } from '../../../records/kitap';
import { IkonYildiz } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { KitapButon } from '../../books/KitapButon';
import { KitapListYazarlar } from '../../books/KitapListYazarlar';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = { veri: Gonderi; style: GonderiStyle };

/**
 * The score line is drawn for every book, with 0 in place of a missing value: a book with neither
 * score nor readers reads "0/10 · 0" and then the label. The badge and the reading button are
 * conditional, on `silinme` and `okumaDurumuButon`.
 */
function KitapKarti({ kitap, style }: { kitap: Partial<Kitap>; style: GonderiStyle }) {
  const { okunma } = useCeviri('ortak');
  const { yayindaDegil } = useCeviri('kitaplar');
  const { adi, id, seo_adi, resim, puan, okudu, silinme, yazarlar, okumaDurumuButon } = kitap;
  // One link serves both the cover and the title, so a change here moves both.
  const link = useLinkKitap()({ seo_adi, id, kitap });
  const { uyeAdi, body } = style.fontSize;
  return (
    <Kap className={`ph-${style.yanBosluk} pb-${style.ogelerDikeyBosluk}`}>
      <Kap
        className={`flex-row gap-3 bg-ana border border-cizgi rounded-${style.rounded} overflow-hidden`}
      >
        <KitapResmi r={resim} w={100} alt={adi} onPress={link} />
        <Kap className="flex-1 pt-3 pr-3">
          {!!nu(silinme) && (
            <Kap className="self-start bg-siyah rounded-2 ph-2 pv-1 mr-2 mb-2">
              <Yazi color="beyaz">{yayindaDegil}</Yazi>
            </Kap>
          )}
          <YaziLink fb tekSatir fontSize={body} onPress={link}>
            {adi}
          </YaziLink>
          <KitapListYazarlar yazarlar={yazarlar} fontSize={uyeAdi} />
          <Kap className="pl-5">
            <Kap className="absolute left">
              <IkonYildiz silik fontSize={uyeAdi} />
            </Kap>
            <Yazi silik fontSize={uyeAdi}>
              {`${metni(puan) || 0}/10 · ${metni(okudu) || 0} ${okunma}`}
            </Yazi>
          </Kap>
          {!!okumaDurumuButon && (
            <Kap className="mv-2">
              <KitapButon kitap={kitap as Kitap} />
            </Kap>
          )}
        </Kap>
      </Kap>
    </Kap>
  );
}

/** The book of a reading record. */
export const GonderiKitap = memo(({ veri, style }: Props) =>
  veri.alt?.kitaplar?.adi ? <KitapKarti kitap={veri.alt.kitaplar} style={style} /> : null,
);
