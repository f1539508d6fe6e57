/*
 * Draws the row under a comment: like, number of likes, reply, menu and whatever the caller adds.
 * Two separate rules, worked out before drawing, close liking and replying, since a comment may
 * allow one and not the other. A closed like stays in view but greyed, while a closed reply
 * disappears.
 */
import { memo, type ReactNode } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkOkurListe } from '../../../links/useLinkOkurListe';
import type { Sayi } from '../../../records/degerler';
import type { Yorum } from '../../../records/yorum';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtBegenBos, IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { useYorumBegen } from './useYorumBegen';
import { YorumAltButon } from './YorumAltButon';
import { YorumMenu } from './YorumMenu';

type Props = {
  yorum: Yorum;
  gonderiUyeId?: Sayi;
  /**
   * Called during drawing to make the action, not at the press. When left out, the reply word
   * still shows but can't be pressed.
   */
  onPressYanitla?: (yorum: Yorum) => BasmaEylemi;
  /**
   * Drawn last in the row, after the menu.
   */
  ekstra?: ReactNode;
  /** The comment above closes the likes and replies of its replies. */
  forceDisable?: boolean;
};

function YorumAltButonlarHam({ yorum, gonderiUyeId, onPressYanitla, ekstra, forceDisable }: Props) {
  const { begeniTitle, yanitlaTitle, begen: begenYazisi } = useCeviri('ortak');
  const ek = useEkMetin();
  const okurListesi = useLinkOkurListe();
  const okurDisableMi = useOkurDisableMi(yorum.uye);
  const { buton, id } = yorum;
  // Read from the record, because begenildiMi comes from a hook that needs kilitliMi first.
  const kayittaBegeniliMi = nu(buton?.begeni) === 1;
  // okurDisableMi doesn't lock a comment whose record already holds a like, so that like can still
  // be taken back. With okurDisableMi true, begeni 1 stays open and begeni 0 is locked;
  // forceDisable and begenDisable lock both.
  const kilitliMi =
    !!forceDisable || (okurDisableMi && !kayittaBegeniliMi) || !!nu(buton?.begenDisable);
  const { begenildiMi, begen } = useYorumBegen(yorum, kilitliMi);
  // At zero the word isn't drawn at all; above zero it opens the list of those who liked the
  // comment.
  const begeniSayisi = nu(yorum.begeniSayisi);
  // Stricter than the like: okurDisableMi closes replying even where the record holds a like.
  const yanitlanirMi =
    !forceDisable && !okurDisableMi && !nu(buton?.yorumDisable) && !buton?.yanitEngel;
  const BegeniIkonu = begenildiMi ? IkonMtBegenDolu : IkonMtBegenBos;

  return (
    <Kap className="flex-row items-center gap-4">
      <Dugme
        className="h-9 justify-center active:opacity-50"
        onPress={begen}
        disabled={kilitliMi}
        accessTitle={begenYazisi}
        hitSlop={8}
      >
        <BegeniIkonu
          fontSize={18}
          activeKirmizi={begenildiMi && !kilitliMi}
          silik={!kilitliMi}
          silikV2={kilitliMi}
        />
      </Dugme>
      {begeniSayisi > 0 && (
        <YorumAltButon
          title={begeniTitle(begeniSayisi)}
          disabled={kilitliMi}
          onPress={() => okurListesi({ baslik: ek('yorumuBegenenler'), turu: 'yorumBegenen', id })}
        />
      )}
      {yanitlanirMi && <YorumAltButon title={yanitlaTitle} onPress={onPressYanitla?.(yorum)} />}
      {!!id && <YorumMenu yorum={yorum} gonderiUyeId={gonderiUyeId} />}
      {ekstra}
    </Kap>
  );
}

/** What can be done with a comment, under its text. */
export const YorumAltButonlar = memo(YorumAltButonlarHam);
