import { platformBilgileri } from '../../base/config/platformBilgileri';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkGeriGit } from '../../links/useLinkGeriGit';
import { Dugme } from '../../ui/Dugme';
import { IkonMtCarpi } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';

/** Closes a dark modal screen. */
export function ModalCarpi() {
  const { kapat } = useCeviri('ortak');
  return (
    <Dugme
      className="absolute left top z-index-2 ph-4 pv-3 active:opacity-50"
      onPress={useLinkGeriGit()}
      accessTitle={kapat}
    >
      {/* On an iPhone the screen begins below the status bar. */}
      <Kap className={platformBilgileri.iosP ? '' : 'pt-safe'}>
        <IkonMtCarpi fontSize={20} color="beyaz-gunduz" />
      </Kap>
    </Dugme>
  );
}
