/*
 * Invites the reader of an empty sheet to write the first comment. The button focuses the field
 * through yorumYazRef, which GonderiDetay also gives to GonderiYorumYaz, so the field must be
 * mounted for the press to do anything.
 */
import type { RefObject } from 'react';
import { focusHooksInput } from '../../../base/odak';
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';

/** In a sheet, in the place of the comments while there are none. */
export function IlkYorum({ yorumYazRef }: { yorumYazRef: RefObject<unknown> }) {
  const { detayIlkYorumuYazin, detayYorumYap } = useCeviri('gonderiler');
  return (
    <Kap className="h-100">
      <MesajYaz
        noMenuIci
        Ikon={IkonMtYorumBos}
        baslik={detayIlkYorumuYazin}
        butonBaslik={detayYorumYap}
        butonOnPress={() => focusHooksInput(yorumYazRef)}
      />
    </Kap>
  );
}
