/*
 * Draws a centred message: icon, title, text and button. Title and button text fall back to
 * translated defaults, while the text has none and is left out when empty. Inside a sheet the
 * message is wrapped in the sheet's own view.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../links/page/AcilirMenuIcContext';
import type { BasmaEylemi } from '../basmaEylemi';
import { Buton } from '../button/Buton';
import { IkonMutsuz } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { AcilirMenuView } from '../sheet/AcilirMenuView';
import { Yazi } from '../Yazi';

export type MesajYazProps = {
  baslik?: string;
  bilgi?: string;
  /**
   * False and null give the default icon just as undefined does; only noIkon removes it.
   */
  Ikon?: IkonTuru | false | null;
  ikonFontSize?: number;
  noIkon?: boolean;
  /**
   * Without it no button is drawn, even if butonBaslik is given.
   */
  butonOnPress?: BasmaEylemi;
  butonBaslik?: string;
  /**
   * Switches the ground and the text colours together, so that the words stay readable on black.
   */
  siyah?: boolean;
  className?: string;
  /** Never as the body of a sheet. */
  noMenuIci?: boolean;
};

/** What fills a page when there is nothing to show or something failed. */
export function MesajYaz({
  baslik,
  bilgi,
  Ikon,
  ikonFontSize = 30,
  noIkon,
  butonOnPress,
  butonBaslik,
  siyah,
  className = '',
  noMenuIci,
}: MesajYazProps) {
  const { mesajYaz } = useCeviri('ortak');
  const { isMenuIci } = useAcilirMenuIsIc();
  const Gorunen = Ikon || IkonMutsuz;
  const renk = siyah ? 'beyaz-gunduz' : undefined;
  const mesaj = (
    <Kap className={`flex-1 ${className} ${siyah ? 'bg-siyah-gunduz' : 'bg-ana'} flex-center p-4`}>
      {!noIkon && <Gorunen fontSize={ikonFontSize} color={renk} />}
      <Yazi fb fontSize={20} color={renk} className="text-center mt-2">
        {baslik || mesajYaz.baslik}
      </Yazi>
      {!!bilgi && (
        <Yazi color={siyah ? 'silik-gece' : 'silik'} fontSize={16} className="text-center mt-2">
          {bilgi}
        </Yazi>
      )}
      {butonOnPress && (
        <Buton variant="text" size="large" className="mt-2" onPress={butonOnPress}>
          {butonBaslik || mesajYaz.buton}
        </Buton>
      )}
    </Kap>
  );
  // The context tells where the message stands, so callers can use it alike in a page and in a
  // sheet.
  if (!isMenuIci || noMenuIci) return mesaj;
  return <AcilirMenuView contentClassName="pv-10">{mesaj}</AcilirMenuView>;
}
/**
 * A second name for the same component.
 */
export { MesajYaz as MesajYaz_Eski };
