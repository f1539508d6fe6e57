/*
 * Picks what stands above a conversation list by folder: nothing for the archive, a notice that
 * can be closed for the requests, and a title row with a link to the requests for the inbox. The
 * exported component makes the choice before either inner one is mounted, so the hooks of each run
 * only while its own folder is shown.
 */
import { useNokta } from '../../../api/useNokta';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkMesajlar } from '../../../links/useLinkMesajlar';
import { noktalar } from '../../../state/noktalar';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { IkonKilitBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';
import { Yazi } from '../../../ui/Yazi';
import type { Klasor } from './useKlasor';

function IstekAciklamasi() {
  const { mesajlarIstekAciklama } = useCeviri('ortak');
  const [nokta, goruldu] = useNokta(noktalar.istekler);
  return nokta ? (
    <BilgiKutusuV2 Ikon={IkonKilitBos} bilgi={mesajlarIstekAciklama} onKapat={goruldu} />
  ) : null;
}

function GelenKutusuBasligi() {
  const { mesajlar, mesajlarIstekler } = useCeviri('ortak');
  const link = useLinkMesajlar();
  // The count goes through `nu` before it is compared: 3 gives the label in 'mavi' with "(3)"
  // behind it, 0 gives it in 'silik' without brackets.
  const sayi = useUyeSec(({ uye }) => nu(uye.digerMesajSayisi));
  return (
    <Kap className="flex-row items-center justify-between ph-4 pv-2">
      <Yazi fb fontSize={18}>
        {mesajlar}
      </Yazi>
      <Dugme hitSlop={12} onPress={link({ istekler: true })}>
        <Yazi fb fontSize={14} color={sayi > 0 ? 'mavi' : 'silik'}>
          {`${mesajlarIstekler} ${sayi > 0 ? `(${sayi})` : ''}`}
        </Yazi>
      </Dugme>
    </Kap>
  );
}

/** What stands above the conversations of a folder. */
export function KonusmalarHeader({ klasor }: { klasor: Klasor }) {
  if (klasor === 'arsiv') return null;
  return klasor === 'istekler' ? <IstekAciklamasi /> : <GelenKutusuBasligi />;
}
