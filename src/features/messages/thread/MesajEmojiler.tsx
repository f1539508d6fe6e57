/*
 * Draws the small badge of reactions that hangs on a bubble and opens a menu listing who gave
 * them. The badge uses only the summary on the message; the names come from a list of their own,
 * which is built when the menu asks for its content.
 */
import { useRef } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import type { ListeRenderItem } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import type { Okur } from '../../../records/okur';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Yazi } from '../../../ui/Yazi';
import { OkurList } from '../../readers/OkurList';

/**
 * Kept outside the components so that the list gets the same function on each render. Rows of any
 * other kind draw nothing.
 */
const satirCiz: ListeRenderItem = ({ item, turu }) =>
  turu === 'mesajEmoji' ? (
    <OkurList
      veri={item.uye as Okur}
      resimSize={50}
      butonRender={<Yazi fontSize={24}>{item.emoji as string}</Yazi>}
    />
  ) : null;

function Ifadeler({ mesajId }: { mesajId: Sayi }) {
  // Keeps the id it was mounted with; another message needs a new mount.
  const apiPropsRef = useRef({ mesajId });
  return (
    <Liste
      nativeNoReklam
      url="v2/mesajlar/emojiListesi"
      apiPropsRef={apiPropsRef}
      renderItem={satirCiz}
    />
  );
}

/** The reactions under a message, and who they are from. */
export function MesajEmojiler({ mesaj, mesajSol }: { mesaj: Mesaj; mesajSol: boolean }) {
  const { mesajEmojiler } = useCeviri('ortak');
  // The summary may be missing, in which case all three are undefined. Mesaj draws the badge only
  // when there is a baslik.
  const { baslik, sayi, resim } = mesaj.emojiler ?? {};
  const renk = mesajSol ? undefined : 'beyaz-gunduz';
  // The number shows from two up: one reaction is the emoji alone, three are the emoji and a 3.
  // Side and ground follow the bubble above.
  return (
    <AcilirMenu
      className={`mt-eksi-1 ${mesajSol ? 'self-start' : 'self-end'}`}
      baslik={mesajEmojiler.baslik}
      hitSlop={8}
      icerik={() => <Ifadeler mesajId={mesaj.id} />}
    >
      <Kap
        className={`flex-row items-center gap-1 rounded-full border-2 border-ana ph-2 pv-0_5 ${mesajSol ? 'bg-gri' : 'bg-mavi'}`}
      >
        <Yazi fontSize={12}>{baslik}</Yazi>
        {nu(sayi) > 1 && (
          <Yazi fontSize={12} color={renk}>
            {sayi}
          </Yazi>
        )}
        {!!resim && <OkurResmi r={resim} w={16} />}
      </Kap>
    </AcilirMenu>
  );
}
