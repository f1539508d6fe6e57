import { type RefObject, useEffect, useImperativeHandle, useState } from 'react';
import { useResimPost } from '../../../../api/useResimPost';
import { keyler } from '../../../../base/config/keyler';
import { nu } from '../../../../base/nu';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useStateRef } from '../../../../base/useStateRef';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { ResimYukleListe } from '../../../../media/pick/ResimYukleListe';
import { useCacheCek } from '../../../../state/useCacheCek';
import { useCacheKaydet } from '../../../../state/useCacheKaydet';
import { useUyeSec } from '../../../../state/useUyeBilgileri';
import { IkonKamera } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Scroll } from '../../../../ui/Scroll';
import type { IletiEkleri } from '../iletiEkleri';
import { type FotografGirdisi, girdiYap } from './FotografGirdisi';
import { FotografPaylasimiItem } from './FotografPaylasimiItem';

export type FotografIslemleri = {
  /** Gives the ids, a comma before each; nothing when a photo could not be uploaded. */
  yukle: () => Promise<string | undefined>;
};

type Props = {
  /** Where the photos wait for their post when the form has gone. */
  ekler: IletiEkleri;
  islemRef: RefObject<FotografIslemleri | null>;
  /** No photo can join any more; each can still be taken away. */
  disabled: boolean;
  className?: string;
};

/** The photos of a post that is being written. They are uploaded when it is sent. */
export function FotografPaylasimiButon({ ekler, islemRef, disabled, className = '' }: Props) {
  const ek = useEkMetin();
  const cacheCek = useCacheCek();
  const cacheKaydet = useCacheKaydet();
  const resimPost = useResimPost();
  const fotografSiniri = useUyeSec(({ ham }) => ham.fotografSiniri);
  const [ilk] = useState(() => {
    const hazirlar = cacheCek(keyler.ekranGoruntusuCache);
    return Array.isArray(hazirlar) ? hazirlar.filter(Boolean).map(girdiYap) : [];
  });
  const [liste, listeAyarla] = useStateRef<FotografGirdisi[]>([
    ...ekler.fotograflar.filter(({ silinme }) => !silinme),
    ...ilk,
  ]);
  const setListe = (yeni: FotografGirdisi[]) => {
    ekler.fotograflariYaz(yeni);
    listeAyarla(yeni);
  };
  // Each list of screenshots is taken once.
  useEffect(() => {
    ekler.fotograflariYaz(liste.current);
    if (ilk.length) cacheKaydet(keyler.ekranGoruntusuCache, []);
  }, [ilk, cacheKaydet, ekler, liste]);

  const degisimEkle = useNonReactiveCallback(
    ({ geciciId, ...alanlar }: Partial<FotografGirdisi> & Pick<FotografGirdisi, 'geciciId'>) =>
      setListe(
        liste.current.map((girdi) =>
          girdi.geciciId === geciciId ? { ...girdi, ...alanlar } : girdi,
        ),
      ),
  );

  // Asked anew each time: while one goes up, another may be taken away, or be here from the gallery only now.
  const kalanlar = () => liste.current.filter(({ silinme }) => !silinme);
  const siradaki = () => kalanlar().find(({ id }) => !id);
  const yukle = useNonReactiveCallback(async () => {
    for (let girdi = siradaki(); girdi; girdi = siradaki()) {
      const { geciciId, uri } = girdi;
      degisimEkle({ geciciId, yukleniyor: true });
      const { hata, resim } = await resimPost(uri, 'gonderiler', 1, 0);
      const sonuc = hata || !resim ? { hata: true } : { id: resim.id, url: resim.url, hata: false };
      degisimEkle({ geciciId, yukleniyor: false, ...sonuc });
      // One that failed is the next again, unless it was taken away meanwhile.
      if (siradaki()?.geciciId === geciciId) return undefined;
    }
    return kalanlar()
      .map(({ id }) => `,${id}`)
      .join('');
  });
  useImperativeHandle(islemRef, () => ({ yukle }), [yukle]);

  const yerVarMi = fotografSiniri === undefined || liste.current.length < nu(fotografSiniri);
  return (
    <Scroll horizontal scrollCubukGizle className={className}>
      {liste.current.map((girdi) => (
        <FotografPaylasimiItem key={girdi.geciciId} item={girdi} degisimEkle={degisimEkle} />
      ))}
      {yerVarMi && !disabled && (
        <ResimYukleListe
          tablo="gonderiler"
          id="0"
          blockUploadApi
          onResimSecildi={({ uri }) => setListe([...liste.current, girdiYap(uri)])}
        >
          <Kap
            className="wh-24 flex-center rounded-2 border border-cizgi"
            accessTitle={ek('fotografEkle')}
          >
            <IkonKamera fontSize={20} silik />
          </Kap>
        </ResimYukleListe>
      )}
    </Scroll>
  );
}
