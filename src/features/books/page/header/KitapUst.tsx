/*
 * Draws the top of a book's page from a record that may still be partial: cover, subtitle, title
 * and authors, with a row of buttons below. What is already known is shown while the rest loads,
 * and placeholders fill the other places. The buttons appear once loading has ended and the book
 * has an id.
 */
import { useSetKitapDegisim } from '../../../../api/useSetKitapDegisim';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkResimBuyut } from '../../../../links/useLinkResimBuyut';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { Kitap } from '../../../../records/kitap';
import { ApiButon } from '../../../../ui/button/ApiButon';
import { ButonYukleniyor } from '../../../../ui/button/ButonYukleniyor';
import { Kap } from '../../../../ui/Kap';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { Yazi } from '../../../../ui/Yazi';
import { KitapButon } from '../../KitapButon';
import { KitapListYazarlar } from '../../KitapListYazarlar';

type Props = { kitap: Partial<Kitap>; loading: boolean };

/**
 * The title has three outcomes: a known adi shows at once, even while loading; a missing one shows
 * a placeholder during loading and kitapBulunamadi afterwards. The authors wait for loading to end
 * in either case.
 */
function Adlar({ kitap, loading }: Props) {
  const { kitapBulunamadi } = useCeviri('ortak');
  const { adi, altbaslik, yazarlar } = kitap;
  return (
    <Kap className="flex-1 justify-end">
      {!!altbaslik && (
        <Yazi silik tekSatir fontSize={15}>
          {altbaslik}
        </Yazi>
      )}
      {loading && !adi ? (
        <YaziYukleniyor fontSize={20} className="w-50" />
      ) : (
        <Yazi fb satirSayisi={3} fontSize={20}>
          {adi || kitapBulunamadi}
        </Yazi>
      )}
      {loading ? (
        <YaziYukleniyor fontSize={15} className="w-30" />
      ) : (
        <KitapListYazarlar yazarlar={yazarlar} fontSize={15} color="mavi" />
      )}
    </Kap>
  );
}

/**
 * Used after loading, when the id is known to be present; the other fields of the record are not
 * checked before the cast to Kitap.
 */
function Dugmeler({ kitap }: { kitap: Kitap }) {
  const { takipEt, takiptesin } = useCeviri('ortak');
  const kitapDegisti = useSetKitapDegisim();
  return (
    <>
      <Kap className="flex-2">
        <KitapButon kitap={kitap} noAlignSelf />
      </Kap>
      <Kap className="flex-1">
        <ApiButon
          size="small-medium"
          config={{
            url: kitap.id ? `kitapTakipEt?id=${encodeURIComponent(kitap.id)}` : '',
            isActive: kitap.takipDurum,
            normalProps: { baslik: takipEt },
            activeProps: { baslik: takiptesin },
            // Passes the new follow state on as 1 or 0 under the book's id, so that the changed
            // record agrees with the button.
            onButonChanged: (takipte) =>
              kitapDegisti({ id: kitap.id, takipDurum: takipte ? 1 : 0 }),
            // Names the book's own request, with its id, as the record to read when the press got
            // no answer.
            onCevapsiz: (kayitOku) => kayitOku('kitap', 'kitapCek', { id: kitap.id }),
          }}
        />
      </Kap>
    </>
  );
}

/** A book's cover and names, with what the member can do about it. */
export function KitapUst({ kitap, loading }: Props) {
  const resimBuyut = useLinkResimBuyut();
  // The enlarged view prefers resimB and falls back to the picture shown on the page.
  const { resim, resimB, adi } = kitap;
  // A book that was not found has no id once loading ends, so the button row disappears. The
  // placeholders use the same flex-2 and flex-1 split as the real buttons, which keeps the widths
  // steady.
  return (
    <Kap className="ph-4 pb-3 gap-3">
      <Kap className="flex-row gap-4">
        <KitapResmi
          oncelikli
          w={60}
          r={resim}
          loading={loading && !resim}
          alt={adi}
          onPress={resimBuyut({ resim: resimB || resim, turu: 'kitaplar' })}
        />
        <Adlar kitap={kitap} loading={loading} />
      </Kap>
      {(loading || !!kitap.id) && (
        <Kap className="flex-row gap-2">
          {loading ? (
            <>
              <ButonYukleniyor size="small-medium" className="flex-2" />
              <ButonYukleniyor size="small-medium" className="flex-1" />
            </>
          ) : (
            <Dugmeler kitap={kitap as Kitap} />
          )}
        </Kap>
      )}
    </Kap>
  );
}
