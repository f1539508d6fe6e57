import { memo } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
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
  const secildi = async (ayar: string, title: string) => {
    const { bilgi } = await apiGet({
      url: 'gonderiler/yorumlar/ayarAyarla',
      data: { id, ayar },
    });
    if (!bilgi) return false;
    onChange();
    setHiddenVisible();
    mesajBilgi(m.yorumAyariGuncellendi + title);
  };
  return (
    <GonderiYorumAyarlariSec
      valueProps={yorumAyari}
      soruBaslik={m.kimlerYorumYapabilsin}
      button={() => <AcilirMenuItem title={m.yorumAyarlari} IkonR={IkonMtYorumBos} />}
      onValueChange={secildi}
    />
  );
}

/** Changes who may comment on a post. */
export const YorumAyarButonu = memo(YorumAyarButonuHam);
