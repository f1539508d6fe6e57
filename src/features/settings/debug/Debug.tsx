/*
 * Gathers the app's inner state on one page: member data, device tokens, window size, platform
 * details and build checks, next to switches and buttons that act on them. Shared values come from
 * hooks and are changed through their setters, so the page keeps no copies of its own. Tokens pass
 * through jetonMaskele before they are drawn. The advertisement buttons and the sample request are
 * small components of their own, which keeps their state changes out of the large page.
 */
import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { cerezSil } from '../../../base/cerez';
import { config } from '../../../base/config/config';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { Input } from '../../../forms/Input';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import {
  useDebugReklamKapat,
  useDebugReklamSabitKapat,
  useSetDebugReklamKapat,
  useSetDebugReklamSabitKapat,
} from '../../../state/useDebugReklam';
import { useProdDebug, useSetProdDebug } from '../../../state/useProdDebug';
import { useUyeBilgileri, useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { getWindowSize } from '../../../style/getWindowSize';
import { Buton } from '../../../ui/button/Buton';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { WidgetKapanir } from '../../../ui/page/WidgetKapanir';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { CrashDebug } from './CrashDebug';
import { jetonMaskele } from './jetonMaskele';
import { ozellikSdkKontrolu } from './ozellikSdkKontrolu';
import { useCihazJetonlari } from './useCihazJetonlari';

/**
 * Thrown inside a press handler, where React error boundaries don't catch it, so the page stays
 * drawn.
 */
const hataFirlat = () => {
  throw new Error('test hata');
};

/**
 * Each label names what a press will do, not the present state: when kapali is true the button
 * offers to open.
 */
function ReklamButonlari() {
  const kapali = useDebugReklamKapat();
  const kapat = useSetDebugReklamKapat();
  const sabitKapali = useDebugReklamSabitKapat();
  const sabitKapat = useSetDebugReklamSabitKapat();
  return (
    <>
      <Buton onPress={kapat}>{`Debug Reklamları ${kapali ? 'Aç' : 'Kapat'}`}</Buton>
      <Buton onPress={sabitKapat}>{`Debug Reklamları Sabit ${sabitKapali ? 'Aç' : 'Kapat'}`}</Buton>
    </>
  );
}

function ApiDebug() {
  const apiGet = useApiGet();
  // Undefined until the first answer, and replaced by each later one. Held here so that an answer
  // redraws this part alone.
  const [cevap, setCevap] = useState<object>();
  return (
    <>
      <BaslikV2>Api Debug</BaslikV2>
      <Buton
        className="self-start ml-4"
        onPress={() => void apiGet('sayilariYenile').then(setCevap)}
      >
        Api Get Çağır
      </Buton>
      <JsonView json={cevap} />
    </>
  );
}

/** Looks into the running app. */
export function Debug() {
  const uyeBilgileri = useUyeBilgileri();
  const uyeYenile = useUyeBilgileriYenile();
  // The switch below is controlled: it draws this value and hands changes to setProdDebug.
  const prodDebug = useProdDebug();
  const setProdDebug = useSetProdDebug();
  const kopyala = useYaziKopyala();
  // All three begin as empty text and fill in as their reads end, so the page is drawn before they
  // are known.
  const { push, giris, cihazKodu } = useCihazJetonlari();
  // push is either a token or an object with the reason there is none, and typeof tells them
  // apart.
  const pushHatasi = typeof push === 'object' ? push.hata : undefined;
  // Empty both while the token is awaited and when there was an error, so the masking below gets
  // text in either case.
  const pushJetonu = typeof push === 'string' ? push : '';
  // An error is shown in full, a token masked: "abcdef" is drawn as "**cdef". The copy button
  // takes the unmasked value instead, so keep the two apart when changing either.
  const gorunenPush = pushHatasi ?? jetonMaskele(pushJetonu);
  return (
    <Kap className="pv-4">
      <Kap className="ph-4 gap-2 items-start">
        <ReklamButonlari />
      </Kap>
      <WidgetKapanir baslik="uyeBilgiler2i">
        <JsonView json={{ uyeBilgileri }} />
      </WidgetKapanir>
      <WidgetKapanir baslik="cihazKod2u">
        <JsonView json={{ cihazKodu }} />
      </WidgetKapanir>
      <Buton className="mh-4" onPress={() => kopyala(pushHatasi ?? pushJetonu, 'Kopyalandı.')}>
        {`bildirimTokenKpyala: ${gorunenPush}`}
      </Buton>
      <WidgetKapanir baslik="bildirimToken">
        <JsonView json={{ bildirimToken: pushHatasi ? push : gorunenPush }} />
      </WidgetKapanir>
      <Kap className="ph-4 gap-3 items-start">
        <Buton onPress={() => {}}>TEST HATA GONDER</Buton>
        <Buton onPress={hataFirlat}>TEST HATA GONDER L</Buton>
        <InputSwitchV2
          className="w-full"
          baslik="Prod Debug"
          value={prodDebug}
          onValueChange={setProdDebug}
        />
        <Input disabled baslik="Giriş Token [çerez]" value={jetonMaskele(giris)} />
        <Buton onPress={() => void cerezSil(config.cerezHesapJetonKey).catch(() => {})}>
          Giriş Token Sil
        </Buton>
        <Buton onPress={() => void uyeYenile('debu')}>Üye bilgileri sıfırla</Buton>
        <Buton onPress={() => void uyeYenile('deb1')}>Üye bilgileri sadece adi ile değiştir</Buton>
      </Kap>
      <ApiDebug />
      <CrashDebug />
      <JsonView json={getWindowSize('Debug')} />
      <JsonView json={{ ...ozellikSdkKontrolu, ...platformBilgileri.sistem }} />
    </Kap>
  );
}
