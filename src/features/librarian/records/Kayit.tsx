/*
 * Draws one change record as a row: the member's picture and name, a time that opens the record by
 * itself, the texts, the corrected fields, and the book, author or reader concerned. What follows
 * the name and time appears only where the record has it. The corrected fields are left to a
 * helper, which shows the first few and opens the rest on a press.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { useKayitDurumu } from '../../../base/useKayitDurumu';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkOkur } from '../../../links/useLinkOkur';
import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';
import type { Sayi } from '../../../records/degerler';
import type { DegisiklikKaydi } from '../../../records/degisiklikKaydi';
import { metinBosMu } from '../../../records/metinParse';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Metin } from '../../../ui/text/Metin';
import { useZaman } from '../../../ui/time/useZaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { KitapList } from '../../books/KitapList';
import { YazarList } from '../../books/YazarList';
import { OkurList } from '../../readers/OkurList';
import { KayitDuzeltmesi } from './KayitDuzeltmesi';

/**
 * The limit is what still shows in full: three corrections appear without a button, the fourth
 * brings it.
 */
const ILK_DUZELTMELER = 3;
const YAZI = 15;

function Duzeltmeler({ id, duzeltmeler }: Pick<DegisiklikKaydi, 'id' | 'duzeltmeler'>) {
  const ek = useEkMetin();
  const hepsi = doluOgeler(duzeltmeler);
  // The hook gets the record's id beside the starting value, because being opened belongs to a
  // record.
  const [hepsiMi, setHepsiMi] = useKayitDurumu(id, false);
  // With 5 corrections and `hepsiMi` false, 5 > 3 closes the list: three are drawn, then the
  // button. With 3 corrections it is false from the start, so no button appears that would reveal
  // nothing.
  const kapaliMi = !hepsiMi && hepsi.length > ILK_DUZELTMELER;
  // Stands after the hooks, which must run in each render, and saves an empty wrapper for a record
  // without corrections.
  if (!hepsi.length) return null;
  return (
    <>
      <Kap className="flex-row flex-wrap">
        {(kapaliMi ? hepsi.slice(0, ILK_DUZELTMELER) : hepsi).map((duzeltme, sira) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a field may have been changed twice
          <KayitDuzeltmesi key={sira} duzeltme={duzeltme} />
        ))}
      </Kap>
      {kapaliMi && (
        <Buton variant="text" className="self-start mt-2" onPress={() => setHepsiMi(true)}>
          {ek('degisiklikHepsi')}
        </Buton>
      )}
    </>
  );
}

function KayitHam({ item }: { item: DegisiklikKaydi }) {
  const { id, uye, tarihsaat, yazi, aciklamaParse, duzeltmeler, icerik } = item;
  const okurLinki = useLinkOkur();
  // 'KayitGoster' reads its id from the parameter `kayitId`, so the name must stay the same at
  // both ends.
  const kayitLinki = useLinkSabitEkran<{ kayitId?: Sayi }>('KayitGoster');
  const { yazi: zaman } = useZaman({ tarihSaat: tarihsaat });
  // Without a member there is no picture, name or profile link to draw, so an empty box takes the
  // row's place. The lines below rely on `uye` being there.
  if (!uye) return <Kap />;
  // One handler for both the picture and the name, so the two lead to the same profile.
  const profil = okurLinki({ okur: uye });
  return (
    <Kap className="flex-row gap-3 p-4 border-b border-cizgi">
      <OkurResmi r={uye.resim} w={48} alt={uye.adi} onPress={profil} />
      <Kap className="flex-1 gap-1">
        <Kap className="flex-row">
          <YaziLink fb tekSatir fontSize={YAZI} className="shrink-1" onPress={profil}>
            {uye.adi}
            <Yazi noTextClass silik fontSize={YAZI}>{` ${kadiYazisi(uye.kadi)}`}</Yazi>
          </YaziLink>
          <Yazi fb silik fontSize={YAZI}>
            {' · '}
          </Yazi>
          <YaziLink
            silik
            tekSatir
            fontSize={YAZI}
            className="underline shrink-0"
            onPress={kayitLinki({ kayitId: id })}
          >
            {zaman}
          </YaziLink>
        </Kap>
        {!!yazi && <Yazi silik>{yazi}</Yazi>}
        {!metinBosMu(aciklamaParse) && <Metin fm parse={aciklamaParse} fontSize={14} />}
        <Duzeltmeler id={id} duzeltmeler={duzeltmeler} />
        {icerik && (
          <Kap className="border border-cizgi rounded-2 mt-2_5">
            {icerik.kitaplar && <KitapList veri={icerik.kitaplar} />}
            {icerik.yazarlar && <YazarList veri={icerik.yazarlar} />}
            {icerik.uyeler && <OkurList veri={icerik.uyeler} isOnEkran={false} />}
          </Kap>
        )}
      </Kap>
    </Kap>
  );
}

/** What a librarian or moderator has changed, before and after. */
export const Kayit = memo(KayitHam);
