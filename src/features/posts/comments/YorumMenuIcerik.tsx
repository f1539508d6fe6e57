/*
 * Builds the menu of a comment from who wrote it, whose post it stands under and what its menu
 * record holds. The entries pass their work on: to hooks for links, copying and deletion, and to
 * the caller for editing. They receive setHiddenVisible as well, so that the sheet can be hidden
 * from within an entry.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { gonderi_site_link } from '../../../links/routes/gonderi_site_link';
import { useLinkGecmis } from '../../../links/useLinkGecmis';
import { useLinkGonderiBildirNedenler } from '../../../links/useLinkGonderiBildirNedenler';
import type { Sayi } from '../../../records/degerler';
import type { Yorum } from '../../../records/yorum';
import { useUyeAnaYetki, useUyeId } from '../../../state/useUyeBilgileri';
import {
  IkonKalemDolu,
  IkonMtBayrakBos,
  IkonMtCopKutusuBos,
  IkonMtKopyalaBos,
  IkonMtSaatGecmis,
} from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { Yazi } from '../../../ui/Yazi';
import { useYorumSil } from './useYorumSil';
import { YorumTakipButon } from './YorumTakipButon';

type Props = {
  yorum: Yorum;
  gonderiUyeId?: Sayi;
  /**
   * Opens the editing sheet, already bound to this comment by YorumMenu.
   */
  duzenle: () => void;
  setHiddenVisible: () => void;
};

/** What the member may do with the comment depends on whose comment and whose post it is. */
export function YorumMenuIcerik({ yorum, gonderiUyeId, duzenle, setHiddenVisible }: Props) {
  const metinler = useCeviri('gonderiler');
  // The ids go through nu on both sides of the comparisons below, so they are compared in the same
  // form. YorumMenu has already ruled out a member id of zero.
  const uyeId = nu(useUyeId());
  const anaYetki = useUyeAnaYetki();
  const gecmis = useLinkGecmis();
  const bildir = useLinkGonderiBildirNedenler();
  const kopyala = useYaziKopyala();
  const sil = useYorumSil(yorum);
  // The menu record may be missing; the history entry and the note on editing then fall away,
  // while the other entries do not depend on it.
  const { id, islemid, menu } = yorum;
  // For member 7 and a comment by member 9 on 7's own post, the menu offers removing and
  // reporting, but not editing. For 7's own comment on another's post it offers editing and
  // removing, but neither following nor reporting.
  const benimMi = nu(yorum.uye?.id) === uyeId;

  // Following is for comments by others that have no parent, so replies do not offer it. The
  // history entry goes by the menu record and not by ownership. Copying the link is open to
  // whoever sees the menu, and builds the address from islemid, whereas copying the id takes a
  // beta build or anaYetki.
  return (
    <AcilirMenuView contentClassName="ph-4 pt-2 gap-1">
      {!benimMi && !nu(yorum.ustYorumId) && (
        <YorumTakipButon yorum={yorum} setHiddenVisible={setHiddenVisible} />
      )}
      {!!nu(menu?.gecmis) && (
        <AcilirMenuItem
          title={metinler.duzenlemeGecmisi}
          IkonR={IkonMtSaatGecmis}
          setHiddenVisible={setHiddenVisible}
          onPress={() => gecmis({ turu: 'yorumlar', icerikid: id })}
        />
      )}
      {benimMi && (
        <AcilirMenuItem
          title={metinler.yorumuDuzenle}
          IkonR={IkonKalemDolu}
          setHiddenVisible={setHiddenVisible}
          onPress={duzenle}
        />
      )}
      {(benimMi || nu(gonderiUyeId) === uyeId) && (
        <AcilirMenuItem
          title={metinler.yorumuKaldir}
          IkonR={IkonMtCopKutusuBos}
          kirmizi
          setHiddenVisible={setHiddenVisible}
          onPress={sil}
        />
      )}
      {!benimMi && (
        <AcilirMenuItem
          title={metinler.yorumuBildir}
          IkonR={IkonMtBayrakBos}
          kirmizi
          setHiddenVisible={setHiddenVisible}
          onPress={() => bildir({ islemId: islemid ?? '', yorumId: id })}
        />
      )}
      <AcilirMenuItem
        title={metinler.baglantiyiKopyala}
        IkonR={IkonMtKopyalaBos}
        setHiddenVisible={setHiddenVisible}
        onPress={() => kopyala(gonderi_site_link({ gonderiId: islemid }))}
      />
      {(derlemeBilgileri.beta || anaYetki) && (
        <AcilirMenuItem
          title={metinler.idyiKopyala(id)}
          active
          setHiddenVisible={setHiddenVisible}
          onPress={() => kopyala(id)}
        />
      )}
      {!!menu?.duzenlemeBilgi && (
        <Yazi silik fontSize={14} className="ph-4 pv-2">
          {menu.duzenlemeBilgi}
        </Yazi>
      )}
    </AcilirMenuView>
  );
}
