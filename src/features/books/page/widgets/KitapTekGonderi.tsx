/*
 * Shows some posts about a book under a heading, and a button to the rest when there are more. The
 * heading and the button share one link, built from the book and the row's section. The visibility
 * flags are passed on unchanged to each post.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { Widget } from '../../../../lists/Widget';
import type { Sayi } from '../../../../records/degerler';
import type { Gonderi as GonderiKaydi } from '../../../../records/gonderi';
import type { Kitap } from '../../../../records/kitap';
import { Buton } from '../../../../ui/button/Buton';
import { Kap } from '../../../../ui/Kap';
import { Gonderi } from '../../../posts/Gonderi';

type Props = {
  veri: { baslik?: string; bolum?: string; liste?: GonderiKaydi[]; toplamSayi?: Sayi };
  kitap: Partial<Kitap>;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/** A few of the posts about a book. */
export function KitapTekGonderi({ veri, kitap, ...gorunurluk }: Props) {
  const { tekGonderiTumunuGor } = useCeviri('kitaplar');
  const kitapLinki = useLinkKitap();
  const { baslik, bolum, toplamSayi } = veri;
  // Empty entries go before the list is drawn and counted. The button compares the total with what
  // is left: 12 posts with 3 shown bring it up, 3 with 3 do not, and a total of null counts as no
  // more.
  const liste = doluOgeler(veri.liste);
  const link = kitapLinki({ kitap, id: kitap.id, seo_adi: kitap.seo_adi, bolum });
  return (
    <Widget baslik={baslik} baslikOnPress={link} className="pb-4">
      {liste.map((gonderi) => (
        <Gonderi key={gonderi.id} gonderiVeri={gonderi} {...gorunurluk} />
      ))}
      {nu(toplamSayi) > liste.length && (
        <Kap className="items-center pt-4">
          <Buton size="small" variant="cizgi" onPress={link}>
            {tekGonderiTumunuGor(toplamSayi ?? 0, bolum)}
          </Buton>
        </Kap>
      )}
    </Widget>
  );
}
