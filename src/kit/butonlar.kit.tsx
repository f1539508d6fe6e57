/*
 * Shows the buttons in their variants, sizes and states, with and without icons. The variants are
 * read from the colour table and split by name into those for plain and those for coloured ground;
 * the sizes are a list kept by hand.
 */
import { Buton } from '../ui/button/Buton';
import { ButonIkon } from '../ui/button/ButonIkon';
import { ButonWithIkon } from '../ui/button/ButonWithIkon';
import { type ButonSize, type ButonVariant, butonYaziColors } from '../ui/button/butonBicimleri';
import { IkonMtAsagiYon, IkonMtBegenBos, IkonMtBegenDolu, IkonMtEkle } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';

export const baslik = 'Buttons';

/**
 * A variant added to the colour table gets its sample here by itself. `Object.keys` gives plain
 * strings, hence the cast.
 */
const bicimler = Object.keys(butonYaziColors) as ButonVariant[];
// White ones are made for coloured ground.
const [beyazlar, renkliler] = [true, false].map((beyazMi) =>
  bicimler.filter((bicim) => bicim.includes('beyaz') === beyazMi),
);
/**
 * The type rejects a wrong size but does not notice a missing one: a new size has to be added
 * here.
 */
const boyutlar: ButonSize[] = ['small-xl', 'small', 'small-medium', 'normal', 'large'];
const islev = () => {};
const SIRA = 'flex-row flex-wrap items-center gap-2';

/**
 * The variant's name serves as key, look and label, so a sample can be found in the code by what
 * it says.
 */
const ornek = (bicim: ButonVariant) => (
  <Buton key={bicim} variant={bicim} onPress={islev}>
    {bicim}
  </Buton>
);

export default function Butonlar() {
  return (
    <>
      <Kap className={SIRA}>{renkliler?.map(ornek)}</Kap>
      <Kap className={`${SIRA} bg-mavi rounded-4 p-3`}>{beyazlar?.map(ornek)}</Kap>
      <Kap className={SIRA}>
        {boyutlar.map((boyut) => (
          <Buton key={boyut} size={boyut} onPress={islev}>
            {boyut}
          </Buton>
        ))}
      </Kap>
      <Kap className={SIRA}>
        <Buton active>active</Buton>
        <Buton disabled>disabled</Buton>
        <Buton loading>loading</Buton>
        <Buton nokta>nokta</Buton>
      </Kap>
      <Kap className={SIRA}>
        <ButonWithIkon Ikon={IkonMtEkle} IkonSag={IkonMtAsagiYon} onPress={islev}>
          Kitap ekle
        </ButonWithIkon>
        {boyutlar.map((boyut) => (
          <ButonIkon key={boyut} size={boyut} Ikon={IkonMtBegenBos} onPress={islev} />
        ))}
        <ButonIkon Ikon={IkonMtBegenBos} IkonActive={IkonMtBegenDolu} active />
        <ButonIkon Ikon={IkonMtBegenBos} loading />
      </Kap>
    </>
  );
}
