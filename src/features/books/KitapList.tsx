/*
 * Draws one book as a row: SiraSutunu, the cover, then a column with title, first author and
 * rating. KitapListHam settles one press handler, which the cover and the title share, and asks
 * butonAlani for the buttons. If any come back, they sit beside the text and wrap below it when
 * space runs out; otherwise the text stands alone. Whatever the caller passes as `alt` follows in
 * both cases.
 */
import { memo, type ReactNode } from 'react';
import { doluYazi } from '../../base/doluYazi';
import { metni } from '../../base/metni';
import { noktali } from '../../base/noktali';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useLinkGonderi } from '../../links/useLinkGonderi';
import { useLinkKitap } from '../../links/useLinkKitap';
import { resimAlaniYokMu } from '../../lists/kartKurallari';
import { SiraSutunu } from '../../lists/SiraSutunu';
import { KitapResmi } from '../../media/KitapResmi';
import type { Kitap } from '../../records/kitap';
import { Buton } from '../../ui/button/Buton';
import { Dugme } from '../../ui/Dugme';
import { IkonYildiz } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { KitapButon } from './KitapButon';
import { KitapListYazarlar } from './KitapListYazarlar';

type Props = {
  veri: Kitap;
  /** Offers the reading-status button. */
  buton?: boolean;
  butonRender?: ReactNode;
  fromNeOkusam?: boolean;
  alt?: ReactNode;
  link?: LinkNesnesi;
  disabled?: boolean;
};

/**
 * Applies only when the status button shares its row with the post button; alone it has no such
 * limit.
 */
const durumButonuStili = { maxWidth: '55%' };
// The button goes below where this has less room; a narrow box holds it nevertheless.
const bilgiStili = { flexBasis: 160, flexGrow: 1, flexShrink: 1 };

function PuanSatiri({ veri }: { veri: Kitap }) {
  const { okunmaEtiketi } = useCeviri('kitaplar');
  // The plain number decides and the ready-made text is shown, so a count of zero leaves the
  // reading part empty.
  const okunma = nu(veri.okuduDuz) ? doluYazi`${veri.okudu} ${okunmaEtiketi}` : '';
  // Extra information takes the place of the reading count; the two are not shown together.
  const ek = metni(veri.ekBilgi) || okunma;
  // A rating of 8.4 becomes " 8.4/10"; the leading space parts it from the star.
  const puan = doluYazi` ${veri.puan}/10`;
  if (!puan && !ek) return null;
  return (
    <Kap className="flex-row">
      {!!puan && <IkonYildiz silik fontSize={14} top={1} />}
      <Yazi silik fontSize={14} className="shrink-1">
        {noktali(puan, ek)}
      </Yazi>
    </Kap>
  );
}

function GonderiButonu({ islemid, className }: { islemid: string | number; className: string }) {
  const { gonderiyeGit } = useCeviri('ortak');
  const gonderiLinki = useLinkGonderi();
  return (
    <Buton size="small-medium" className={className} onPress={gonderiLinki({ islemid })}>
      {gonderiyeGit}
    </Buton>
  );
}

function butonAlani({ veri, buton = true, butonRender, fromNeOkusam }: Props): ReactNode {
  // Only undefined means "not given": a caller who passes null gets a row without buttons, the
  // post button included.
  if (butonRender !== undefined) return butonRender;
  // Needs the caller's consent, which is the default, and a record that carries okumaDurumuButon.
  const durumButonu = buton && !!veri.okumaDurumuButon && (
    <KitapButon kitap={veri} neOkusam={fromNeOkusam} />
  );
  if (!veri.gonderiId) return durumButonu && <Kap className="pt-2">{durumButonu}</Kap>;
  return (
    <Kap className="flex-row w-full gap-2">
      {durumButonu && <Kap style2={durumButonuStili}>{durumButonu}</Kap>}
      <GonderiButonu islemid={veri.gonderiId} className={durumButonu ? 'max-w-yuzde-48' : 'dr'} />
    </Kap>
  );
}

function KitapListHam(p: Props) {
  const { veri, alt, disabled } = p;
  const { yayindaDegil } = useCeviri('kitaplar');
  const kitapLinki = useLinkKitap();
  // Has to stay below the hooks, which React expects to run in the same order on every render.
  if (resimAlaniYokMu(veri)) return null;
  const { adi, id, seo_adi } = veri;
  // A link from the caller wins over the book's own page.
  const link = p.link ?? kitapLinki({ id, seo_adi, kitap: veri });
  const onPress = disabled ? undefined : link;
  // Called as a function, not rendered as a component, since the layout below depends on whether
  // the result is empty; an element would count as present even if it drew nothing. For the same
  // reason butonAlani must not use hooks conditionally or otherwise rely on being a component.
  const butonlar = butonAlani(p);
  const bilgiler = (
    <>
      <Dugme
        className="pt-4 mt-eksi-4 pb-2 mb-eksi-2 active:opacity-50"
        onPress={onPress}
        noPress={disabled}
      >
        <Yazi fb satirSayisi={2}>
          {adi}
        </Yazi>
      </Dugme>
      {!!nu(veri.silinme) && (
        <Kap className="bg-siyah rounded-full ph-3 pv-0_5 self-start mv-1">
          <Yazi fm fontSize={14} color="beyaz" className="letter-wide">
            {yayindaDegil}
          </Yazi>
        </Kap>
      )}
      <KitapListYazarlar yazarlar={veri.yazarlar} />
      <PuanSatiri veri={veri} />
    </>
  );
  return (
    <Kap className="flex-row ph-4 pv-2">
      <SiraSutunu b={veri.b} />
      <KitapResmi r={veri.resim} w={60} alt={adi} onPress={onPress} />
      <Kap className="flex-1 pl-4">
        {butonlar ? (
          <Kap className="flex-row flex-wrap items-center gap-2">
            <Kap style2={bilgiStili}>{bilgiler}</Kap>
            {butonlar}
          </Kap>
        ) : (
          bilgiler
        )}
        {alt}
      </Kap>
    </Kap>
  );
}

/** A book in a list. */
export const KitapList = memo(KitapListHam);
