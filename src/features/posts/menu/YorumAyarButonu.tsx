/*
 * Draws the row that changes who may comment on an existing post. The row is the trigger of
 * GonderiYorumAyarlariSec, which shows the choices and calls back with the picked one. That choice
 * is then sent to the service, and the row stays disabled until the request ends.
 */
import { memo } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { GonderiYorumAyarlariSec } from './GonderiYorumAyarlariSec';
import type { MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { yorumAyari: Sayi };

function YorumAyarButonuHam({ yorumAyari, id, onChange, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const apiGet = useApiV2Get();
  const mesajBilgi = useMesajBilgi();
  // The same key starts the request and watches it. It contains the id, so a change running for
  // post 12 doesn't disable the row of post 13.
  const anahtar = `yorumAyari ${id}`;
  const gidiyorMu = !!useGiden(anahtar);
  const secildi = async (ayar: string, title: string) => {
    const istek = { url: 'gonderiler/yorumlar/ayarAyarla', data: { id, ayar } };
    const { bilgi } = await gidenIslem(anahtar, true, () => apiGet(istek));
    // Without bilgi in the answer the change counts as failed: false goes back to the picker, the
    // menu stays open and no success message appears.
    if (!bilgi) return false;
    // Called without results, unlike in the rows that hand over sonuclar. The menu is closed next,
    // and the message names the new choice by its title.
    onChange();
    setHiddenVisible();
    mesajBilgi(m.yorumAyariGuncellendi + title);
  };
  return (
    <GonderiYorumAyarlariSec
      valueProps={yorumAyari}
      // Opened again meanwhile, it would tick the old choice.
      disabled={gidiyorMu}
      soruBaslik={m.kimlerYorumYapabilsin}
      button={() => (
        <AcilirMenuItem title={m.yorumAyarlari} IkonR={IkonMtYorumBos} disabled={gidiyorMu} />
      )}
      onValueChange={secildi}
    />
  );
}

/** Changes who may comment on a post. */
export const YorumAyarButonu = memo(YorumAyarButonuHam);
