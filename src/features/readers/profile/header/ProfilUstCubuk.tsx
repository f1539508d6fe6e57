/*
 * Draws the bar over a profile's cover in three layers: a blurred copy of the cover, a dark film,
 * and the transparent `UstMenu` on top. Later elements lie over earlier ones, so their order has
 * to stay. `belirme` drives the blurred cover and the name together, while `kararma` drives the
 * film alone. Both come from the caller, which also learns the bar's size through `onResize`.
 */
import type { Animated } from 'react-native';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkGeriGit } from '../../../../links/useLinkGeriGit';
import type { ListIslemRef } from '../../../../lists/listeTurleri';
import { varsayilanResimler } from '../../../../media/varsayilanResimler';
import { useOkurDisableMi } from '../../../../state/useOkurDisableMi';
import { useGenislik } from '../../../../style/useWindowSizes';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { IkonCrossGeri } from '../../../../ui/icon/platformIkonlari';
import { Kap, type Olcu } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { Resim } from '../../../../ui/picture/Resim';
import { Yazi } from '../../../../ui/Yazi';
import { OkurSagMenu } from '../menu/OkurSagMenu';
import type { ProfilOkuru } from '../profilOkuru';

/**
 * An animated value and not a plain number, so the elements that use it as their opacity are
 * marked `nativeAnimatedView`; an ordinary view cannot follow it.
 */
type Oran = Animated.AnimatedInterpolation<number>;
type Props = {
  okur: ProfilOkuru;
  isHesapSekmesi: boolean;
  /**
   * Removes the back button altogether: it turns off the one of `UstMenu` and leaves out
   * `GeriButonu`.
   */
  ustMenuSolYok: boolean;
  listIslemRef: ListIslemRef;
  /** The name and the blurred cover come with the scroll. */
  belirme: Oran;
  /** The bar darkens until the cover has passed under it. */
  kararma: Oran;
  /**
   * Measures the outer box, whose height comes from `UstMenu` alone, because the two layers behind
   * it are positioned absolutely.
   */
  onResize: (olcu: Olcu) => void;
};

const BULANIKLIK = 25;
/**
 * Shared by both background layers: each fills the whole bar and cuts off what would reach beyond
 * it.
 */
const katman = 'absolute left top wh-full overflow-hidden';

/**
 * Has a dark disc of its own, so the white icon can be made out on a bright cover before the bar
 * has darkened.
 */
function GeriButonu() {
  const geriGit = useLinkGeriGit();
  const { geri } = useCeviri('ortak');
  return (
    <Kap className="rounded-full bg-overflow-color ml-2">
      <ButonIkon
        variant="text-beyaz-gunduz"
        Ikon={IkonCrossGeri}
        ikonFontSize={16}
        accessTitle={geri}
        onPress={() => geriGit()}
      />
    </Kap>
  );
}

/** The bar over a profile's cover. */
export function ProfilUstCubuk({
  okur,
  isHesapSekmesi,
  ustMenuSolYok,
  listIslemRef,
  belirme,
  kararma,
  onResize,
}: Props) {
  // The image is asked for at the full width of the window, as the bar spans it.
  const genislik = useGenislik();
  const gizliMi = useOkurDisableMi(okur);
  const { adi } = okur;
  // Follows the same rule as the header's body, so a hidden profile does not show its real cover
  // here either. With no cover at all, only the grey layer fades in.
  const kapak = gizliMi ? varsayilanResimler.kapak : okur.kapak_resim;
  return (
    <Kap className="w-full" onResize={onResize}>
      <Kap nativeAnimatedView className={`${katman} bg-gri`} style2={{ opacity: belirme }}>
        {!!kapak && (
          <Resim
            noAccess
            src={kapak}
            width={genislik}
            bulaniklik={BULANIKLIK}
            className="wh-full"
            nativeImgClassName="wh-full"
          />
        )}
      </Kap>
      <Kap
        nativeAnimatedView
        className={`${katman} bg-overflow-color`}
        style2={{ opacity: kararma }}
      />
      <UstMenu
        transparent
        geriYok={ustMenuSolYok}
        solButon={ustMenuSolYok ? undefined : <GeriButonu />}
        baslik={
          <Kap nativeAnimatedView className="flex-1 ph-4" style2={{ opacity: belirme }}>
            <Yazi fb tekSatir color="beyaz-gunduz" fontSize={18}>
              {adi}
            </Yazi>
          </Kap>
        }
        sagButon={
          <OkurSagMenu
            okur={okur}
            variant="text-beyaz-gunduz"
            size="normal"
            isHesapSekmesi={isHesapSekmesi}
            listIslemRef={listIslemRef}
          />
        }
      />
    </Kap>
  );
}
