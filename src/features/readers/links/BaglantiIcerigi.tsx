/*
 * Shows the record a link points to and opens a quick search to choose another. It keeps no state:
 * the choice goes out through `onSecildi` and comes back as `secilen` from the form that owns it.
 */
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { Yazi } from '../../../ui/Yazi';
import { secilebilirler } from './secilebilirler';

type Props = {
  /**
   * Only keys of `secilebilirler` fit, as the entry under the key limits what the search offers.
   */
  tur: keyof typeof secilebilirler;
  turAdi: string;
  secilen?: AramaIcerigi | null;
  onSecildi: (icerik: AramaIcerigi) => void;
};

/** The book, author or reader that a link leads to. */
export function BaglantiIcerigi({ tur, turAdi, secilen, onSecildi }: Props) {
  const { sec } = useCeviri('okurlar');
  // `lirevo` is drawn with the reader's picture; every other kind shares `YazarResmi`.
  const Resim = tur === 'lirevo' ? OkurResmi : YazarResmi;
  // Until something with a name is chosen, the field reads as the kind's name followed by the word
  // for choosing, and no picture is drawn.
  return (
    <Kap className="gap-2">
      <Yazi fm fontSize={14}>
        {turAdi}
      </Yazi>
      <HizliAramaModal sadece={secilebilirler[tur]} onSecildi={onSecildi}>
        <Kap className="flex-row items-center gap-3 border border-cizgi rounded-3 p-3 min-h-11">
          {!!secilen?.resim && <Resim r={secilen.resim} w={32} alt={secilen.adi} />}
          <Yazi tekSatir className="flex-1">
            {secilen?.adi || `${turAdi} ${sec}`}
          </Yazi>
          <IkonSag />
        </Kap>
      </HizliAramaModal>
    </Kap>
  );
}
