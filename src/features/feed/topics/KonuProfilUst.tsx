/*
 * Draws a topic's picture, name, summary line, buttons and description, with placeholders for what
 * isn't known yet.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import { useKonuBilgi } from '../../../lists/useKonuBilgi';
import { KonuResim } from '../../../media/KonuResim';
import type { Konu } from '../../../records/konu';
import { ButonYukleniyor } from '../../../ui/button/ButonYukleniyor';
import { Kap } from '../../../ui/Kap';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { KonuDugmeleri } from './KonuDugmeleri';

type Props = { konu: Konu; loading: boolean };

/** The head of a topic's page. */
export function KonuProfilUst({ konu, loading }: Props) {
  const bilgi = useKonuBilgi(konu);
  const konuBulunamadi = useEkMetin()('konuBulunamadi');
  // The name and the buttons wait separately. A topic handed over with its name shows that name at
  // once while the button is still a placeholder. Once loading is over, a missing name turns into
  // the "not found" text, and a record without an id gets no buttons, since there is nothing for
  // them to act on.
  return (
    <Kap className="bg-ana ph-4 pv-2 gap-3">
      <Kap className="flex-row items-center gap-3">
        <KonuResim konu={konu} width={60} />
        <Kap className="flex-1 gap-1">
          {loading && !konu.adi ? (
            <>
              <YaziYukleniyor fontSize={18} className="w-30" />
              <YaziYukleniyor fontSize={12} className="w-20" />
            </>
          ) : (
            <>
              <Yazi fb satirSayisi={2} fontSize={18}>
                {konu.adi || konuBulunamadi}
              </Yazi>
              <Yazi silik fontSize={12}>
                {bilgi}
              </Yazi>
            </>
          )}
        </Kap>
        {loading ? (
          <ButonYukleniyor size="small" className="w-20" />
        ) : (
          !!konu.id && <KonuDugmeleri konu={konu} />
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
