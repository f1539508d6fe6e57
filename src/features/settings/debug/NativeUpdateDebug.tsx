/*
 * Shows which runtime the app was configured for and which one the native side reports, then the
 * details and flags of the running update. Buttons check for an update, load one, show raw data or
 * copy a text report. The fixed rows are worked out in guncellemeRaporu, which also builds the
 * copied text, so screen and report agree. What changes comes from useGuncellemeDebug, whose last
 * status and data are drawn at the bottom.
 */
import type { ReactNode } from 'react';
import { surumBilgileri } from '../../../base/config/surumBilgileri';
import { platform } from '../../../base/platform/platform';
import { platformAlert } from '../../../device/screen/platformAlert';
import { pano } from '../../../device/sharing/pano';
import { guncelleme } from '../../../device/system/guncelleme';
import { Buton } from '../../../ui/button/Buton';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { Yazi } from '../../../ui/Yazi';
import {
  bayrakSatirlari,
  guncellemeRaporu,
  guncellemeSatirlari,
  surumEslesiyor,
} from './guncellemeRaporu';
import { useGuncellemeDebug } from './useGuncellemeDebug';

/**
 * deger must already be text: missing values have been turned into the word null by the time they
 * get here.
 */
const DebugRow = ({ ad, deger }: { ad: string; deger: string }) => (
  <Kap className="flex-row justify-between gap-4">
    <Yazi silik>{ad}</Yazi>
    <Yazi className="shrink-1">{deger}</Yazi>
  </Kap>
);

const Blok = ({ baslik, children }: { baslik: string; children: ReactNode }) => (
  <Kap className="bg-gri rounded-3 p-4 gap-2">
    <Yazi fb>{baslik}</Yazi>
    {children}
  </Kap>
);

/**
 * Built once when the module loads, as these values are read from the running build. The labels
 * double as React keys and so must differ from each other.
 */
const surumler = [
  ['Config:', surumBilgileri.runtimeVersion],
  ['Native:', guncelleme.bilgi.runtimeVersion ?? 'null'],
  ['Eşleşme:', surumEslesiyor ? '✅' : '❌'],
] as const;

/** What the app runs on, and whether there is something newer. */
export function NativeUpdateDebug() {
  // An empty durum means nothing has been asked yet and hides the result block. A step that
  // changes durum alone leaves the earlier json under the new heading until goster replaces both.
  const { durum, json, sonKontrol, goster, kontrolEt, yukle } = useGuncellemeDebug();
  // The report takes the last check, not what is on the screen: showing the manifest changes durum
  // and json but leaves sonKontrol alone. The message appears only after the clipboard write
  // succeeds; a failed write is passed over in silence.
  const kopyala = () =>
    void pano.yaz(guncellemeRaporu(sonKontrol)).then(
      () => platformAlert('', 'Debug bilgileri kopyalandı!'),
      () => {},
    );
  // The top card is green when the two versions are equal and red otherwise, from the same flag as
  // the mark inside it.
  return (
    <Kap className="p-4 gap-3">
      <Kap className={`${surumEslesiyor ? 'bg-yesil' : 'bg-kirmizi'} rounded-3 p-4 gap-2`}>
        <Yazi fb color="beyaz-gunduz">
          Runtime Version
        </Yazi>
        <Kap className="flex-row justify-between">
          {surumler.map(([ad, deger]) => (
            <Kap key={ad} className="items-center">
              <Yazi color="beyaz-gunduz" fontSize={13}>
                {ad}
              </Yazi>
              <Yazi fb color="beyaz-gunduz">
                {deger}
              </Yazi>
            </Kap>
          ))}
        </Kap>
      </Kap>
      <Blok baslik="Update Bilgileri">
        <DebugRow ad="Platform" deger={platform.os} />
        <DebugRow ad="App Version" deger={surumBilgileri.appSurum} />
        {guncellemeSatirlari.map(([ad, deger]) => (
          <DebugRow key={ad} ad={ad} deger={deger} />
        ))}
      </Blok>
      <Blok baslik="Flags">
        {bayrakSatirlari.map(([ad, deger]) => (
          <DebugRow key={ad} ad={ad} deger={deger} />
        ))}
      </Blok>
      <Buton onPress={kopyala}>📋 Debug Bilgilerini Kopyala</Buton>
      <Buton onPress={() => void kontrolEt()}>🔍 Güncelleme Kontrol Et</Buton>
      <Buton onPress={() => void yukle()}>⬇️ Güncelleme İndir & Yükle</Buton>
      <Buton onPress={() => goster('Manifest', guncelleme.manifest())}>📄 Manifest Göster</Buton>
      <Buton onPress={() => goster('Updates Object', guncelleme.bilgi)}>
        📊 Tüm Updates Object
      </Buton>
      {!!durum && (
        <>
          <BaslikV2 isSmall>{durum}</BaslikV2>
          <JsonView json={json} />
        </>
      )}
    </Kap>
  );
}
