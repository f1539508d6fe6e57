/*
 * Loads the member's editable details and shows them as pictures, a form and privacy settings
 * under one header. `Icerik` keeps the last reply together with the time it was asked for, and
 * hands that time to the form along with the data. An effect makes the first, audible load; later
 * ones come quietly through `useOneGelince`. Visitors get the sign-in notice instead.
 */
import { useEffect, useState } from 'react';
import { useApiGetObj } from '../../../../api/useApiGet';
import { emptyObject } from '../../../../base/emptyObject';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { useOneGelince } from '../../../../state/useOneGelince';
import { useZiyaretciMi } from '../../../../state/useUyeBilgileri';
import { CrossContentBase } from '../../../../ui/CrossContentBase';
import { Kap } from '../../../../ui/Kap';
import { BaslikV2 } from '../../../../ui/page/BaslikV2';
import { Hata404 } from '../../../../ui/page/Hata404';
import { MesajYaz } from '../../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { UyeAyarlar } from '../../../settings/UyeAyarlar';
import type { DuzenlenenOkur } from './duzenlenenOkur';
import { ProfilDuzenleBilgiler } from './ProfilDuzenleBilgiler';
import { ProfilDuzenleResim } from './ProfilDuzenleResim';

type Cevap = ApiCevabi & { okur?: DuzenlenenOkur | null };

function Icerik() {
  const { bilgiler } = useCeviri('okurlar');
  const { ayarlar } = useCeviri('ortak');
  const ziyaretciMi = useZiyaretciMi();
  const apiGet = useApiGetObj();
  const [{ cevap, soruldu }, setOkunan] = useState<{ cevap?: Cevap; soruldu: number }>({
    soruldu: 0,
  });

  /** `sessiz`: the member has pressed nothing. */
  const oku = async (sessiz: boolean) => {
    // Taken before the request leaves, so whatever the member does while it is under way counts as
    // later than the data.
    const okunan = { soruldu: Date.now() };
    const url = 'v2/okurlar/profil/duzenleBilgiler';
    return {
      ...okunan,
      cevap: await apiGet<Cevap>({ url, noMesaj: sessiz, noGirisPopup: sessiz }),
    };
  };
  // Storing an entry without `cevap` first brings the spinner back, also when the member retries
  // from the error message.
  const yukle = useNonReactiveCallback(async () => {
    setOkunan({ soruldu: 0 });
    setOkunan(await oku(false));
  });
  // What was not touched here follows what another phone has changed.
  useOneGelince(async () => {
    // Until a first reply has brought a member there is nothing to refresh, and loading is left to
    // `yukle`.
    if (!cevap?.okur) return;
    const okunan = await oku(true);
    // A quiet read that brings no member is dropped, so a failed refresh leaves the open form in
    // place.
    if (!emptyObject(okunan.cevap.okur)) setOkunan(okunan);
  });
  // Runs again when a visitor becomes a member, so signing in loads the page.
  useEffect(() => {
    if (!ziyaretciMi) void yukle();
  }, [ziyaretciMi, yukle]);

  if (ziyaretciMi) return <MesajYazGirisYap />;
  if (!cevap) return <Yukleniyor className="pv-25" />;
  const { okur } = cevap;
  // Without a member, a reply with `hata` offers a retry, and one without it is shown as not
  // found.
  if (!okur || emptyObject(okur)) {
    return cevap.hata ? <MesajYaz butonOnPress={() => void yukle()} /> : <Hata404 />;
  }
  return (
    <CrossContentBase>
      <ProfilDuzenleResim okur={okur} />
      <BaslikV2>{bilgiler}</BaslikV2>
      <ProfilDuzenleBilgiler okur={okur} soruldu={soruldu} />
      <BaslikV2>{ayarlar.gizlilikAyarlari}</BaslikV2>
      <UyeAyarlar noKapsayici url="gizlilikAyarlariProfil" apiKey="gizlilik" />
    </CrossContentBase>
  );
}

/** Where members change how others see them. */
export function ProfilDuzenle() {
  const { profilDuzenle } = useCeviri('okurlar');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={profilDuzenle} />
      <Icerik />
    </Kap>
  );
}
