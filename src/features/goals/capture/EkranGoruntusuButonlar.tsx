/*
 * Lays out a row of round icon buttons and, if a post can be started, a wider button with a label.
 * It keeps no state of its own: the parent supplies the handlers and says when work is under way.
 * During that time a spinner takes the place of the whole row, so no second action can be started
 * from it.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { IkonInstagram, IkonMtIndir, IkonMtSagOk, IkonTwitter } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  onKaydet: () => void;
  onPaylas: () => void;
  /**
   * Without a handler its button is left out of the row.
   */
  onInstagram?: () => void;
  onTwitter?: () => void;
  /** Starts a post with the picture. */
  onTumunuPaylas?: () => void;
  loading: boolean;
};

// On a narrow phone the icons move together, so that the label beside them stays whole.
const yuvarlak = 'wh-10 shrink-1 rounded-full flex-center active:opacity-50__i';

function EkranGoruntusuButonlarHam(p: Props) {
  const { ekranGoruntusu, disaridaPaylas } = useCeviri('ortak');
  if (p.loading) return <Yukleniyor sade beyaz className="h-11 flex-center" />;
  // A plain function and not a component, called once for each icon. With no onPress it gives
  // undefined, which React draws as nothing. The name ad is used only as accessTitle, since the
  // button shows no text.
  const buton = (Ikon: IkonTuru, fontSize: number, ad: string, onPress?: () => void) =>
    onPress && (
      <Dugme className={yuvarlak} accessTitle={ad} onPress={onPress}>
        <Ikon fontSize={fontSize} color="beyaz-gunduz" />
      </Dugme>
    );
  return (
    <Kap className="flex-row justify-end items-center gap-0_5">
      {buton(IkonMtIndir, 30, ekranGoruntusu.kaydet, p.onKaydet)}
      {buton(IkonDisaridaPaylas, 26, disaridaPaylas, p.onPaylas)}
      {buton(IkonInstagram, 22, 'Instagram', p.onInstagram)}
      {buton(IkonTwitter, 22, 'Twitter', p.onTwitter)}
      {p.onTumunuPaylas && (
        <Dugme
          className="flex-row items-center gap-1 h-9 ph-3 ml-1 rounded-full bg-mavi active:opacity-65__i"
          onPress={p.onTumunuPaylas}
        >
          <Yazi fb tekSatir fontSize={14} color="beyaz-gunduz">
            {ekranGoruntusu.iletiPaylas}
          </Yazi>
          <IkonMtSagOk fontSize={16} color="beyaz-gunduz" />
        </Dugme>
      )}
    </Kap>
  );
}

/** What can be done with a picture, in one row. */
export const EkranGoruntusuButonlar = memo(EkranGoruntusuButonlarHam);
