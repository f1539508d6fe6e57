/*
 * Asks the network for a native ad on mounting and draws it with the app's own views. Whether the
 * latest answer brought an ad is kept for the whole module and decides if the next item starts
 * with its room open. When the item goes, the ad is released.
 */
import { useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useIlkEffect } from '../../base/etkiler';
import { consoleLog } from '../../base/log/consoleLog';
import { reklamAgi } from '../../device/system/reklamAgi';
import type { YerelReklam } from '../../device/system/reklamAgiTuru';
import { Kap } from '../../ui/Kap';
import { Resim } from '../../ui/picture/Resim';
import { Yazi } from '../../ui/Yazi';

const { YerelKap, YerelParca, YerelMedya } = reklamAgi;

const Icerik = ({ reklam }: { reklam: YerelReklam }) => (
  <YerelKap reklam={reklam}>
    <Kap className="gap-1">
      {!!reklam.ikon && (
        <YerelParca turu="ICON">
          <Resim src={reklam.ikon} nativeImgClassName="wh-6" noOptimize noAccess />
        </YerelParca>
      )}
      <YerelParca turu="HEADLINE">
        <Yazi fb tekSatir fontSize={18}>
          {reklam.baslik}
        </Yazi>
      </YerelParca>
      <Yazi silik fontSize={13}>
        Sponsored
      </Yazi>
      <YerelMedya />
    </Kap>
  </YerelKap>
);

/**
 * The empty room and the filled one share this minimum, so an ad that fits into it moves nothing
 * when it comes.
 */
const yer = { minHeight: 224 };
// Whoever gets ads has their room from the start, so that no text moves; whoever gets none never sees a hole.
let sonuncuGeldiMi = false;

/** An ad among the conversations, drawn by the app itself. */
export function KonusmaReklamItem() {
  // The first item of a session starts closed and opens only if an ad comes.
  const [yerVarMi, setYerVarMi] = useState(sonuncuGeldiMi);
  const [reklam, setReklam] = useState<YerelReklam>();
  useIlkEffect(() => {
    if (!reklamAgi.varMi) return;
    const istek = reklamAgi.yerelReklamCek(reklamAgi.testYerelReklami);
    // Called with no ad after a failure, which closes the room here and for items mounted later.
    const bitti = (gelen?: YerelReklam) => {
      sonuncuGeldiMi = !!gelen;
      setYerVarMi(sonuncuGeldiMi);
      setReklam(gelen);
    };
    istek.then(bitti, (hata: unknown) => {
      bitti();
      if (derlemeBilgileri.beta) consoleLog('KonusmaReklamItem', hata);
    });
    // Goes through the promise, so an ad that arrives after the item has gone is released as well.
    // The catch is for a failed request, which has no ad to release.
    return () => void istek.then(({ birak }) => birak()).catch(() => {});
  });
  if (!yerVarMi) return null;
  return (
    <Kap className="ph-4 pv-3" style2={yer}>
      {!!reklam && <Icerik reklam={reklam} />}
    </Kap>
  );
}
