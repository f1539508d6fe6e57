/*
 * Draws one photo of an unsent post, with its upload state on top and a button to take it away. It
 * holds no state: everything comes from item, and a removal goes back to the list through
 * degisimEkle.
 */
import { memo } from 'react';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkResimBuyut } from '../../../../links/useLinkResimBuyut';
import { Dugme } from '../../../../ui/Dugme';
import { IkonHata, IkonMtCopKutusuBos } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { Resim } from '../../../../ui/picture/Resim';
import type { FotografGirdisi } from './FotografGirdisi';

type Props = {
  item: FotografGirdisi;
  /**
   * The list finds the photo by geciciId and merges the change, so fields that are not sent keep
   * their values.
   */
  degisimEkle: (degisim: Pick<FotografGirdisi, 'geciciId' | 'silinme'>) => void;
};

/**
 * Goes with the wh-24 of the frame and the image; change them together.
 */
const BOYUT = 96;

/**
 * Wrapped in memo below. The list keeps the objects of photos that did not change, so progress on
 * one leaves the item of the others as it was.
 */
function FotografPaylasimiItemHam({ item, degisimEkle }: Props) {
  const ek = useEkMetin();
  const resimBuyut = useLinkResimBuyut();
  const { geciciId, uri, url, yukleniyor, hata, silinme } = item;
  // A removed photo stays in the list and merely draws nothing. This return has to come after the
  // hooks, which React needs in the same number on each render.
  if (silinme) return null;
  // The phone's file is shown until the upload brings a url.
  const resim = url || uri;
  return (
    <Kap className="wh-24 mr-3 rounded-2 overflow-hidden border border-cizgi">
      <Resim
        src={resim}
        width={BOYUT}
        noOptimize={!url}
        alt={ek('fotograf')}
        nativeImgClassName="wh-24"
        onPress={resimBuyut({ resim, turu: 'mesajlar' })}
      />
      {(yukleniyor || hata) && (
        <Kap className="absolute left top wh-full flex-center pointer-events-none">
          <Kap className="wh-10 rounded-full bg-beyaz flex-center">
            {yukleniyor ? <Yukleniyor /> : <IkonHata fontSize={20} color="kirmizi" />}
          </Kap>
        </Kap>
      )}
      <Dugme
        className="absolute right top wh-6 flex-center bg-gri rounded-bl-2 active:opacity-75"
        hitSlop={10}
        accessTitle={ek('fotografiKaldir')}
        onPress={() => degisimEkle({ geciciId, silinme: true })}
      >
        <IkonMtCopKutusuBos fontSize={14} silik />
      </Dugme>
    </Kap>
  );
}

/** One photo of a post that is being written. */
export const FotografPaylasimiItem = memo(FotografPaylasimiItemHam);
