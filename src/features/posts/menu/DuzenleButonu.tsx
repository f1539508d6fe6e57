/*
 * Draws the edit row of a post's menu. A press finds the kind of post with gonderiTuruBul and
 * opens the editor for that kind.
 */
import { memo } from 'react';
import { useLinkAlintiEkle } from '../../../links/useLinkAlintiEkle';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkIletiEkle } from '../../../links/useLinkIletiEkle';
import { useLinkKitapInceleme } from '../../../links/useLinkKitapInceleme';
import { useLinkNavNav } from '../../../links/useLinkNavNav';
import type { Gonderi } from '../../../records/gonderi';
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
  // The editors work on the content, so id here is icerikid and not the id of the post itself.
  const { icerikid: id, icerikidalt } = gonderi;
  const duzenle = () => {
    // A review is opened by its book, taken from icerikidalt; quotes, wall posts and videos go by
    // the content's id. A reading goal gets its whole record as a property instead. There is no
    // default: a kind not named here opens nothing, so a new editable kind needs its own case.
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
