/*
 * Draws the menu row that hides a post from the feed or takes that back. The look and the request
 * are left to DurumOgesi; this component supplies the texts, the icon and the address. After a
 * successful answer it passes the results to onChange and records the interaction.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtBegenmedimBos } from '../../../ui/icon/ikonlar';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { DurumOgesi } from './DurumOgesi';
import type { MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { akistaGizle: Isaret; ustYaziTuru?: string; gonderi: Gonderi };

function AkistaGizleButonuHam(p: Props) {
  const { akistaGizle, ustYaziTuru = '', id, gonderi, onChange, setHiddenVisible } = p;
  const m = useCeviri('ortak');
  const etkilesimEkle = useGonderiEtkilesimEkle();
  // ustYaziTuru is encoded because it becomes part of the address: 'a&b' has to arrive as 'a%26b',
  // or the part after the sign would be read as another parameter. With kirmizi set the row is red
  // in both states and the icon is the same, so the title alone tells them apart.
  return (
    <DurumOgesi
      id={id}
      url={`gonderi_gizle?id=${id}&ustYaziTuru=${encodeURIComponent(ustYaziTuru)}`}
      durum={akistaGizle}
      kapali={{
        baslik: m.akistaGizle,
        onPressMesaj: m.akistaGizleAciklama,
        IkonR: IkonMtBegenmedimBos,
      }}
      acik={{
        baslik: m.akistaGizleIsaretlendi,
        onPressMesaj: m.akistaGizleKaldirildi,
        IkonR: IkonMtBegenmedimBos,
      }}
      kirmizi
      inGriBase
      onApiBasarili={({ sonuclar }) => {
        onChange(sonuclar);
        etkilesimEkle({ gonderi, turu: 'gonderiAkistaGizle' });
      }}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Keeps a post that doesn't interest the member out of the feed. */
export const AkistaGizleButonu = memo(AkistaGizleButonuHam);
