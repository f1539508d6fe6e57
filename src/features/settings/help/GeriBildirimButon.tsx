/*
 * Shows a card inviting feedback, with a button to the form and a cross to dismiss it. Either
 * press hides the card and stores a mark in the cache, which keeps it hidden in later mounts that
 * find the mark. The service is told once when the card comes on screen and again when it is
 * dismissed.
 */
import { useEffect, useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useCacheCek } from '../../../state/useCacheCek';
import { useCacheKaydet } from '../../../state/useCacheKaydet';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi, IkonMtGeriBildirim } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

const anahtar = 'geriBildirimButon';

type Props = { item: object; isOnEkran?: boolean };

/** Asks the reader how they like the app, until they answer or turn it down. */
export function GeriBildirimButon({ item, isOnEkran }: Props) {
  const m = useCeviri('ortak');
  const istekGet = useIstekGet();
  const cacheCek = useCacheCek();
  const cacheKaydet = useCacheKaydet();
  const link = useLinkDynamic();
  // Any stored number means answered or dismissed. The cache is read on mount only; later changes
  // come through gizle.
  const [gizli, setGizli] = useState(() => typeof cacheCek(anahtar) === 'number');
  // Survives the card leaving the screen and coming back, so the first request goes out once per
  // mount.
  const goruldu = useRef(false);

  useEffect(() => {
    // An absent isOnEkran counts as not on screen, and nothing is reported.
    if (!isOnEkran || goruldu.current) return;
    goruldu.current = true;
    const sessiz = { noHataMesaji: true, noBilgiMesaji: true };
    void istekGet('v2/genel/geriBildirimler/redEt', { isUzun: 0 }, sessiz);
  }, [isOnEkran, istekGet]);

  // Must stay below the hooks, which React needs to run in the same order in each drawing.
  if (gizli) return null;
  // The cache is for later mounts, the state for this one; both are needed.
  const gizle = () => {
    cacheKaydet(anahtar, 1);
    setGizli(true);
  };
  return (
    <Kap className="bg-gri p-4 gap-3">
      <Kap className="flex-row justify-between">
        <IkonMtGeriBildirim fontSize={30} silik />
        <Dugme
          hitSlop={12}
          accessTitle={m.kapat}
          onPress={() => {
            // Hides the card before the request, so it goes away without waiting for the answer.
            gizle();
            void istekGet('v2/genel/geriBildirimler/redEt', { isUzun: 1 }, { abortOnceki: false });
          }}
        >
          <IkonMtCarpi fontSize={20} silik />
        </Dugme>
      </Kap>
      <Yazi fm>{m.merhaba}</Yazi>
      <Buton
        variant="mavi"
        className="self-center"
        onPress={() => {
          // Hidden before leaving, so the card is gone when the reader comes back. The questions
          // travel with the link and spare the form from waiting for its own.
          gizle();
          link('geri-bildirim', {}, { sorular: (item as { sorular?: unknown }).sorular }).onPress();
        }}
      >
        {m.geriBildirim}
      </Buton>
    </Kap>
  );
}
