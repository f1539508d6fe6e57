/*
 * Gathers the counts of a book and the profile of its readers in one widget. If the edition has
 * counts of its own, two headed blocks appear, the overall counts first and the edition's after
 * them; otherwise the overall counts stand alone without a second heading. The reader profile is
 * drawn only when both the age and the gender rows have entries.
 */
import { useEkMetin } from '../../../../lang/useEkMetin';
import { Widget } from '../../../../lists/Widget';
import type { Kitap } from '../../../../records/kitap';
import { Kap } from '../../../../ui/Kap';
import { Cinsiyetler, YasGruplari, type YuzdeSatiri } from './OkurProfili';
import { SayilarButon, type SayiOgesi } from './SayilarButon';

export type KitapIstatistikKaydi = {
  sayilar?: SayiOgesi[];
  /** Of this edition alone. */
  basimSayilar?: SayiOgesi[];
  cinsiyet?: YuzdeSatiri[];
  yas?: YuzdeSatiri[];
};

type Props = { kitap?: Partial<Kitap>; istatistikler?: KitapIstatistikKaydi | null };

/** Who reads a book, and what they do with it. */
export function KitapIstatistikler({ kitap, istatistikler }: Props) {
  const ek = useEkMetin();
  if (!kitap) return null;
  // The record may be null, as when there is nothing to report. The outer heading still appears
  // then, and SayilarButon gets no list.
  const { sayilar, basimSayilar, cinsiyet, yas } = istatistikler ?? {};
  return (
    <Widget baslik={ek('kitapIstatistikler')}>
      {basimSayilar?.length ? (
        <>
          <Widget baslik={ek('butunIstatistikler')}>
            <SayilarButon kitap={kitap} sayilar={sayilar} />
          </Widget>
          <Widget baslik={ek('basimIstatistikleri')}>
            <SayilarButon kitap={kitap} sayilar={basimSayilar} />
          </Widget>
        </>
      ) : (
        <SayilarButon kitap={kitap} sayilar={sayilar} />
      )}
      {!!yas?.length && !!cinsiyet?.length && (
        <Widget baslik={ek('okurProfili')}>
          <Kap className="flex-row gap-6 ph-4">
            <Cinsiyetler dizi={cinsiyet} />
            <YasGruplari dizi={yas} />
          </Kap>
        </Widget>
      )}
    </Widget>
  );
}
