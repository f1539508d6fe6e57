/*
 * Sums up a chapter's comments in one box: their number and the first one, or a row that looks
 * like a field when there is none. A press leads to the comments page in the first case and opens
 * the writing sheet through a ref in the second. A comment written there is held here and stands
 * in as the first one until the chapter record brings comments of its own.
 */
import { useRef } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { doluOgeler } from '../../../base/doluOgeler';
import { sayisi } from '../../../base/sayisi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useLinkHikayeBolumYorumlar } from '../../../links/useLinkHikayeBolumYorumlar';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { BolumYorumYazMenu } from './BolumYorumYazMenu';

/**
 * Cuts a long comment off after its top part, so the box stays low.
 */
const ozetBoyu = { maxHeight: 40, overflow: 'hidden' };

/** The comments of a chapter in short, under its text. */
export function BolumYorumlarOzet({ item }: { item: Partial<HikayeBolum> }) {
  const { hikayeYorumlar, numberToWords } = useCeviri('ortak');
  const yorumlarLinki = useLinkHikayeBolumYorumlar();
  const yazMenusu = useRef<AcilirMenuIslemleri>(null);
  const ondeMi = useEkranOnde();
  // Who comes back from the comments sees that the first one, written here, is there.
  const [yazilan, setYazilan] = useGuncelKayit<HikayeBolumYorum>('hikayeBolumYorum');
  const yorumlar = doluOgeler(item.yorumlar);
  // Comments of the record go first. The one written here counts only as long as it has not been
  // deleted, which sets `gizleRender`.
  const ilk = yorumlar[0] ?? (yazilan?.gizleRender ? undefined : yazilan);
  // Falls back step by step: without `sayiYorum` and without a list, a comment just written here
  // still gives a count of 1.
  const sayi = sayisi(item.sayiYorum) || yorumlar.length || (ilk ? 1 : 0);
  // A link object: the box takes it whole as its press action, while the sheet's callbacks use its
  // `onPress`.
  const ac = yorumlarLinki({ item });
  // The sheet depends on the record's list and not on `ilk`, so it stays mounted when the comment
  // written in it turns up in the box.
  return (
    <Kap className="p-4">
      <Dugme
        className="border border-cizgi rounded-3 p-4 gap-3 active:bg-button-selected"
        onPress={ilk ? ac : () => yazMenusu.current?.setVisible()}
      >
        <Kap className="flex-row items-center gap-2">
          <Yazi fb fontSize={18}>
            {hikayeYorumlar.yorumlar}
          </Yazi>
          {sayi > 0 && <Yazi silik>{numberToWords(sayi)}</Yazi>}
        </Kap>
        {ilk ? (
          <Kap className="flex-row items-center gap-3">
            <OkurResmi r={ilk.uye?.resim} w={32} alt={ilk.uye?.adi} />
            <Kap className="flex-1" style2={ozetBoyu}>
              <Metin
                parse={ilk.yorumParse}
                fontSize={14}
                silik
                disableLink
                variant="force-no-kisaltma"
              />
            </Kap>
          </Kap>
        ) : (
          <Kap className="bg-gri rounded-full ph-4 h-10 justify-center">
            <Yazi silik fontSize={14}>
              {hikayeYorumlar.yorumYazin}
            </Yazi>
          </Kap>
        )}
      </Dugme>
      {!yorumlar.length && (
        <BolumYorumYazMenu
          bolumItem={item}
          islemRef={yazMenusu}
          onBasarili={(yorum) => {
            setYazilan(yorum);
            // Asked when the answer arrives, not when sending began. A member who has gone to
            // another screen meanwhile is not pulled over to the comments.
            if (ondeMi()) ac.onPress();
          }}
          onBak={ac.onPress}
        >
          {null}
        </BolumYorumYazMenu>
      )}
    </Kap>
  );
}
