/*
 * Shows the genres as a wrapping grid of link cards under a search box. The search text is local
 * state and the list is filtered again on each render, with no request to the service. A card's
 * place among the genres found sets both its size and its tile colour.
 */
import { useState } from 'react';
import { metni } from '../../../base/metni';
import { aramayaUyarMi } from '../../../forms/filter/aramayaUyarMi';
import { InputArama } from '../../../forms/InputArama';
import { useCeviri } from '../../../lang/useCeviri';
import { DugmeLink } from '../../../ui/button/linkButonlari';
import { IkonTurlerBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { KitapTuru } from '../kitapListeleri';
import { RenkliKutu } from './RenkliKutu';

const ONDEKILER = 10;
const buyuk = { kutu: 13, ikon: 20, adi: 17 };
const kucuk = { kutu: 11, ikon: 16, adi: 15 };

function TurKarti({ tur, sira }: { tur: KitapTuru; sira: number }) {
  const { x_kitap } = useCeviri('kitaplar');
  // Places 0 to 9 get the large sizes and place 10 is the first small one. The place is counted
  // after filtering, so a genre that stands at 25 in the full list grows to the large size when a
  // search makes it the first match.
  const boy = sira < ONDEKILER ? buyuk : kucuk;
  return (
    <DugmeLink
      className="w-yuzde-48 flex-row items-center gap-2 pv-1 rounded-2 active:opacity-65__i"
      sayfa="kitap-turu/[seo_adi]"
      params={{ seo_adi: metni(tur.seo_adi) }}
      cacheValue={{ kitapTuru: tur }}
    >
      <RenkliKutu renkSirasi={sira} boyut={boy.kutu} Ikon={IkonTurlerBos} ikonFontSize={boy.ikon} />
      <Kap className="flex-1">
        <Yazi fm fontSize={boy.adi}>
          {metni(tur.adi)}
        </Yazi>
        <Yazi silik fontSize={12}>
          {x_kitap(tur.kitapSayisi ?? 0)}
        </Yazi>
      </Kap>
    </DugmeLink>
  );
}

/** The genres, with a search over their names. */
export function KitapTurleri({ turler }: { turler: KitapTuru[] }) {
  const { kitapTuruAra } = useCeviri('kitaplar');
  const [arama, setArama] = useState('');
  // Trimming serves the test alone: a box holding only spaces shows the full list, while a real
  // search hands the text to aramayaUyarMi as it was typed.
  const bulunanlar = arama.trim()
    ? turler.filter(({ adi }) => aramayaUyarMi(metni(adi), arama))
    : turler;
  return (
    <Kap className="ph-4 gap-4">
      <InputArama value={arama} onChangeText={setArama} placeholder={kitapTuruAra} />
      <Kap className="flex-row flex-wrap justify-between gap-3">
        {bulunanlar.map((tur, sira) => (
          <TurKarti key={metni(tur.seo_adi)} tur={tur} sira={sira} />
        ))}
      </Kap>
    </Kap>
  );
}
