/*
 * Lists what stores ask for a book's editions, under a heading that leads to the book's fiyatlar
 * section. Empty entries are dropped first, then each row that has a price text is spread into
 * FiyatSatiri. That line puts the edition on the left, drawn by Baski, and the store, the price
 * and the buy link on the right. The edition, the store and the buy link are separate buttons with
 * separate targets.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { doluYazi } from '../../../../base/doluYazi';
import { noktali } from '../../../../base/noktali';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDis } from '../../../../links/useLinkDis';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { useLinkOkur } from '../../../../links/useLinkOkur';
import { Widget } from '../../../../lists/Widget';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { Kitap } from '../../../../records/kitap';
import { Dugme } from '../../../../ui/Dugme';
import { IkonDisLink } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { OkurResmi } from '../../../../ui/picture/OkurResmi';
import { Yazi } from '../../../../ui/Yazi';
import type { MagazaFiyati } from './magazaFiyati';

/**
 * The edition's own fields build the link, so a press opens the fiyatlar section of this edition,
 * which need not be the book whose page is open.
 */
function Baski({ kitap }: { kitap: Partial<Kitap> }) {
  const { sayfa } = useCeviri('kitaplar');
  const kitapLinki = useLinkKitap();
  // The edition details may be absent, hence the optional reads of the publisher and the page
  // count further down.
  const { id, seo_adi, adi, resim, baskiBilgileriArray: baski } = kitap;
  return (
    <Dugme
      className="flex-1 flex-row items-center gap-3 active:opacity-75"
      onPress={kitapLinki({ kitap, id, seo_adi, bolum: 'fiyatlar' })}
    >
      <KitapResmi r={resim} w={40} alt={adi} />
      <Kap className="flex-1">
        <Yazi fb fontSize={14}>
          {adi}
        </Yazi>
        <Yazi silik fontSize={12}>
          {noktali(baski?.yayinevi, doluYazi`${baski?.sayfaSayisi} ${sayfa}`)}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/**
 * The parameters are the fields of one price record, spread by the caller. Without an edition an
 * empty box of the same flex share takes its place, which keeps the store and the price in the
 * right half.
 */
function FiyatSatiri({ fiyat, link, magaza, kitap }: MagazaFiyati) {
  const { satin_al } = useCeviri('kitaplar');
  const okurLinki = useLinkOkur();
  const dis = useLinkDis();
  // A store may be null and may have no profile. Its title is then still shown where there is one,
  // but the button around it takes no press.
  const { profil, baslik } = magaza ?? {};
  return (
    <Kap className="flex-row items-center gap-2 ph-4 pv-2 border-t border-cizgi-thin">
      {kitap ? <Baski kitap={kitap} /> : <Kap className="flex-1" />}
      <Kap className="flex-1 flex-row flex-wrap items-center justify-end gap-2">
        <Dugme
          className="flex-row items-center gap-1 bg-gri rounded-full p-1 pr-2 active:opacity-75"
          onPress={profil ? okurLinki({ okur: profil }) : undefined}
          noPress={!profil}
          hitSlop={8}
        >
          <OkurResmi r={profil?.resim} w={20} alt={baslik} />
          <Yazi fm tekSatir fontSize={12}>
            {baslik}
          </Yazi>
        </Dugme>
        <Yazi fm tekSatir fontSize={14}>
          {fiyat}
        </Yazi>
        <Dugme
          className="flex-row items-center gap-1 active:opacity-75"
          onPress={link ? dis(link) : undefined}
          hitSlop={10}
        >
          <Yazi fb color="mavi" fontSize={14}>
            {satin_al}
          </Yazi>
          <IkonDisLink fontSize={14} color="mavi" />
        </Dugme>
      </Kap>
    </Kap>
  );
}

type Props = { item: { fiyatlar?: MagazaFiyati[] }; kitap: Partial<Kitap> };

/** What stores ask for the editions of a book. */
export function KitapGenelBakisFiyatlar({ item, kitap }: Props) {
  const { fiyatlar: baslik } = useCeviri('bolumler');
  const kitapLinki = useLinkKitap();
  // The list may be absent or hold nulls: from null and one record, one row is left.
  const fiyatlar = doluOgeler(item.fiyatlar);
  // With no entries left the heading goes too. The return stands after the hooks because React
  // needs the same hooks to run on each render.
  if (!fiyatlar.length) return null;
  const { id, seo_adi } = kitap;
  return (
    <Widget baslik={baslik} baslikOnPress={kitapLinki({ kitap, id, seo_adi, bolum: 'fiyatlar' })}>
      {fiyatlar.map((satir) => satir.fiyat && <FiyatSatiri key={satir.id} {...satir} />)}
    </Widget>
  );
}
