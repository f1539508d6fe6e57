/*
 * Shows the beginning of the member's review, or the offer to write one, as a single wide button.
 * Either way a press leads to the same place, the review page of this book, and closes the sheet.
 */
import { metni } from '../../../base/metni';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkKitapInceleme } from '../../../links/useLinkKitapInceleme';
import type { Sayi } from '../../../records/degerler';
import { Dugme } from '../../../ui/Dugme';
import { IkonV3IncelemeBos } from '../../../ui/icon/ikonlar';
import { NotSatiri } from './NotSatiri';
import type { UyeKitapDurumu } from './UyeKitapDurumu';

type Props = {
  kitapId: Sayi;
  incelemeVeri: UyeKitapDurumu['incelemeVeri'];
  setHiddenVisible: () => void;
};

/** Leads to the member's review of the book. */
export function UyeKitapInceleme({ kitapId, incelemeVeri, setHiddenVisible }: Props) {
  const ek = useEkMetin();
  const incelemeYaz = useLinkKitapInceleme();
  return (
    <Dugme
      className="w-full active:opacity-65"
      onPress={() => {
        // The hook's function only returns the link's props, so onPress has to be called by hand.
        incelemeYaz({ kitapId }).onPress();
        setHiddenVisible();
      }}
    >
      <NotSatiri
        Ikon={IkonV3IncelemeBos}
        yazi={metni(incelemeVeri?.inceleme)}
        baslik={ek('incelemem')}
        bos={ek('incelemeEkle')}
      />
    </Dugme>
  );
}
