/*
 * Draws the menu row that opens a choice between keeping a post within its topic and showing it to
 * all readers. The choice is sent under a key made of the post's id, and the selector is disabled
 * while that request runs. Only a confirmed choice changes the post, closes the menu and shows a
 * message.
 */
import { memo } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret, Sayi } from '../../../records/degerler';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { KonuyaOzguSec } from './KonuyaOzguSec';
import { doluMu, type MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { mevcut?: Isaret; konuId: Sayi };

function GonderiKonuAyariButonuHam({ mevcut, id, konuId, onChange, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const istekGet = useIstekGet();
  const mesajBilgi = useMesajBilgi();
  const anahtar = `konuyaOzgu ${id}`;
  const gidiyorMu = !!useGiden(anahtar);
  const secildi = async (value: string) => {
    // The selector works with strings and the service with numbers, while the record gets the
    // boolean: choosing '1' sends yeniDurum 1 and stores true.
    const isKonuyaOzgu = value === '1';
    const yeniDurum = isKonuyaOzgu ? 1 : 0;
    const { bilgi } = await gidenIslem(anahtar, true, () =>
      istekGet('v2/gonderiler/diger/konuyaOzguAyarla', { id, yeniDurum }),
    );
    // Returning false tells the selector that the choice was not taken. The menu stays open and
    // the post keeps its setting.
    if (!bilgi) return false;
    onChange({ gonderi: { id, isKonuyaOzgu } });
    setHiddenVisible();
    mesajBilgi(isKonuyaOzgu ? m.konuyaOzguGuncellendi : m.butunOkurlarBilgi);
  };
  return (
    <KonuyaOzguSec
      noFirstCheck
      valueProps={doluMu(mevcut) ? '1' : '0'}
      konuId={konuId}
      // Opened again meanwhile, it would tick the old choice.
      disabled={gidiyorMu}
      onValueChange={secildi}
    >
      <AcilirMenuItem title={m.konuAyarlari} IkonR={IkonMtAyarlarBos} />
    </KonuyaOzguSec>
  );
}

/** Keeps a post within its topic, or shares it with the author's followers too. */
export const GonderiKonuAyariButonu = memo(GonderiKonuAyariButonuHam);
