import { memo } from 'react';
import { useCeviri } from '../lang/useCeviri';
import { useEkMetin } from '../lang/useEkMetin';
import { IkonMtEkle } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { AcilirMenuItem } from '../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../ui/sheet/AcilirMenuView';
import { Yazi } from '../ui/Yazi';
import { etiketEkle } from './etiketEkle';
import type { InputIslemRef } from './inputProps';
import type { AramaIcerigi } from './search/AramaItem';
import { HizliAramaModal } from './search/HizliAramaModal';

/** The height of a tag button, for what stands in the same row. */
export const inputAltButonHeightSpacing = 10;

const ODAK_TEKRARI = 200;
const buton = `h-${inputAltButonHeightSpacing} flex-center ph-3 rounded-2 hover:bg-button-hover active:bg-button-selected`;

const etiketler = [
  ['okur', 'kimiEtiketlemekIstersiniz', ({ kadi }: AramaIcerigi) => kadi && `@${kadi}`],
  ['kitap', 'hangiKitabiEtiketlemekIstersiniz', ({ id }: AramaIcerigi) => id && `#k:${id}`],
  ['yazar', 'hangiYazariEtiketlemekIstersiniz', ({ id }: AramaIcerigi) => id && `#y:${id}`],
] as const;

type Props = {
  /** The field that the tags go into. */
  inputIslemRef: InputIslemRef;
  /** Called after each tag. */
  onPressButton?: () => void;
  disabled?: boolean;
  className?: string;
  /** Rows of a sheet in place of a row of buttons. */
  inScroll?: boolean;
};

function InputAltButonV2Ham({
  inputIslemRef,
  onPressButton,
  disabled,
  className = '',
  inScroll = false,
}: Props) {
  const ortak = useCeviri('ortak');
  const ek = useEkMetin();
  // The common word for a book is a plural in English.
  const adlar = { okur: ortak.okur, kitap: ek('etiketKitap'), yazar: ortak.yazar };

  const ekle = (etiket: string) => {
    const alan = inputIslemRef.current;
    const secim = alan?.getSelection?.() ?? { start: 0, end: 0 };
    const { yazi, imlec } = etiketEkle(alan?.getValue?.() ?? '', secim, etiket);
    alan?.setValue?.(yazi, imlec);
    const odakla = () => inputIslemRef.current?.focus?.();
    odakla();
    setTimeout(odakla, ODAK_TEKRARI);
    onPressButton?.();
  };

  const butonlar = etiketler.map(([turu, soru, etiketYap]) => (
    <HizliAramaModal
      key={turu}
      sadece={turu}
      placeholder={ortak[soru]}
      accessTitle={ortak[soru]}
      disabled={disabled}
      className={inScroll ? '' : buton}
      onSecildi={(icerik) => {
        const etiket = etiketYap(icerik);
        if (etiket) ekle(etiket);
      }}
    >
      {inScroll ? (
        <AcilirMenuItem
          title={ortak.yaziBuyut(adlar[turu])}
          IkonR={IkonMtEkle}
          ikonFontSize={24}
          disabled={disabled}
        />
      ) : (
        <Yazi fm silik fontSize={14}>
          {`+ ${adlar[turu]}`}
        </Yazi>
      )}
    </HizliAramaModal>
  ));
  return inScroll ? (
    <AcilirMenuView className={className}>{butonlar}</AcilirMenuView>
  ) : (
    <Kap className={`flex-row md-:ph-3 ${className}`}>{butonlar}</Kap>
  );
}

/** Buttons that put a reader, a book or an author into a text. */
export const InputAltButonV2 = memo(InputAltButonV2Ham);
