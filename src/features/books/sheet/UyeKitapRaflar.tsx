import { useEffect, useRef, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { IkonMtListeEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Yazi } from '../../../ui/Yazi';
import type { Raflar, UyeKitapDurumu } from './UyeKitapDurumu';
import { UyeKitapRafEkle } from './UyeKitapRafEkle';
import { UyeKitapRaflarItem } from './UyeKitapRaflarItem';

type Props = { kitapId: Sayi; raflar?: Raflar; surenler: UyeKitapDurumu['surenler'] };

/** The member's shelves, with those that hold the book ticked. */
export function UyeKitapRaflar({ kitapId, raflar: ilkRaflar, surenler }: Props) {
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const [{ raflar, kusak }, setGelen] = useState({ raflar: ilkRaflar, kusak: 0 });
  const yenileniyorMu = useRef(false);

  const yenile = useNonReactiveCallback(async () => {
    if (yenileniyorMu.current) return;
    yenileniyorMu.current = true;
    const cevap = await apiGet<ApiCevabi & { raflar?: Raflar }>('v2/uye/kitap/raflar', { kitapId });
    yenileniyorMu.current = false;
    if (cevap.raflar) setGelen((eski) => ({ raflar: cevap.raflar, kusak: eski.kusak + 1 }));
  });
  useEffect(() => void surenler?.then(yenile), [surenler, yenile]);
  const satirlar = (['liste', 'turListe'] as const).flatMap((liste) =>
    doluOgeler(raflar?.[liste]).map((raf) => (
      <UyeKitapRaflarItem
        key={`${liste}-${raf.id}-${kusak}`}
        item={raf}
        kitapId={kitapId}
        tur={liste === 'turListe'}
        yenile={yenile}
      />
    )),
  );
  return (
    <Kap className="w-full pt-2">
      <Kap className="flex-row items-center justify-between pb-2">
        <Yazi fb fontSize={18}>
          {ek('raflarim')}
        </Yazi>
        <AcilirMenu
          baslik={ek('rafEkle')}
          hitSlop={8}
          nativeIsHasInput
          icerik={({ setHiddenVisible }) => (
            <UyeKitapRafEkle
              onTamam={() => {
                yenile();
                setHiddenVisible();
              }}
            />
          )}
        >
          <Kap className="flex-row items-center gap-1">
            <IkonMtListeEkle fontSize={22} fontSizeForHeight={16} />
            <Yazi fm>{ek('yeniRaf')}</Yazi>
          </Kap>
        </AcilirMenu>
      </Kap>
      {satirlar}
    </Kap>
  );
}
