/*
 * Draws one cell with the member's score for a book and opens a menu of ten scores, plus a button
 * that takes the score away. The score shown comes from useKaydedilen, and a tap goes through
 * degeriKaydet under the same key, so both speak of the same saved value. When the request ends
 * without an answer, the caller is told through onCevapsiz.
 */
import { memo } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { degeriKaydet, useKaydedilen } from '../../../base/kaydedilen';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtCopKutusuBos, IkonYildiz, IkonYildizBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { hucre, hucreIkonu, hucreYazisi } from './hucreSiniflari';
import { kitapIslemi } from './kitapIslemi';

type Props = { id: Sayi; veri?: Sayi; soruldu?: number; onCevapsiz: () => void };

const puanlar = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

function PuanVerHam({ id, veri, soruldu, onCevapsiz }: Props) {
  const { puan: puanYazisi, puanVerSorusu, puanimiKaldir } = useCeviri('kitaplar');
  const apiGet = useApiGet();
  const anahtar = kitapIslemi('kitapPuanVer', id);
  // A missing or unreadable score becomes 0, which stands for "not rated" in the rest of the
  // component.
  const { deger: puan = 0, gidiyorMu } = useKaydedilen(anahtar, nu(veri) || 0, soruldu);

  // Takes 1 to 10 for a score and 0 for its removal; both go to the same endpoint.
  const ver = async (yeni: number, kapat: () => void) => {
    // A tap on the present score sends nothing and leaves the menu open: with puan 7, pressing 7
    // ends here, pressing 8 goes on.
    if (yeni === puan) return;
    // Closes before the request is awaited, so the member does not wait for the server with the
    // menu open.
    kapat();
    const istek = () => apiGet('kitapPuanVer', { id, puan: yeni });
    // Without an answer it is unknown whether the server took the score, so the caller gets the
    // chance to read the state again.
    const { cevapsiz } = await degeriKaydet(anahtar, yeni, istek);
    if (cevapsiz) onCevapsiz();
  };

  const Ikon = puan ? IkonYildiz : IkonYildizBos;
  // The button of the present score is the one that is not active. Without a score an empty box
  // with the same classes takes the place of the removal button, so the last row keeps its layout.
  // The caption puts the number first: a score of 8 gives "8" and the word, 0 gives the word
  // alone.
  return (
    <AcilirMenu
      className={hucre}
      disabled={gidiyorMu}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="pb-4">
          <AcilirMenuBaslik>{puanVerSorusu}</AcilirMenuBaslik>
          <Kap className="flex-row flex-wrap gap-2 ph-4 w-full md:w-75">
            {puanlar.map((sayi) => (
              <ButonWithIkon
                key={sayi}
                className="grow-1 min-w-20"
                size="large"
                active={sayi !== puan}
                Ikon={IkonYildiz}
                onPress={() => void ver(sayi, setHiddenVisible)}
              >
                {String(sayi)}
              </ButonWithIkon>
            ))}
            {puan ? (
              <ButonWithIkon
                className="grow-2 min-w-40"
                size="large"
                variant="text"
                Ikon={IkonMtCopKutusuBos}
                ikonFontSize={20}
                onPress={() => void ver(0, setHiddenVisible)}
              >
                {puanimiKaldir}
              </ButonWithIkon>
            ) : (
              <Kap className="grow-2 min-w-40" />
            )}
          </Kap>
        </AcilirMenuScroll>
      )}
    >
      <Kap className={hucreIkonu}>
        <Ikon fontSize={17} fontSizeForHeight={22} active={!!puan} />
      </Kap>
      <Yazi tekSatir fontSize={14} className={hucreYazisi}>
        {puan ? `${puan} ${puanYazisi}` : puanYazisi}
      </Yazi>
    </AcilirMenu>
  );
}

/** Rates a book out of 10. */
export default memo(PuanVerHam);
