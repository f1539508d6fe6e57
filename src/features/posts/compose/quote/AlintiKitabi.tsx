/*
 * Shows a book's cover, title and first author in one row inside a labelled form field, with no
 * control here to pick another book.
 */
import { InputKap } from '../../../../forms/InputKap';
import { useCeviri } from '../../../../lang/useCeviri';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { Kitap } from '../../../../records/kitap';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';

/** The book that a quote is taken from. */
export function AlintiKitabi({ kitap, disabled }: { kitap: Partial<Kitap>; disabled: boolean }) {
  const { adi, resim, yazarlar } = kitap;
  // A missing or empty author list gives undefined, and the author line below is then left out.
  const yazar = yazarlar?.[0]?.adi;
  return (
    <InputKap baslik={useCeviri('alintilar').Kitap} disabled={disabled}>
      <Kap className="flex-row items-center gap-3">
        <KitapResmi r={resim} w={32} alt={adi} />
        <Kap className="flex-1">
          <Yazi fm tekSatir>
            {adi}
          </Yazi>
          {!!yazar && (
            <Yazi silik tekSatir fontSize={14}>
              {yazar}
            </Yazi>
          )}
        </Kap>
      </Kap>
    </InputKap>
  );
}
