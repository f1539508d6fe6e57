/*
 * Builds the line under the author's name: the user name, then an advertisement label or the time,
 * then marks for a post kept to its topic or archived. The label, the time and the marks each
 * bring their own leading dot, so a part that is left out leaves no stray dot. The line can wrap,
 * and one text size and color run through it.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { emptyDate } from '../../../base/emptyDate';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { IkonKilitBos, IkonMtGormekKilitliBos } from '../../../ui/icon/ikonlar';
import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Popover } from '../../../ui/sheet/Popover';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { GonderiEtkilesimDebug } from '../reports/GonderiEtkilesimDebug';
import { GonderiUstNokta } from './GonderiUstNokta';

type Props = {
  veri: Gonderi;
  isAbsolute?: boolean;
  /**
   * On the post's own page the time is written in full instead of in its `mini` form.
   */
  detayMi: boolean;
  fontSize: number;
  linkGonderi?: LinkNesnesi;
  onPressOkur: BasmaEylemi;
};

/** Under the author's name: the user name, when the post was written, and for whom. */
export function GonderiUstAltSatir(p: Props) {
  const { veri, isAbsolute, detayMi, fontSize, linkGonderi, onPressOkur } = p;
  const m = useCeviri('ortak');
  // The hook has to stay left of `||`: on the right it would be skipped whenever `beta` is true,
  // and hooks must run on every render.
  const debugMu = useUyeAnaYetki() || derlemeBilgileri.beta;
  const { uye, tarihsaat, kaynak } = veri;
  const color: RenkAdi = isAbsolute ? 'beyaz-gunduz' : 'silik';
  // An advertisement shows its label in place of the time. Over a video the time is left out as
  // well, but the label stays.
  const reklamMi = kaynak?.kaynak === 'reklamlar';
  // One element serves every place that needs a dot; React elements are immutable, so it can be
  // rendered several times.
  const nokta = <GonderiUstNokta fontSize={fontSize} color={color} />;
  // Each mark sits in a `Kap` with its dot, so the two wrap together. The icons are drawn larger
  // than the text while `fontSizeForHeight` keeps the text's size: at 13 they are 17 and 15. The
  // `key` on `Zaman` mounts it afresh when the date changes.
  return (
    <Kap className="flex-row flex-wrap items-center gap-1_5">
      <YaziLink tekSatir fontSize={fontSize} color={color} onPress={onPressOkur}>
        {kadiYazisi(uye?.kadi)}
      </YaziLink>
      {reklamMi && (
        <>
          {nokta}
          <Yazi tekSatir fontSize={fontSize} color={color}>
            {m.reklam}
          </Yazi>
        </>
      )}
      {!reklamMi && !isAbsolute && !emptyDate(tarihsaat) && (
        <>
          {nokta}
          <Zaman
            key={tarihsaat}
            mini={!detayMi}
            fontSize={fontSize}
            color={color}
            onPress={linkGonderi}
          >
            {tarihsaat}
          </Zaman>
        </>
      )}
      {debugMu && <GonderiEtkilesimDebug id={veri.id} />}
      {!!nu(veri.isKonuyaOzgu) && (
        <Kap className="flex-row items-center gap-1_5">
          {nokta}
          <Popover baslik={m.konuyaOzgu} bilgi={m.gonderiKonuyaOzguBilgi}>
            <IkonMtGormekKilitliBos
              fontSize={fontSize + 4}
              fontSizeForHeight={fontSize}
              color={color}
            />
          </Popover>
        </Kap>
      )}
      {!!nu(veri.isArsiv) && (
        <Kap className="flex-row items-center gap-1_5">
          {nokta}
          <Popover baslik={m.arsiv} bilgi={m.gonderiArsivBilgi}>
            <IkonKilitBos fontSize={fontSize + 2} fontSizeForHeight={fontSize} color={color} />
          </Popover>
        </Kap>
      )}
    </Kap>
  );
}
