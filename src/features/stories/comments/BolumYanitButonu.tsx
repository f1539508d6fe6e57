/*
 * Shows a button that fetches the replies before or after a known one, and renders them in its own
 * place once they arrive. The answer can also carry counts of further replies on either side, for
 * which the component renders itself again, so a thread unfolds as nested buttons that each hold
 * their own page in state. After a failed request the button stays and can be pressed again.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { sayisi } from '../../../base/sayisi';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { HikayeBolumYorum, YanitSayisi } from '../../../records/hikayeBolumYorum';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';

export type YanitCiz = (yanit: HikayeBolumYorum, isCizgi: boolean) => ReactNode;

type Props = {
  /** How many replies lie there, and next to which. */
  item: YanitSayisi;
  turu: 'onceki' | 'sonraki';
  /** The first reply written on this screen, which the service must not send again. */
  maxId: Sayi;
  yanitCiz: YanitCiz;
  setYorumYazIsOpen: (acik: boolean) => void;
};
type Sonuc = {
  yanitlar?: HikayeBolumYorum[];
  oncekiSayisi?: YanitSayisi | null;
  sonrakiSayisi?: YanitSayisi | null;
};

/** Loads more replies, and gives its place to them. */
export function BolumYanitButonu({ item, turu, ...p }: Props) {
  const m = useCeviri('bolumler').bolumYanitButonu;
  const istekGet = useIstekGet();
  const [loading, setLoading] = useState(false);
  const [gelen, setGelen] = useState<Sonuc>();
  // A ref changes at once, while `loading` does so only with the next render. Two presses within
  // one render would otherwise send two requests.
  const gidiyorMu = useRef(false);

  const yukle = async () => {
    if (gidiyorMu.current) return;
    gidiyorMu.current = true;
    setLoading(true);
    const { hata, bilgi, _sonuc } = await istekGet<Sonuc>('v2/hikayeler/yorumlar/yanitCek', {
      yanitId: item.yanitId,
      maxId: p.maxId,
      isSonraki: Number(turu === 'sonraki'),
    });
    gidiyorMu.current = false;
    setLoading(false);
    if (hata || !bilgi) return;
    // An answer without `_sonuc` still counts as loaded: the button gives way, and nothing takes
    // its place.
    setGelen(_sonuc ?? {});
    // The thread around this button shows its reply field from now on.
    p.setYorumYazIsOpen(true);
  };

  if (gelen) {
    // Of three replies the first two get the connecting line, and the third only if
    // `sonrakiSayisi` says that more can follow.
    const yanitlar = doluOgeler(gelen.yanitlar);
    const { oncekiSayisi, sonrakiSayisi } = gelen;
    return (
      <>
        {!!sayisi(oncekiSayisi?.sayi) && (
          <BolumYanitButonu {...p} item={oncekiSayisi ?? {}} turu="onceki" />
        )}
        {yanitlar.map((yanit, sira) =>
          p.yanitCiz(yanit, sira < yanitlar.length - 1 || !!sonrakiSayisi),
        )}
        {!!sayisi(sonrakiSayisi?.sayi) && (
          <BolumYanitButonu {...p} item={sonrakiSayisi ?? {}} turu="sonraki" />
        )}
      </>
    );
  }
  const yazi = turu === 'onceki' ? m.oncekiYorum : m.sonrakiYorum;
  return (
    <Dugme
      className="flex-row items-center gap-3 h-10 active:opacity-50"
      onPress={() => void yukle()}
    >
      <Kap className="w-10 h-full items-center">
        <Kap className="w-px flex-1 bg-cizgi" />
      </Kap>
      <Yazi active fm fontSize={13}>
        {yazi(sayisi(item.sayi))}
      </Yazi>
      {loading && <Yukleniyor sade size="small" />}
    </Dugme>
  );
}
