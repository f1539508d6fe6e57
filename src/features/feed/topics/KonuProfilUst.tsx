import { memo } from 'react';
import type { Konu } from '../../../api/kayit/konu';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useKonuBilgi } from '../../../lists/useKonuBilgi';
import { KonuResim } from '../../../media/KonuResim';
import { ButonYukleniyor } from '../../../ui/button/ButonYukleniyor';
import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { KonuTakipButon } from '../KonuTakipButon';
import { KonuIletiButon } from './KonuIletiButon';

type Props = { konu: Konu; loading: boolean; setKonu: (konu: Konu) => void };

function KonuProfilUstHam({ konu, loading, setKonu }: Props) {
  const ek = useEkMetin();
  const bilgi = useKonuBilgi(konu);
  return (
    <Kap className="ph-4 pt-2 pb-3 gap-3">
      <Kap className="flex-row items-center gap-3">
        <KonuResim konu={konu} width={60} />
        {loading && !konu.adi ? (
          <Kap className="flex-1 items-start">
            <YaziYukleniyor fontSize={18} className="w-40" />
            <YaziYukleniyor fontSize={12} className="w-20" />
          </Kap>
        ) : (
          <Kap className="flex-1">
            <Yazi fb tekSatir fontSize={18}>
              {konu.adi || ek('konuBulunamadi')}
            </Yazi>
            <Yazi silik tekSatir fontSize={12}>
              {bilgi}
            </Yazi>
          </Kap>
        )}
        {loading && <ButonYukleniyor size="small" className="w-20" />}
        {!loading && !!konu.id && (
          <Kap className="flex-row items-center gap-1">
            <KonuTakipButon key={konu.id} konu={konu} setKonu={setKonu} />
            <KonuIletiButon konu={konu} />
          </Kap>
        )}
      </Kap>
      {!!konu.aciklama && (
        <Yazi silik fontSize={12}>
          {konu.aciklama}
        </Yazi>
      )}
    </Kap>
  );
}

/** A topic's picture, name and counts, with what the member can do about it. */
export const KonuProfilUst = memo(KonuProfilUstHam);
