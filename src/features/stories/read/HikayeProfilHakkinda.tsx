import { useCeviri } from '../../../lang/useCeviri';
import type { Hikaye } from '../../../records/hikaye';
import { metinBosMu } from '../../../records/metinParse';
import { IkonMtTelif } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Popover } from '../../../ui/sheet/Popover';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { HikayeProfilYazar } from './HikayeProfilYazar';

/** The writer, the description and the copyright. */
export function HikayeProfilHakkinda({ item }: { item: Partial<Hikaye> }) {
  const { Yazar } = useCeviri('ortak');
  const { aciklamaParse, telifBaslik, telifAciklama } = item;
  return (
    <Kap className="ph-4 gap-4">
      <Kap className="gap-2">
        <Yazi fb>{Yazar}</Yazi>
        <HikayeProfilYazar item={item.uye} />
      </Kap>
      {!metinBosMu(aciklamaParse) && <Metin parse={aciklamaParse} fontSize={16} />}
      {!!telifBaslik && (
        <Popover baslik={telifBaslik} bilgi={telifAciklama} className="self-start">
          <Kap className="flex-row items-center gap-2">
            <IkonMtTelif silik fontSize={16} fontSizeForHeight={14} />
            <Yazi silik fontSize={14}>
              {telifBaslik}
            </Yazi>
          </Kap>
        </Popover>
      )}
    </Kap>
  );
}
