import { useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useIlkEffect } from '../../base/etkiler';
import { consoleLog } from '../../base/log/consoleLog';
import { reklamAgi } from '../../device/system/reklamAgi';
import type { YerelReklam } from '../../device/system/reklamAgiTuru';
import { Kap } from '../../ui/Kap';
import { Resim } from '../../ui/picture/Resim';
import { Yazi } from '../../ui/Yazi';
import { ReklamYeri } from './ReklamYeri';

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

const yer = { minHeight: 224 };

/** An ad among the conversations, drawn by the app itself. Its room is there before it comes. */
export function KonusmaReklamItem() {
  const [reklam, setReklam] = useState<YerelReklam | null>();
  useIlkEffect(() => {
    if (!reklamAgi.varMi) return;
    const istek = reklamAgi.yerelReklamCek(reklamAgi.testYerelReklami);
    istek.then(setReklam, (hata: unknown) => {
      setReklam(null);
      if (derlemeBilgileri.beta) consoleLog('KonusmaReklamItem', hata);
    });
    return () => void istek.then(({ birak }) => birak()).catch(() => {});
  });
  return (
    <ReklamYeri dolu={reklamAgi.varMi && reklam !== null}>
      <Kap className="ph-4 pv-3" style2={yer}>
        {!!reklam && <Icerik reklam={reklam} />}
      </Kap>
    </ReklamYeri>
  );
}
