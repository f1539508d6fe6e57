/*
 * Lines up the buttons at the right of the chapter page's top bar: rating, sharing and the report
 * menu, with two more that depend on conditions. The reload button shows in beta builds only, and
 * the edit button only when `duzenleYetki` is set on the record. `soruldu` is not used here but
 * passed on to the rating.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { hikayeBolumSiteLink } from '../../../links/routes/hikayeBolumSiteLink';
import { useLinkHikayeBolumEkle } from '../../../links/useLinkHikayeBolumEkle';
import type { HikayeBolum } from '../../../records/hikaye';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { DisaridaPaylas } from '../../../ui/button/DisaridaPaylas';
import { IkonDongu, IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { HikayeBolumProfilMenu } from './HikayeBolumProfilMenu';
import { HikayeBolumPuanVer } from './HikayeBolumPuanVer';

type Props = { item: Partial<HikayeBolum>; soruldu?: number; yenile: () => void };

export function HikayeBolumProfilSagButonlar({ item, soruldu, yenile }: Props) {
  const { duzenle, disaridaPaylas } = useCeviri('ortak');
  const bolumEkle = useLinkHikayeBolumEkle();
  // The icon inside `DisaridaPaylas` has `noPress`, so that the press belongs to the wrapper
  // around it. The edit link takes the story's id from `item.hikaye`, and passes undefined when
  // that is missing.
  return (
    <Kap className="flex-row items-center gap-3 pr-2">
      {derlemeBilgileri.beta && (
        <ButonIkon size="small" variant="gri" Ikon={IkonDongu} onPress={yenile} />
      )}
      <HikayeBolumPuanVer item={item} soruldu={soruldu} />
      <DisaridaPaylas link={hikayeBolumSiteLink(item)} accessTitle={disaridaPaylas}>
        <ButonIkon size="small" variant="gri" Ikon={IkonDisaridaPaylas} ikonFontSize={18} noPress />
      </DisaridaPaylas>
      {!!nu(item.duzenleYetki) && (
        <ButonIkon
          size="small"
          variant="gri"
          Ikon={IkonMtDuzenleBos}
          accessTitle={duzenle}
          onPress={bolumEkle({ id: item.id, hikayeId: item.hikaye?.id })}
        />
      )}
      <HikayeBolumProfilMenu item={item} />
    </Kap>
  );
}
