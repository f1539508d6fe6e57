/*
 * Chooses between a button that leads straight to a new chapter and a menu that lists the
 * chapters. The choice rests on the place where it stands and on whether the story has chapters
 * yet. Both forms share one set of button properties and are disabled while the story is being
 * deleted.
 */
import type { ReactNode } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolumEkle } from '../../../links/useLinkHikayeBolumEkle';
import type { Sayi } from '../../../records/degerler';
import type { HikayemItem } from '../../../records/hikaye';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import type { ButonSize } from '../../../ui/button/butonBicimleri';
import { IkonMtAsagiYon, IkonMtEkle, IkonMtSagOk } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { HikayemBolumSecimi } from './HikayemBolumSecimi';
import { useHikayeSiliniyor } from './useHikayeSiliniyor';

/** Where the views of a writer's story stand: in the list, on the story's own page, in the chapter editor. */
export type GosterilenYer = 'hikayemItem' | 'hikayemProfil' | 'bolumEkleForm';

type Props = {
  item: Partial<HikayemItem>;
  gosterilenYer: GosterilenYer;
  butonSize?: ButonSize;
  seciliBolumId?: Sayi;
  /** The trigger, in place of the button. */
  children?: ReactNode;
  className?: string;
};

/** Leads to the editor: of a new chapter, or of the one that the writer chooses. */
export function HikayemBolumButon(p: Props) {
  const { item, gosterilenYer, butonSize, seciliBolumId, children, className } = p;
  const m = useCeviri('ortak');
  const link = useLinkHikayeBolumEkle();
  const bolumVarMi = !!nu(item.sayiToplamBolum);
  const disabled = useHikayeSiliniyor(item.id);
  // "as const" keeps 'siyah' a literal type, not a plain string, when the set is spread into the
  // two buttons.
  const buton = { variant: 'siyah', size: butonSize, ikonSagFontSize: 18, disabled } as const;

  // On the story's own page this is the plain button whatever the count, in the list only while
  // there are no chapters, in the chapter editor never. A list item with sayiToplamBolum 3
  // therefore gets the menu, and one with 0 gets the button for a first chapter.
  if (gosterilenYer === 'hikayemProfil' || (!bolumVarMi && gosterilenYer !== 'bolumEkleForm')) {
    return (
      <ButonWithIkon
        {...buton}
        className={className}
        IkonSag={bolumVarMi ? IkonMtEkle : IkonMtSagOk}
        onPress={link({ hikayeId: item.id })}
      >
        {bolumVarMi ? m.yeniBolum : m.ilkBolumuYaz}
      </ButonWithIkon>
    );
  }
  // children replace only the visible button, so a caller's own trigger belongs to the same menu.
  return (
    <AcilirMenu
      disabled={disabled}
      className={className}
      icerik={({ setHiddenVisible }) => (
        <HikayemBolumSecimi
          item={item}
          seciliBolumId={seciliBolumId}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      {children ?? (
        <ButonWithIkon {...buton} noPress IkonSag={IkonMtAsagiYon}>
          {m.yazmagaDevamEt}
        </ButonWithIkon>
      )}
    </AcilirMenu>
  );
}
