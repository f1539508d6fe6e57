/*
 * Draws a top bar whose search box is really a button: pressing it opens the quick search with q.
 * A back button can stand to its left, and a barcode button sits at the right end of the box,
 * outside the area that opens the search.
 */
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { BarcodeModal } from '../../../forms/BarcodeModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkAramaKutusu } from '../../../links/useLinkAramaKutusu';
import { useLinkGeriGit } from '../../../links/useLinkGeriGit';
import { Dugme } from '../../../ui/Dugme';
import { IkonBarcode, IkonMtAraBos } from '../../../ui/icon/ikonlar';
import { IkonCrossGeri } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { GuvenliUstMenu } from '../../../ui/page/GuvenliUstMenu';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  /**
   * Text shown in the box; when it is missing or empty, the nerevotaAra text stands in for it.
   */
  baslik?: string;
  /** What the quick search starts with. */
  q?: string;
  /**
   * Adds the back button and drops the left margin that the box has without it.
   */
  geriVarMi?: boolean;
};

/** A top bar that looks like a search box and opens the quick search. */
export function SahteAramaInput({ baslik, q = '', geriVarMi = false }: Props) {
  const { geri, nerevotaAra } = useCeviri('ortak');
  // Called while rendering: aramaKutusu({ q }) returns the press handler, so each render binds the
  // current q. geriGit, by contrast, runs at the press itself, inside an arrow that keeps the
  // event from reaching it.
  const aramaKutusu = useLinkAramaKutusu();
  const geriGit = useLinkGeriGit();
  return (
    <GuvenliUstMenu>
      <Kap className="w-full flex-1 flex-row items-center pr-4">
        {geriVarMi && (
          <HeaderButon
            IkonComponent={IkonCrossGeri}
            ikonFontSize={platformBilgileri.iosP ? 24 : 20}
            onPress={() => geriGit()}
            accessTitle={geri}
          />
        )}
        <Kap
          className={`flex-1 h-9 flex-row items-center bg-gri rounded-2${geriVarMi ? '' : ' ml-4'}`}
        >
          <Dugme
            className="flex-1 h-9 flex-row items-center gap-2 pl-3"
            onPress={aramaKutusu({ q })}
          >
            <IkonMtAraBos fontSize={18} silik />
            <Yazi tekSatir silik fontSize={15} className="flex-1">
              {baslik || nerevotaAra}
            </Yazi>
          </Dugme>
          <BarcodeModal className="ph-3" hitSlop={8}>
            <IkonBarcode fontSize={22} />
          </BarcodeModal>
        </Kap>
      </Kap>
    </GuvenliUstMenu>
  );
}
