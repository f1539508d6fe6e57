/*
 * Turns the state of the picture request into one of four views: loading, error, waiting or the
 * finished picture. `useYillikFoto` asks once on mounting, and the waiting view then keeps asking
 * quietly until the state changes. Beta builds and members with `anaYetki` also get a button for a
 * panel that can force a view or ask for another member's picture.
 */
import { useState } from 'react';
import { useIstekPost } from '../../../api/useIstekPost';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Sayi } from '../../../records/degerler';
import type { Konu } from '../../../records/konu';
import { useUyeAnaYetki, useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { IkonMtKod } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { EkranGoruntusuTekli } from '../EkranGoruntusuTekli';
import { useYillikFoto } from './useYillikFoto';
import { YillikFotoBekleme } from './YillikFotoBekleme';
import { type FotoEkrani, YillikFotoDebugPanel } from './YillikFotoDebugPanel';
import { YillikFotoIcerik } from './YillikFotoIcerik';
import { YillikFotoMesaji } from './YillikFotoMesaji';

/** The picture that the service makes of the member's reading year. */
export function YillikFotoSayfa() {
  const { yillikFoto: m } = useCeviri('okumaHedefleri');
  const { sene = '' } = useGetParams<{ sene: string }>();
  // Undefined when the router cache holds nothing for this route; the link text to other readers
  // is then left out as well.
  const konu = useGetRouterCache<{ konu: Partial<Konu> }>('okuma-fotografi/[uyeId]/[sene]')?.konu;
  const uyeId = useUyeId();
  const anaYetki = useUyeAnaYetki();
  const istekPost = useIstekPost();
  const [debugUye, setDebugUye] = useState<{ id?: Sayi; adi?: string }>({});
  const [panelAcik, setPanelAcik] = useState(false);
  const [secilenEkran, setSecilenEkran] = useState<FotoEkrani>('otomatik');
  const { loading, error, fotoUrl, apiSonuc, iste, temizle } = useYillikFoto(debugUye.id);
  const debugMu = derlemeBilgileri.beta || anaYetki;

  // Skips the mount, where the hook already asks by itself. Asking here and not in `uyeDegisti`
  // lets `iste` run after the render that gave it the new id. When the member is dropped nothing
  // is sent at once; the waiting view asks 7 seconds later.
  useEffectOnlyUpdate(() => {
    if (debugUye.id) void iste();
  }, [debugUye.id]);
  const uyeDegisti = useNonReactiveCallback((id?: Sayi, adi?: string) => {
    setDebugUye({ id, adi });
    // Without this the former member's picture would stay up until the new reply.
    temizle();
  });
  const sifirla = useNonReactiveCallback(async () => {
    // With no member chosen, the reset applies to the user's own id.
    const sifirlanan = debugUye.id || uyeId;
    if (!sifirlanan) return;
    await istekPost('v2/yillik-okuma-fotosu/sifirla', { uyeId: sifirlanan });
    // Must come before `iste`: clearing raises the request counter, so in the opposite order the
    // reply to the new request would be dropped.
    temizle();
    void iste();
  });

  // The order sets the rank: loading hides an earlier error or picture, and an error hides a
  // picture. With none of the three, the picture is still being made and the result is "bekleme".
  const asilEkran: FotoEkrani =
    (loading && 'yukleniyor') || (error && 'hata') || (fotoUrl ? 'basarili' : 'bekleme');
  // A forced view is really mounted, so forcing "bekleme" also starts its timer and sends
  // requests. Forcing "basarili" without a picture falls back to the default cover.
  const ekran = secilenEkran === 'otomatik' ? asilEkran : secilenEkran;
  return (
    <Kap className="flex-1">
      <EkranGoruntusuTekli
        paylasimKonu={konu}
        konuBaglantisiMetni={konu && m.digerOkurlariGor}
        isResimHazirDegil={!fotoUrl}
        aciklama={fotoUrl && m.yapayZekaUyari}
        ustButonlar={
          debugMu
            ? [
                {
                  Ikon: IkonMtKod,
                  ikonFontSize: 22,
                  onPress: () => setPanelAcik(!panelAcik),
                  accessTitle: 'Debug',
                },
              ]
            : undefined
        }
      >
        {ekran === 'yukleniyor' && <Yukleniyor sade beyaz size="large" />}
        {ekran === 'hata' && (
          <YillikFotoMesaji baslik={m.hataBaslik} aciklama={m.hataAciklama}>
            <Buton variant="mavi" size="normal" onPress={() => void iste()}>
              {m.hataTekrarDene}
            </Buton>
          </YillikFotoMesaji>
        )}
        {ekran === 'bekleme' && <YillikFotoBekleme onYenile={() => void iste(true)} />}
        {ekran === 'basarili' && (
          <YillikFotoIcerik fotoUrl={fotoUrl ?? varsayilanResimler.kapak} sene={sene} />
        )}
      </EkranGoruntusuTekli>
      {debugMu && panelAcik && (
        <YillikFotoDebugPanel
          apiSonuc={apiSonuc}
          debugUyeId={debugUye.id}
          debugUyeAdi={debugUye.adi}
          secilenEkran={secilenEkran}
          onUyeDegisti={uyeDegisti}
          onEkranDegisti={setSecilenEkran}
          onYenile={() => void iste()}
          onSifirla={sifirla}
        />
      )}
    </Kap>
  );
}
