/*
 * Builds the title of the channel page from the followed item: picture, name, short text and
 * badges. The item's turu picks which of four link builders makes the target of a press, and
 * icerik is handed to that builder as the record it needs.
 */
import type { LinkNesnesi } from '../../../../links/LinkNesnesi';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { useLinkKonu } from '../../../../links/useLinkKonu';
import { useLinkOkur } from '../../../../links/useLinkOkur';
import { useLinkYazar } from '../../../../links/useLinkYazar';
import type { TakiplerListeItem } from '../../../../records/takiplerListeItem';
import { UstMenuBaslik } from '../../../../ui/page/UstMenuBaslik';

/** Names what is followed, and leads to its page. */
export function TakiplerDetayUst({ item }: { item: TakiplerListeItem }) {
  const { turu, bilgi } = item;
  // icerik can be absent, and the empty object keeps the reads below from throwing.
  const icerik = item.icerik ?? {};
  // All four hooks run on each render, because React forbids calling hooks conditionally; the
  // choice by turu comes afterwards.
  const okur = useLinkOkur();
  const kitap = useLinkKitap();
  const yazar = useLinkYazar();
  const konu = useLinkKonu();
  // The values are functions, so only the link of the matching turu is built. A turu that is not
  // in the map leaves onPress undefined.
  const linkler = new Map<string | undefined, () => LinkNesnesi>([
    ['okurlar', () => okur({ okur: icerik })],
    ['kitaplar', () => kitap({ seo_adi: icerik.seo_adi, id: icerik.id, kitap: icerik })],
    ['yazarlar', () => yazar({ yazar: icerik })],
    ['konular', () => konu({ item: icerik })],
  ]);
  return (
    <UstMenuBaslik
      solVarMi
      resimTuru="okur"
      resimAdresi={icerik.resim}
      baslik={icerik.adi}
      baslikMini={bilgi}
      onay={icerik.onay}
      premium={icerik.premium}
      onPress={linkler.get(turu)?.()}
    />
  );
}
