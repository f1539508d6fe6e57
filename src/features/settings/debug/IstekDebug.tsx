/*
 * A form for sending a request to a typed or ready-made address in a chosen mode, with the results
 * listed below it. The address and mode live here, while useIstekDebug sends the request and keeps
 * the records. Clearing the list leaves the form as it was.
 */
import { useState } from 'react';
import { apiBetaUrl } from '../../../base/config/adresler';
import { ayarlar } from '../../../base/config/ayarlar';
import { Input } from '../../../forms/Input';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import { Buton } from '../../../ui/button/Buton';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { Yazi } from '../../../ui/Yazi';
import { type IstekTuru, istekTurleri, useIstekDebug } from './useIstekDebug';

/**
 * The first entry also fills the address field when the page opens.
 */
const hazirAdresler = [
  ayarlar.cevrimiciUrl,
  ayarlar.siteUrl,
  `${apiBetaUrl}/v2/uyeler/hesap/uye-bilgileri`,
];

/** Tries requests from the phone. */
export function IstekDebug() {
  // Shared by the text field and the select, so choosing a ready-made address overwrites what was
  // typed.
  const [url, setUrl] = useState(hazirAdresler[0] ?? '');
  // The select hands back plain text; the cast in its handler holds because its choices are copied
  // from istekTurleri.
  const [turu, setTuru] = useState<IstekTuru>('fetch');
  // mesgul only shows a notice. The call button stays usable, so several requests may overlap.
  const { sonuclar, mesgul, cagir, temizle } = useIstekDebug();
  return (
    <Kap className="p-4 gap-3">
      <Kap className="border border-cizgi rounded-3 p-4 gap-3">
        <Input baslik="URL" autoCapitalize="none" value={url} onChangeText={setUrl} />
        <InputSelectV2
          baslik="Hazır adresler"
          values={hazirAdresler}
          value={url}
          onChangeText={setUrl}
        />
        <InputSelectV2
          baslik="Mod"
          values={[...istekTurleri]}
          value={turu}
          onChangeText={(secilen) => setTuru(secilen as IstekTuru)}
        />
        <Buton onPress={() => void cagir(url, turu)}>Çağır</Buton>
        {mesgul && <Yazi silik>Çalışan bir istek var</Yazi>}
      </Kap>
      <BaslikV2 isSmall sagDugmeBaslik="Temizle" sagDugmeOnPress={temizle}>
        Sonuçlar
      </BaslikV2>
      {!sonuclar.length && <Yazi silik>İstelk Yok</Yazi>}
      {sonuclar.map(({ id, kayit }) => (
        <JsonView key={id} json={kayit} />
      ))}
    </Kap>
  );
}
