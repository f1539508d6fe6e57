/*
 * Decides what the composing page shows: an error, a waiting screen or the form. The id from the
 * address tells editing from writing anew, and a post handed over through the router cache can
 * start a quote. Both go to useIletiBaslangici, and the form appears once that returns a
 * baslangic.
 */
import { useState } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useLinkOkurluk } from '../../../links/useLinkOkurluk';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { IletiForm } from './IletiForm';
import { type DevredilenIleti, useIletiBaslangici } from './useIletiBaslangici';

/** Where a member writes a post, or changes one. */
export function IletiPaylasPage() {
  const m = useCeviri('iletiler');
  const { dahaFazlaBilgi } = useCeviri('ortak');
  const param = useGetNavParam()('id');
  // Fixed at the first render, so a later change of the parameter cannot turn a half-written post
  // into another one. A missing or zero id gives '', which means a new post.
  const [id] = useState(nu(param) ? String(param) : '');
  const devredilen = useGetRouterCache<DevredilenIleti>('ileti-paylas');
  const izin = useIslemIzni({ islem: 'iletiPaylasma', isOnMountKontrol: true });
  const okurluk = useLinkOkurluk(undefined);
  const { baslangic, hata, yenidenDene } = useIletiBaslangici(id, devredilen);

  // Until baslangic is there, the handed-over post decides the title. Afterwards its gonderiId
  // does, even when that is '' or 0, because ?? passes on only null and undefined.
  const alintiMi = !!(baslangic?.gonderiId ?? nu(devredilen?.gonderi?.id));
  const yeniBaslik = alintiMi ? m.sayfa_baslik_gonderi_alintila : m.sayfa_baslik_yeni;
  const sayfaBasligi = id ? m.sayfa_baslik_duzenle : yeniBaslik;
  // An error goes before the waiting screen, or a failed load without baslangic would wait
  // forever. With engelMi the button leads to more information; otherwise it tries again.
  if (hata) {
    return (
      <Kap className="flex-1 bg-ana">
        <SayfaMesaj
          menuBaslik={sayfaBasligi}
          mesajBilgi={hata.metin}
          {...(hata.engelMi
            ? {
                mesajBaslik: m.hata_gonderi_alintilayamazsiniz,
                mesajButonBaslik: dahaFazlaBilgi,
                mesajOnPress: okurluk,
              }
            : { mesajOnPress: yenidenDene })}
        />
      </Kap>
    );
  }
  if (!baslangic) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={sayfaBasligi} />
        <UyeBekleniyor />
      </Kap>
    );
  }
  // A refused permission is passed on only for a new post; editing goes on without it.
  return (
    <IletiForm
      id={id}
      sayfaBasligi={sayfaBasligi}
      baslangic={baslangic}
      engel={izin.isSorun && !id ? izin : undefined}
    />
  );
}
