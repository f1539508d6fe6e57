/*
 * Draws the comment at the head of its replies in large form: picture, name, handle, time, text
 * and buttons. Before that it goes through its cases in a fixed order: nothing for a hidden or
 * incomplete comment, a placeholder for a withheld author, the deletion notice, and then the full
 * view. The answer handler is not used here but passed on to the buttons.
 */
import { memo } from 'react';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Metin } from '../../../ui/text/Metin';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { useGonderiStyle } from '../useGonderiStyle';
import { useYorumSilinme } from './useYorumSilinme';
import { YorumAltButonlar } from './YorumAltButonlar';
import { YorumOkurResmi } from './YorumOkurResmi';

type Props = {
  yorum: Yorum;
  gonderiUyeId?: Sayi;
  /**
   * Gives back the action for a press instead of carrying it out, so it can be handed to
   * YorumAltButonlar as it is.
   */
  onPressYanitla: (yorum: Yorum) => BasmaEylemi;
  /**
   * Needed here just for the deletion notice; the link on the time is built from the comment's own
   * islemid.
   */
  gonderi?: Gonderi;
};

/**
 * Keeps the picture width of the full view, but shows the default picture and neither name nor
 * link, so nothing tells whose comment it was.
 */
function Goruntulenemiyor({ resim }: { resim: number }) {
  const ek = useEkMetin();
  return (
    <Kap className="flex-row items-center gap-3 ph-4 pv-3">
      <OkurResmi r={varsayilanResimler.profil} w={resim} alt={ek('varsayilanOkurResmi')} />
      <Kap className="flex-1 bg-gri rounded-2 ph-4 pv-3">
        <Yazi silik fontSize={14} className="letter-wide">
          {ek('yorumGoruntulenemiyor')}
        </Yazi>
      </Kap>
    </Kap>
  );
}

function YorumDetayBuyukHam({ yorum, gonderiUyeId, onPressYanitla, gonderi }: Props) {
  const { yorumProfilResim } = useGonderiStyle();
  const anaYetki = useUyeAnaYetki();
  // These hooks take the author before it is known to be there, because the check for a missing
  // one has to come after them.
  const okurDisableMi = useOkurDisableMi(yorum.uye);
  const silinme = useYorumSilinme(yorum, gonderi);
  const okurLink = useLinkOkurV2(yorum.uye);
  const gonderiLinki = useLinkGonderi();
  // Held in a constant so that the check below narrows it and the JSX can read the name without
  // further tests.
  const { uye } = yorum;
  if (yorum.gizleRender || !uye || !yorum.id) return null;
  // The three conditions must hold together. A withheld author gives the placeholder to a member
  // without anaYetki in a normal build; with anaYetki, or in a dev build, the same comment is
  // drawn in full. Even then YorumOkurResmi makes its own check and shows the default picture.
  if (okurDisableMi && !anaYetki && !derlemeBilgileri.dev) {
    return <Goruntulenemiyor resim={yorumProfilResim} />;
  }
  // Comes after the check for a withheld author, so whoever gets the placeholder does not see the
  // deletion notice.
  if (silinme) return <Kap className="ph-4 pv-3">{silinme}</Kap>;
  return (
    <Kap className="w-full ph-4 pt-3 gap-2">
      <Kap className="flex-row items-center gap-3">
        <YorumOkurResmi okur={uye} w={yorumProfilResim} onPress={okurLink} />
        <Kap className="flex-1">
          <Dugme className="flex-row items-center active:opacity-50" onPress={okurLink}>
            <Yazi fb tekSatir fontSize={16} className="shrink-1">
              {uye.adi}
            </Yazi>
            <OkurOnayIkons okur={uye} />
          </Dugme>
          <Kap className="flex-row items-center">
            <YaziLink silik tekSatir fontSize={13} className="shrink-1" onPress={okurLink}>
              {kadiYazisi(uye.kadi)}
            </YaziLink>
            <Kap className="shrink-0">
              <Zaman mini bas=" · " onPress={gonderiLinki({ islemid: yorum.islemid })}>
                {yorum.tarihsaat}
              </Zaman>
            </Kap>
          </Kap>
        </Kap>
      </Kap>
      <Metin parse={yorum.yorumParse} fontSize={16} />
      {yorum.buton && (
        <YorumAltButonlar
          yorum={yorum}
          gonderiUyeId={gonderiUyeId}
          onPressYanitla={onPressYanitla}
        />
      )}
    </Kap>
  );
}

/** The comment whose replies stand below it. */
export const YorumDetayBuyuk = memo(YorumDetayBuyukHam);
