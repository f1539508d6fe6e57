/*
 * Draws one request as a card: number and time as a link, the title, the state with its actions,
 * the related book or author, and the history. IstekHam takes the parts from a single record and
 * passes them to the smaller components. The exported version is wrapped in memo and redraws for a
 * new item object, so a change made inside the same object would not make it redraw.
 */
import { memo } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import { Kap } from '../../../ui/Kap';
import { Label } from '../../../ui/page/Label';
import { useZaman } from '../../../ui/time/useZaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { KitapList } from '../../books/KitapList';
import { YazarList } from '../../books/YazarList';
import { IstekGecmisi } from './IstekGecmisi';
import { IstekIslemler } from './IstekIslemler';
import { useLinkIstek } from './useLinkIstek';

/**
 * A request that has both a book and an author shows only the book. The heading and the list make
 * the same test, so they match.
 */
function IlgiliIcerik({ ilgiliKitap, ilgiliYazar }: KutuphaneciIstegi) {
  const ek = useEkMetin();
  // Leaves out the wrapper as well, so a request with neither adds no margin or heading.
  if (!ilgiliKitap && !ilgiliYazar) return null;
  return (
    <Kap className="mt-2">
      <Yazi fm fontSize={14}>
        {ek(ilgiliKitap ? 'ilgiliKitap' : 'ilgiliYazar')}
      </Yazi>
      {/* The rows bring the same side margins as the card. */}
      <Kap className="ml-eksi-4 mr-eksi-4">
        {ilgiliKitap ? (
          <KitapList veri={ilgiliKitap} />
        ) : (
          ilgiliYazar && <YazarList veri={ilgiliYazar} />
        )}
      </Kap>
    </Kap>
  );
}

function IstekHam({ item }: { item: KutuphaneciIstegi }) {
  // A record without an id still draws: the link then reads "#" followed by the time and carries
  // an empty istekId.
  const { id = '', tarihsaat, turBaslik, durumBilgi, modlog } = item;
  // link is called during drawing with the request's id, and what it returns is the press handler.
  const link = useLinkIstek();
  const { yazi: zaman } = useZaman({ tarihSaat: tarihsaat });
  return (
    <Kap className="w-full p-4 gap-2 border-b border-cizgi">
      <YaziLink silik fontSize={14} className="underline" onPress={link({ istekId: id })}>
        {`#${id} · ${zaman}`}
      </YaziLink>
      {!!turBaslik && (
        <Yazi fb fontSize={18}>
          {turBaslik}
        </Yazi>
      )}
      <Kap className="flex-row items-center gap-2">
        {durumBilgi && <Label turu={durumBilgi.turu}>{durumBilgi.yazi}</Label>}
        <IstekIslemler item={item} />
      </Kap>
      <IlgiliIcerik {...item} />
      <IstekGecmisi modlog={modlog} />
    </Kap>
  );
}

/** A request to the librarians, wherever one is shown. */
export const Istek = memo(IstekHam);
