/*
 * Loads one post by the `islemid` of the route and draws it tall or square inside the capture
 * screen. The chosen shape is stored and read back on mounting, independently of the request.
 * Switching it takes the post away briefly and mounts it again, without another load.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { cerezCek, cerezKaydet } from '../../../base/cerez';
import { useIlkEffect } from '../../../base/etkiler';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetParams } from '../../../links/page/useGetParams';
import type { Gonderi } from '../../../records/gonderi';
import { IkonDikdortgen, IkonMtBosKutu } from '../../../ui/icon/ikonlar';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { EkranGoruntusuTekli } from '../EkranGoruntusuTekli';
import { GonderiEkranGoruntusu } from './GonderiEkranGoruntusu';

const CEREZ = 'gonderiEkran';

/** A post as a picture, to be saved and shared. */
export function GonderiEkranAl() {
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const { islemid } = useGetParams<{ islemid: string }>();
  const [dikey, setDikey] = useState(true);
  const [yenidenCiz, setYenidenCiz] = useState(false);
  const [gonderi, setGonderi] = useState<Gonderi>();
  // Without an id `yukle` returns early and would never end a spinner, so none is started.
  const [loading, setLoading] = useState(!!islemid);

  const yukle = async () => {
    if (!islemid) return;
    setLoading(true);
    const cevap = await apiGet(`gonderi?islemid=${encodeURIComponent(islemid)}`, { islemid });
    // A reply without a post leaves the current one; if there is none, the message with its retry
    // button appears.
    if (cevap.gonderi) setGonderi(cevap.gonderi as Gonderi);
    setLoading(false);
  };
  useIlkEffect(() => {
    void cerezCek(CEREZ).then((bicim) => {
      // Any other stored value, or none, keeps the tall default.
      if (bicim === 'kare') setDikey(false);
    });
    void yukle();
  });

  // In its new shape the post is laid out afresh.
  useEffect(() => {
    if (!yenidenCiz) return;
    // The content is absent for at least one render, which unmounts the post; the timer then lets
    // it mount afresh.
    const saat = setTimeout(() => setYenidenCiz(false), 1);
    return () => clearTimeout(saat);
  }, [yenidenCiz]);

  const bicimDegistir = () => {
    setDikey(!dikey);
    setYenidenCiz(true);
    // `dikey` still holds the old shape here, so true means that the new one is "kare". A failed
    // write is ignored, and the switch still holds on this screen.
    cerezKaydet(CEREZ, dikey ? 'kare' : 'dikey').catch(() => {});
  };
  const bekleyen = loading ? <Yukleniyor beyaz /> : <MesajYaz siyah butonOnPress={yukle} />;
  const icerik = gonderi ? <GonderiEkranGoruntusu dikey={dikey} gonderi={gonderi} /> : bekleyen;
  return (
    <EkranGoruntusuTekli
      isResimHazirDegil={!gonderi}
      ustButonlar={[
        {
          Ikon: dikey ? IkonMtBosKutu : IkonDikdortgen,
          onPress: bicimDegistir,
          accessTitle: ek(dikey ? 'kareGoruntu' : 'dikeyGoruntu'),
        },
      ]}
    >
      {!yenidenCiz && icerik}
    </EkranGoruntusuTekli>
  );
}
