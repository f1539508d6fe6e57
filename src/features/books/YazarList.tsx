/*
 * Draws one author as a row: SiraSutunu, picture, name and a summary line, with the caller's own
 * button at the end. Picture and name share one press handler, which is dropped when the row is
 * disabled. The summary is put together before the layout from the rating, the kinds of work and a
 * reader count, with fallbacks where the record is silent.
 */
import { memo, type ReactNode } from 'react';
import { metni } from '../../base/metni';
import { noktali } from '../../base/noktali';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkYazar } from '../../links/useLinkYazar';
import { SiraSutunu } from '../../lists/SiraSutunu';
import type { Yazar } from '../../records/yazar';
import { useDarMi } from '../../style/useWindowSizes';
import { Dugme } from '../../ui/Dugme';
import { IkonYildiz } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { YazarResmi } from '../../ui/picture/YazarResmi';
import { Yazi } from '../../ui/Yazi';

type Props = { veri: Yazar; butonRender?: ReactNode; disabled?: boolean };

function YazarListHam({ veri, butonRender, disabled }: Props) {
  const m = useCeviri('yazarlar');
  const { numberToWords } = useCeviri('ortak');
  const yazarLinki = useLinkYazar();
  // Half a word is no easier to read than a shortened name.
  const darMi = useDarMi();
  // An author without a picture, an empty address included, gets no row at all. The test follows
  // the hooks so that their order stays the same.
  if (!veri?.resim) return null;
  const { adi, resim, puan, turlerAdi, okudu, ekBilgi } = veri;
  const onPress = disabled ? undefined : yazarLinki({ yazar: veri });
  // Governs both the star and the rating text, so neither appears without the other.
  const puanVarMi = metni(puan) !== '';
  // Where the kinds of work are missing, the general word for an author stands in. The reader
  // count is compared with the empty string rather than tested for truth, so 0 is still written
  // while null and undefined are left out.
  const ozet = noktali(
    puanVarMi && `${puan}/10`,
    metni(turlerAdi) || m.yazar,
    ekBilgi || ((okudu ?? '') !== '' && m.okurSayisi(numberToWords(nu(okudu)))),
  );
  return (
    <Kap className="flex-row ph-4 pv-2 gap-3 items-center">
      <SiraSutunu b={veri.b} />
      <YazarResmi r={resim} w={60} alt={adi} onPress={onPress} />
      <Kap className="flex-1 gap-1">
        <Dugme
          className="pt-4 mt-eksi-4 pb-2 mb-eksi-2 active:opacity-50"
          onPress={onPress}
          noPress={disabled}
        >
          <Yazi fb satirSayisi={darMi ? 1 : 2} fontSize={16}>
            {adi}
          </Yazi>
        </Dugme>
        <Kap className="flex-row items-center gap-1">
          {puanVarMi && <IkonYildiz silikV2 fontSize={15} />}
          <Yazi tekSatir silik fontSize={15} className="shrink-1">
            {ozet}
          </Yazi>
        </Kap>
        {!!ekBilgi && (
          <Yazi silik fontSize={13} className="mt-1">
            {ekBilgi}
          </Yazi>
        )}
      </Kap>
      {butonRender}
    </Kap>
  );
}

/** An author in a list. */
export const YazarList = memo(YazarListHam);
