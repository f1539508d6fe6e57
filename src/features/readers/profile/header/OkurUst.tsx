/*
 * Stacks a profile's header: the cover, the round picture that overlaps it with the actions at its
 * side, then the name, the biography and the lines of information. A follow request and the
 * administrators' strip come last when they apply. `gizliMi` puts default images in place of the
 * reader's own and removes the biography. `loading` and `tamMi` tell three states apart:
 * placeholders, a partial record without the information lines, and the whole record.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkResimBuyut } from '../../../../links/useLinkResimBuyut';
import { varsayilanResimler } from '../../../../media/varsayilanResimler';
import { useOkurDisableMi } from '../../../../state/useOkurDisableMi';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import { useIsBpUp } from '../../../../style/useWindowSizes';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { OkurResmi } from '../../../../ui/picture/OkurResmi';
import { Metin } from '../../../../ui/text/Metin';
import { Yazi } from '../../../../ui/Yazi';
import { OkurIstekButon } from '../../OkurIstekButon';
import type { ProfilOkuru } from '../profilOkuru';
import { KapakResim } from './KapakResim';
import { OkurAdi } from './OkurAdi';
import { OkurBilgiler } from './OkurBilgiler';
import { OkurIslemleri } from './OkurIslemleri';
import { YonetimSeridi } from './YonetimSeridi';

type Props = {
  okur: ProfilOkuru;
  loading: boolean;
  /** The service has sent the whole record. */
  tamMi: boolean;
  /** Blocked either way, or closed. */
  engelDurumu: boolean;
  /**
   * Passed on to `OkurAdi`; nothing else in the header depends on it.
   */
  isHesapSekmesi: boolean;
  /**
   * Applied to the cover alone, so the cover can move or fade while the picture and text below
   * keep their own style.
   */
  nativeKapakStyle: StyleProp<ViewStyle> | object;
  /**
   * Handed down through `OkurIslemleri` to the edit menu, which calls it after the topics setting
   * has been saved.
   */
  onKonuChanged: () => void;
};

/**
 * Padding on each side of the picture, which makes the ring around it: a picture of 80 stands in a
 * circle of 86, one of 120 in a circle of 126.
 */
const CERCEVE = 3;

/** The body of a profile's header. */
export function OkurUst({
  okur,
  loading,
  tamMi,
  engelDurumu,
  isHesapSekmesi,
  nativeKapakStyle,
  onKonuChanged,
}: Props) {
  const { takipIstegi } = useCeviri('okurlar');
  const ek = useEkMetin();
  const resimBuyut = useLinkResimBuyut();
  const gizliMi = useOkurDisableMi(okur);
  // Brings back the information lines of a hidden profile and adds the strip at the bottom. The
  // images and the biography stay replaced for administrators too.
  const anaYetki = useUyeAnaYetki();
  const genisMi = useIsBpUp('lg');
  // Also sets how far the picture rises over the cover: 120 / 2 + 16 = 76 on wide windows, 80 / 2
  // = 40 on others.
  const resimBoyu = genisMi ? 120 : 80;
  const { resimB, resim, kapak_resimB, adi } = okur;
  // May be empty for a reader without a cover; a plain block of the same height is then drawn, and
  // it cannot be pressed.
  const kapak = gizliMi ? varsayilanResimler.kapak : kapak_resimB;
  // `||` and not `??`, so that an empty address also falls through to the smaller picture.
  const profil = gizliMi ? varsayilanResimler.profil : resimB || resim;
  // A picture that is already known shows at once, even while the rest loads. With none after
  // loading, the default is drawn without a press action, as there is nothing to enlarge.
  const bekliyor = loading && !profil;
  // `!!` before a number matters in the conditions below: `0 && ...` yields 0, which React Native
  // would try to draw outside a text element and fail.
  return (
    <Kap className="w-full">
      <Kap nativeAnimatedView style2={nativeKapakStyle}>
        {kapak ? (
          <Dugme
            className="w-full active:opacity-75"
            accessTitle={ek('kapakFotografi')}
            onPress={resimBuyut({ resim: kapak, turu: 'kapak_resmi' })}
          >
            <KapakResim resim={kapak} />
          </Dugme>
        ) : (
          <Kap className="w-full h-kapak-resmi bg-text-silik-gunduz opacity-75" />
        )}
      </Kap>
      <Kap className="flex-row pl-4 pr-4 gap-3">
        <Kap
          className="rounded-full bg-ana self-start"
          style2={{ padding: CERCEVE, marginTop: -resimBoyu / 2 - (genisMi ? 16 : 0) }}
        >
          <OkurResmi
            r={profil || (bekliyor ? undefined : varsayilanResimler.profil)}
            w={resimBoyu}
            alt={adi}
            loading={bekliyor}
            onPress={profil ? resimBuyut({ resim: profil, turu: 'okurlar' }) : undefined}
          />
        </Kap>
        <OkurIslemleri
          okur={okur}
          loading={loading}
          engelDurumu={engelDurumu}
          onKonuChanged={onKonuChanged}
        />
      </Kap>
      <Kap className="ph-4 pt-2 pb-3 gap-2">
        <OkurAdi okur={okur} loading={loading} tamMi={tamMi} isHesapSekmesi={isHesapSekmesi} />
        {loading ? (
          <YaziYukleniyor fontSize={14} className="w-full" />
        ) : (
          !!okur.bilgiParse?.dolu && !gizliMi && <Metin parse={okur.bilgiParse} fontSize={14} />
        )}
        {(loading || tamMi) && (!gizliMi || anaYetki) && (
          <OkurBilgiler okur={okur} loading={loading} />
        )}
      </Kap>
      {!!nu(okur.istekVarMi) && (
        <Kap className="bg-gri ph-4 pv-3 gap-2 flex-row flex-wrap items-center">
          <Yazi fm silik fontSize={13} className="flex-1 min-w-40">
            {takipIstegi(adi ?? '')}
          </Yazi>
          <OkurIstekButon okur={okur} ikiVariant="beyaz" />
        </Kap>
      )}
      {anaYetki && <YonetimSeridi okur={okur} />}
    </Kap>
  );
}
