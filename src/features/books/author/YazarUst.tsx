/*
 * Draws the head of an author's page: picture, name, best-known book, kinds of work and the like
 * and follow buttons. YazarUstHam decides part by part between placeholder and content, since a
 * link may already have brought the name or picture while the rest is loading. The buttons publish
 * their changes under 'yazar', and an unanswered press makes YazarButon read the author again.
 */
import { memo } from 'react';
import { kayitOkuyucu } from '../../../api/kayitOkuyucu';
import { useApiGet } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { doluOgeler } from '../../../base/doluOgeler';
import { doluYazi } from '../../../base/doluYazi';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { useLinkResimBuyut } from '../../../links/useLinkResimBuyut';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Yazar } from '../../../records/yazar';
import { ButonYukleniyor } from '../../../ui/button/ButonYukleniyor';
import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { ButonAjax } from './ButonAjax';

type Props = { yazar: Partial<Yazar>; loading: boolean };

/** What kinds of work an author has done. */
export const YazarTurler = memo(({ yazar }: Pick<Props, 'yazar'>) => {
  const turler = doluOgeler(yazar.turler);
  // Entries without a label are skipped one by one; with no entries at all the scroller is left
  // out too.
  return turler.length ? (
    <Scroll horizontal scrollCubukGizle contentClassName="gap-1">
      {turler.map(
        ({ baslik, seo }) =>
          !!baslik && (
            <Kap key={seo} className="bg-kirmizi rounded-full ph-2 pv-0_5">
              <Yazi fm fontSize={12} color="beyaz-gunduz">
                {baslik}
              </Yazi>
            </Kap>
          ),
      )}
    </Scroll>
  ) : null;
});

/** Liking and following an author. */
export const YazarButon = memo(({ yazar }: Pick<Props, 'yazar'>) => {
  const yayinla = useSetDataDegisim();
  const { id, seo_adi, begeniButon, takipButon } = yazar;
  const apiGet = useApiGet();
  // After a press that got no answer, the state on screen is only a guess, so the whole author is
  // fetched by seo_adi.
  const yazariOku = () => void kayitOkuyucu(apiGet, yayinla)('yazar', 'yazarCekV2', { seo_adi });
  // The buttons come as a pair: if the record lacks one, neither is drawn.
  if (!begeniButon || !takipButon) return null;
  // Each button publishes the id and its own field only, so a late answer to a like does not carry
  // an old follow state with it.
  return (
    <Kap className="flex-row gap-2">
      <ButonAjax
        veri={begeniButon}
        yayinla={(yeni) => yayinla('yazar', { id, begeniButon: yeni })}
        onCevapsiz={yazariOku}
        className="flex-1"
      />
      <ButonAjax
        veri={takipButon}
        yayinla={(yeni) => yayinla('yazar', { id, takipButon: yeni })}
        onCevapsiz={yazariOku}
        className="flex-1"
      />
    </Kap>
  );
});

function EnPopulerKitap({ yazar }: Pick<Props, 'yazar'>) {
  const kitapLinki = useLinkKitap();
  const { enPopulerKitap: kitap, enPopulerKitapTuru } = yazar;
  // The label decides, not the book: with a label but no named book, the label stands alone
  // without a link.
  if (!enPopulerKitapTuru) return null;
  return (
    <Yazi silik tekSatir fontSize={14}>
      {!!kitap?.adi && (
        <YaziLink
          color="mavi"
          fontSize={14}
          onPress={kitapLinki({ kitap, id: kitap.id, seo_adi: kitap.seo_adi })}
        >
          {kitap.adi}
        </YaziLink>
      )}
      {doluYazi` ${enPopulerKitapTuru}`}
    </Yazi>
  );
}

function YazarUstHam({ yazar, loading }: Props) {
  const { yazar_bulunamadi } = useCeviri('yazarlar');
  const resimBuyut = useLinkResimBuyut();
  // The enlarged view prefers resimB and falls back to the picture shown here.
  const { adi, resim, resimB } = yazar;
  // The default picture and the "not found" text wait until loading ends, so they do not flash up
  // before the record arrives. With a name from the link and no picture, for instance, the name
  // shows at once while the picture is still marked as loading. Kinds and buttons are held back
  // until loading ends, whatever the link brought.
  return (
    <Kap className="ph-4 pb-3 gap-3">
      <Kap className="flex-row items-center gap-4">
        <YazarResmi
          w={100}
          r={resim || (loading ? undefined : varsayilanResimler.yazar)}
          loading={loading && !resim}
          alt={adi}
          onPress={resimBuyut({ resim: resimB || resim, turu: 'yazarlar' })}
        />
        <Kap className="flex-1 gap-1">
          {loading && !adi ? (
            <YaziYukleniyor fontSize={18} className="w-40" />
          ) : (
            <Yazi fb satirSayisi={2} fontSize={18}>
              {adi || yazar_bulunamadi}
            </Yazi>
          )}
          <EnPopulerKitap yazar={yazar} />
          {loading ? (
            <YaziYukleniyor fontSize={14} className="w-20" />
          ) : (
            <YazarTurler yazar={yazar} />
          )}
        </Kap>
      </Kap>
      {loading ? (
        <ButonYukleniyor size="small-medium" className="w-full" />
      ) : (
        <YazarButon yazar={yazar} />
      )}
    </Kap>
  );
}

/** An author's picture and name, with what the member can do about them. */
export const YazarUst = memo(YazarUstHam);
