/*
 * Draws a reader as a row with picture, name, a line of information and a button, and has the
 * reader's time on screen reported. The outer component decides whether there is a row at all and
 * sets the reporter, which draws nothing, beside the memoised card. The visibility props stop
 * there, so scrolling past does not by itself redraw the card. The card passes its props on to the
 * button area, which picks the button.
 */
import { memo, type ReactNode } from 'react';
import { PixelRatio } from 'react-native';
import { kadiYazisi } from '../../base/kadiYazisi';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkOkurV2 } from '../../links/useLinkOkurV2';
import { resimAlaniYokMu } from '../../lists/kartKurallari';
import type { EkranIzle } from '../../lists/listeTurleri';
import { SiraSutunu } from '../../lists/SiraSutunu';
import { varsayilanResimler } from '../../media/varsayilanResimler';
import type { Okur } from '../../records/okur';
import { useOkurDisableMi } from '../../state/useOkurDisableMi';
import { useUyeAnaYetki } from '../../state/useUyeBilgileri';
import { ApiButon } from '../../ui/button/ApiButon';
import type { ButonSize } from '../../ui/button/butonBicimleri';
import { Dugme } from '../../ui/Dugme';
import { OkurOnayIkons } from '../../ui/icon/OkurOnayIkons';
import { Kap } from '../../ui/Kap';
import { Label, type LabelProps } from '../../ui/page/Label';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { Yazi } from '../../ui/Yazi';
import { OkurListGoruldu } from './OkurListGoruldu';
import { OkurTakipButon } from './OkurTakipButon';
import { useOkurSessizeAlButon } from './okurButonlari';

type Props = {
  veri: Okur;
  isOnEkran?: boolean;
  /** In a list, in place of `isOnEkran`: the row is not drawn again when it scrolls past. */
  ekranIzle?: EkranIzle;
  resimSize?: number;
  butonRender?: ReactNode;
  /** "sessizeAldiklarim": the member's muted readers. */
  gosterilenYer?: string;
  label?: LabelProps;
  disabled?: boolean;
  butonSize?: ButonSize;
  onButonChange?: (takipEdiyorMu: boolean) => void;
};

/** What an ordinary name takes. */
const AD_GENISLIGI = 108;

const SessizButonu = ({ okur }: { okur: Okur }) => (
  <ApiButon config={useOkurSessizeAlButon(okur)} />
);

function ButonAlani({
  veri,
  butonRender,
  gosterilenYer,
  disabled,
  butonSize,
  onButonChange,
}: Props) {
  // Compared with undefined so that a caller can pass null to have no button. A given node also
  // wins over `disabled`, which hides just the buttons chosen below.
  if (butonRender !== undefined) return butonRender;
  if (disabled) return null;
  // The key mounts a new button for another reader, so no hook state is carried over from the one
  // before.
  if (gosterilenYer === 'sessizeAldiklarim') return <SessizButonu key={veri.id} okur={veri} />;
  if (!veri.takipButon) return null;
  return (
    <OkurTakipButon
      okur={veri}
      isGeriTakipEtYazisi={false}
      size={butonSize}
      onChange={onButonChange}
    />
  );
}

function OkurKartiHam(p: Omit<Props, 'isOnEkran' | 'ekranIzle'>) {
  const { veri, resimSize = 60, label, disabled } = p;
  const { x_kitap_okudu } = useCeviri('okurlar');
  const link = useLinkOkurV2(veri);
  // Changes the picture alone: the name and the link stay as they are.
  const gizliMi = useOkurDisableMi(veri);
  const onPress = disabled ? undefined : link;
  const { adi, kadi, okudu, ekBilgi } = veri;
  // Text in `ekBilgi` comes first, then the number of books read. The text '0' has its own test
  // because it is truthy: '12' is worded as 12 books, while '0', 0 and a missing value give an
  // empty text and no line.
  const bilgi = ekBilgi || (okudu && okudu !== '0' ? x_kitap_okudu(nu(okudu) || 0) : '');
  return (
    <Kap className="flex-row ph-4 pv-2 mv-1 gap-3 items-center">
      <SiraSutunu b={veri.b} />
      <OkurResmi
        r={gizliMi ? varsayilanResimler.profil : veri.resim}
        w={resimSize}
        alt={adi}
        onPress={onPress}
      />
      <Kap className="flex-1 flex-row flex-wrap items-center gap-3">
        {/* On a narrow phone a long button goes under the name. */}
        <Kap
          className="flex-1 gap-1"
          style2={{ minWidth: AD_GENISLIGI * PixelRatio.getFontScale() }}
        >
          <Dugme
            className="pv-1 mt-eksi-1 mb-eksi-1 hover:bg-button-hover active:bg-button-selected rounded-2"
            onPress={onPress}
            noPress={disabled}
          >
            <Kap className="flex-row items-center">
              <Yazi fb tekSatir className="shrink-1">
                {adi}
              </Yazi>
              <OkurOnayIkons okur={veri} multi />
            </Kap>
            <Yazi tekSatir silik fontSize={14} className="mt-eksi-1">
              {kadiYazisi(kadi)}
            </Yazi>
          </Dugme>
          {!!bilgi && (
            <Yazi silik fontSize={12} className="leading-14">
              {bilgi}
            </Yazi>
          )}
          {label && <Label {...label} />}
        </Kap>
        <ButonAlani {...p} />
      </Kap>
    </Kap>
  );
}
/**
 * Props are compared shallowly, so a `label` or `butonRender` written inline by the caller is new
 * each time and redraws the card.
 */
const OkurKarti = memo(OkurKartiHam);

/** A reader in a list. */
export function OkurList({ isOnEkran, ekranIzle, ...p }: Props) {
  const anaYetki = useUyeAnaYetki();
  const { veri } = p;
  // A deleted reader is drawn just for members with the right read above. Returning here also
  // leaves out the reporter, so a hidden reader is not counted as seen.
  if (resimAlaniYokMu(veri) || (nu(veri.silinme) && !anaYetki)) return null;
  return (
    <>
      {(isOnEkran || ekranIzle) && (
        <OkurListGoruldu key={veri.id} uye={veri} ekranIzle={ekranIzle} />
      )}
      <OkurKarti {...p} />
    </>
  );
}
