/*
 * Builds the title bar of a content list together with the search sheet for adding to it. The add
 * button opens the sheet through a ref, and a picked result goes straight to the caller, which
 * does the adding and any reload. Nothing is saved here.
 */
import { useRef } from 'react';
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import type { AramaIcerigi } from '../../../../forms/search/AramaItem';
import { HizliAramaModal } from '../../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../../lang/useCeviri';
import { Buton } from '../../../../ui/button/Buton';
import { ButonWithIkon } from '../../../../ui/button/ButonWithIkon';
import { IkonMtEkle } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import type { AcilirMenuIslemleri } from '../../../../ui/sheet/acilirMenuProps';

type Props = {
  /**
   * Title of the page itself; the sheet has its own.
   */
  baslik: string;
  /** The kind that is searched, and what the search asks for. */
  arama: string;
  /**
   * Title shown on top of the search sheet.
   */
  aramaBasligi: string;
  /**
   * Receives the picked search result; the caller has to find out whether it is in the list
   * already.
   */
  onSecildi: (icerik: AramaIcerigi) => void;
  /**
   * Reads the list again. Within this bar only the button shown in beta builds calls it.
   */
  yenile: () => void;
};

/** The bar above the list, from which more is added to it. */
export function IcerikUstMenu({ baslik, arama, aramaBasligi, onSecildi, yenile }: Props) {
  const { ekle } = useCeviri('okurlar');
  // The sheet fills this ref once it is mounted, hence the optional call when the add button is
  // pressed.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  return (
    <>
      <UstMenu
        baslik={baslik}
        sagButon={
          <Kap className="flex-row items-center gap-2 pr-3">
            {derlemeBilgileri.beta && (
              <Buton variant="cizgi" size="small-medium" onPress={yenile}>
                Yenile
              </Buton>
            )}
            <ButonWithIkon
              variant="cizgi"
              size="small-medium"
              Ikon={IkonMtEkle}
              ikonFontSize={20}
              onPress={() => menuRef.current?.setVisible()}
            >
              {ekle}
            </ButonWithIkon>
          </Kap>
        }
      />
      <HizliAramaModal
        menuRef={menuRef}
        sadece={arama}
        ustMenuBaslik={aramaBasligi}
        onSecildi={onSecildi}
      />
    </>
  );
}
