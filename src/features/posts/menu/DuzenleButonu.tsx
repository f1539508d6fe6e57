import { memo } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useLinkAlintiEkle } from '../../../nav/links/useLinkAlintiEkle';
import { useLinkDynamic } from '../../../nav/links/useLinkDynamic';
import { useLinkIletiEkle } from '../../../nav/links/useLinkIletiEkle';
import { useLinkKitapInceleme } from '../../../nav/links/useLinkKitapInceleme';
import { useLinkNavNav } from '../../../nav/links/useLinkNavNav';
import { IkonKalemDolu } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { gonderiTuruBul } from './gonderiTuruBul';

type Props = { yazi: string; gonderi: Gonderi; setHiddenVisible: () => void };

function DuzenleButonuHam({ yazi, gonderi, setHiddenVisible }: Props) {
  const incelemeLinki = useLinkKitapInceleme();
  const alintiEkle = useLinkAlintiEkle();
  const iletiEkle = useLinkIletiEkle();
  const link = useLinkDynamic();
  const hedefAc = useLinkNavNav(true);
  const { icerikid: id, icerikidalt } = gonderi;
  const duzenle = () => {
    switch (gonderiTuruBul(gonderi)) {
      case 'inceleme':
        return incelemeLinki({ kitapId: icerikidalt ?? '' }).onPress();
      case 'sozler':
        return alintiEkle({ id });
      case 'duvar':
        return iletiEkle({ id });
      case 'videolar':
        return link('videolar/ekle', { id }).onPress();
      case 'okuma_hedefleri':
        return hedefAc({
          href: 'OkumaHedefiOlustur',
          props: { veri: gonderi.alt?.okuma_hedefleri },
        });
    }
  };
  return (
    <AcilirMenuItem
      title={yazi}
      IkonR={IkonKalemDolu}
      onPress={duzenle}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Opens the editor that a post was written in. */
export const DuzenleButonu = memo(DuzenleButonuHam);
