/*
 * Draws one row of the list: picture, name, the line about the latest state, and the menu. The row
 * itself decides whether its conversation belongs in the open folder and draws nothing if not, so
 * one that was archived or removed disappears while its record stays in the list's data. Typing
 * and messages on their way are read in the part that draws the last line, so a change of these
 * needs no new drawing of the whole row.
 */
import { memo, useRef } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkMesajlarKonusmaDetay } from '../../../links/useLinkMesajlarKonusmaDetay';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Konusma as KonusmaKaydi } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtBildirimlerSessizeAlDolu, IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { useZaman } from '../../../ui/time/useZaman';
import { titret } from '../../../ui/titret';
import { Yazi } from '../../../ui/Yazi';
import { useYoldakiMesajSayisi } from '../core/geciciMesajlar';
import { useKonusmaResmi } from '../core/useKonusmaResmi';
import { useYaziyorCek } from '../core/useYaziyorCek';
import { MesajlarSecenekler } from '../options/MesajlarSecenekler';
import { konusmaDurumu, okunmadiMi } from './konusmaDurumu';
import { useKlasor } from './useKlasor';

type Props = { veri: KonusmaKaydi };

const RESIM = 52;

function KonusmaResmi({ veri }: Props) {
  const { isGrup, grup, uye } = veri;
  const resim = useKonusmaResmi(veri);
  const okurLinki = useLinkOkurV2(uye ?? {});
  // The returns stand below the hooks, which must run in the same order at each drawing. A group's
  // picture leads nowhere, while that of a reader opens their page.
  if (nu(isGrup)) return <OkurResmi r={resim} w={RESIM} alt={grup?.baslik} />;
  // An empty box holds the place of the picture, so the texts stay in line with those of the other
  // rows.
  if (!uye?.id) return <Kap className="wh-13" />;
  return (
    <Dugme onPress={okurLinki} accessTitle={uye.adi}>
      <OkurResmi r={resim} w={RESIM} alt={uye.adi} />
    </Dugme>
  );
}

function SonDurum({ veri, yeniMi }: Props & { yeniMi: boolean }) {
  const { mesajKonusma, mesajYanitItem } = useCeviri('ortak');
  const uyeId = useUyeId();
  const tarihSaat = veri.mesaj?.tarihsaat;
  // The same time in two forms: this one is handed to `konusmaDurumu` for use within its text, the
  // shorter one below stands after the dot.
  const { yazi: onceZaman } = useZaman({ tarihSaat, mini: true, onceEkle: true });
  const { yazi: zaman } = useZaman({ tarihSaat, mini: true });
  // Two of these values come from hooks called inside the object, so this call can't be moved
  // behind a condition.
  const durum = konusmaDurumu({
    konusma: veri,
    uyeId,
    yaziyorMu: useYaziyorCek(veri.konusmaid),
    bekleyenSayisi: useYoldakiMesajSayisi(veri.konusmaid),
    onceZaman,
    sesliMesaj: mesajYanitItem.sesliMesaj,
    m: mesajKonusma,
  });
  // The text may shrink and is cut to one line, while the time keeps its width; a long message
  // therefore never pushes the time out.
  return (
    <Kap className="flex-row">
      <Yazi tekSatir fontSize={14} fb={yeniMi} silik={!yeniMi} className="shrink-1">
        {durum.yazi}
      </Yazi>
      {durum.zamanMi && (
        <Yazi silik fontSize={14} className="shrink-0">
          <Yazi fb silik fontSize={14}>
            {'  ·  '}
          </Yazi>
          {zaman}
        </Yazi>
      )}
    </Kap>
  );
}

function KonusmaHam({ veri }: Props) {
  const klasor = useKlasor();
  const konusmaLinki = useLinkMesajlarKonusmaDetay();
  const { dahaFazla } = useCeviri('ortak');
  // Lets the long press on the row open the very menu that belongs to the dots at its end.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const { uye, grup, isGrup, isSessiz } = veri;
  // In 'gelen', a conversation with `arsiv` '1' gives true against false and is not drawn; in
  // 'arsiv' it gives true against true and stays. Removed ones, and those with neither reader nor
  // group, are left out everywhere. The test comes after the hooks, since a row can change sides
  // while it is mounted.
  if (!!nu(veri.arsiv) !== (klasor === 'arsiv') || nu(veri.silinme) || !(uye || grup)) return null;
  // Worked out once and handed down, so that name and last line turn bold together.
  const yeniMi = okunmadiMi(veri);
  return (
    <Dugme
      className="flex-row items-center gap-3 pl-4 pr-2 pv-2 hover:bg-button-hover active:bg-button-selected"
      onPress={konusmaLinki({ konusma: veri })}
      nativeOnLongPress={() => {
        // The vibration tells that the press was long enough, before the menu is there.
        titret('dokunma');
        menuRef.current?.setVisible();
      }}
    >
      <KonusmaResmi veri={veri} />
      <Kap className="flex-1 gap-1">
        <Kap className="flex-row items-center gap-1">
          <Yazi tekSatir fontSize={14} fb={yeniMi} className="shrink-1">
            {nu(isGrup) ? grup?.baslik : uye?.adi}
          </Yazi>
          {!nu(isGrup) && uye && <OkurOnayIkons okur={uye} fontSize={14} />}
          {!!nu(isSessiz) && <IkonMtBildirimlerSessizeAlDolu fontSize={14} silik />}
        </Kap>
        <SonDurum veri={veri} yeniMi={yeniMi} />
      </Kap>
      <MesajlarSecenekler konusma={veri} menuRef={menuRef} accessTitle={dahaFazla}>
        <Kap className="wh-11 rounded-full flex-center hover:bg-button-hover">
          <IkonMtNoktalarYatay fontSize={20} silik />
        </Kap>
      </MesajlarSecenekler>
    </Dugme>
  );
}

/** A conversation in the list, with the line that sums it up. */
export const Konusma = memo(KonusmaHam);
