/*
 * Fills the menu of HikayemBolumButon with a row for a new chapter, followed by one for each
 * chapter that the story has. All rows get their target from the same link function: with only a
 * hikayeId it stands for a new chapter, with an id as well for an existing one. The chapter that
 * is already open is marked.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolumEkle } from '../../../links/useLinkHikayeBolumEkle';
import type { Sayi } from '../../../records/degerler';
import type { HikayemItem } from '../../../records/hikaye';
import { IkonMtEkle, IkonMtHesapOnayDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useZamanHesapla } from '../../../ui/time/useZamanHesapla';

type Props = {
  item: Partial<HikayemItem>;
  /** The chapter that is open. */
  seciliBolumId?: Sayi;
  /**
   * Comes from the surrounding AcilirMenu and goes to every row, the one for a new chapter
   * included.
   */
  setHiddenVisible: () => void;
};

/** A new chapter, or one of those that stand. */
export function HikayemBolumSecimi({ item, seciliBolumId, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const zamanHesapla = useZamanHesapla();
  const link = useLinkHikayeBolumEkle();
  // The row for a new chapter must stay the first child, since nativeFirstSticky is about that
  // one. Its Kap has a background of its own, so that chapters passing behind it would not show
  // through.
  return (
    <AcilirMenuScroll nativeFirstSticky contentClassName="ph-2 gap-1">
      <Kap className="bg-ana pb-1">
        <AcilirMenuItem
          title={m.yeniBolum}
          IkonR={IkonMtEkle}
          className="border border-cizgi"
          setHiddenVisible={setHiddenVisible}
          onPress={link({ hikayeId: item.id })}
        />
      </Kap>
      {doluOgeler(item.bolumler).map((bolum) => {
        // Both ids go through the same conversion before they are compared. The first test keeps a
        // chapter whose id comes out as 0 from being marked when seciliBolumId comes out as 0 too.
        // With 7 open, chapter 7 is marked and chapter 8 is not.
        const seciliMi = !!nu(bolum.id) && nu(bolum.id) === nu(seciliBolumId);
        const { yazi } = zamanHesapla({ input: bolum.tarihsaat_d, istenen: 'normal' });
        return (
          <AcilirMenuItem
            key={bolum.id}
            title={bolum.baslik}
            bilgi={`${m.sonGuncelleme}: ${yazi}`}
            label={
              nu(bolum.isYayin)
                ? { turu: 'yesil', size: 'small', children: m.yayinda }
                : { turu: 'gri', size: 'small', children: m.taslak }
            }
            active={seciliMi}
            SagIkon={seciliMi ? IkonMtHesapOnayDolu : undefined}
            setHiddenVisible={setHiddenVisible}
            onPress={link({ id: bolum.id, hikayeId: bolum.hikayeId })}
          />
        );
      })}
    </AcilirMenuScroll>
  );
}
