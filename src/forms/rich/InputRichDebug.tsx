/*
 * Sends the markup to the service whenever it changes and shows what comes back. The parsed text
 * is drawn as a reader would see it, above the markup that went in and the text converted from it.
 * The waiting sign and the last good answer are kept as state here.
 */
import { useEffect, useState } from 'react';
import { useApiV2Post } from '../../api/useApiPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { MetinParse } from '../../records/metinParse';
import { Kap } from '../../ui/Kap';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { Metin } from '../../ui/text/Metin';
import { Yazi } from '../../ui/Yazi';
import { Input } from '../Input';
import { useTriger } from '../useTriger';

/**
 * Both parts are optional, so the state can begin as an empty object and the view can be drawn
 * before an answer.
 */
type Cevap = ApiCevabi & { metinFromHtml?: string; metinParsed?: MetinParse };

/** Turned on, beta builds show under each rich text what the service makes of it. */
export const inputRichDebug: boolean = false;

export function InputRichDebug({ html }: { html: string }) {
  const apiPost = useApiV2Post();
  const [baslat] = useTriger();
  const [bekleniyor, setBekleniyor] = useState(false);
  const [sonuc, setSonuc] = useState<Cevap>({});
  // Reads `html` from the component instead of taking it as an argument, which is why the effect
  // has to list `html` to run again for a new text.
  const sor = useNonReactiveCallback(async () => {
    setBekleniyor(true);
    const cevap = await apiPost<Cevap>({
      url: 'diger/metinHtmlDebug',
      data: { metin_html: html },
      noMesaj: true,
    });
    // An answer with an error leaves the previous result on the screen.
    if (!cevap.hata) setSonuc(cevap);
    setBekleniyor(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each text is asked about once
  useEffect(() => baslat(sor), [baslat, sor, html]);
  return (
    <Kap className="border-2 border-gri p-2 gap-2">
      <Yazi fb fontSize={12}>
        debug
      </Yazi>
      {bekleniyor && <Yukleniyor sade />}
      <Yazi>Metin Parsed:</Yazi>
      <Kap className="border border-gri p-2">
        <Metin parse={sonuc.metinParsed} />
      </Kap>
      <Input baslik="Metin_HTML" cokluSatir value={html} />
      <Input baslik="Metin Converted" cokluSatir value={sonuc.metinFromHtml} />
    </Kap>
  );
}
