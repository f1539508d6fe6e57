/*
 * Runs the page on which a reader fills in a request and sends it. `IstekGonder` gathers the ids
 * from props and params, hands them to `useIstekGonder` and shows one of four views: the sent
 * notice, an error with a retry, the form or a loading sign. `Form` holds no text itself: inputs
 * write to the draft and are drawn from it. The kind, `turId`, decides the form's title and its
 * fields.
 */
import { useSyncExternalStore } from 'react';
import { nu } from '../../../base/nu';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { Input } from '../../../forms/Input';
import type { Taslak } from '../../../forms/taslak';
import { ulasmisOlabilir } from '../../../forms/ulasmisOlabilir';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { Sayi } from '../../../records/degerler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { DynamicModalScroll } from '../../../ui/sheet/DynamicModalScroll';
import { Yazi } from '../../../ui/Yazi';
import { IcerikBase } from '../IcerikBase';
import { useLinkIstekler } from '../useLinkIstekler';
import { IstekAciklamasi } from './IstekAciklamasi';
import { type IstekFormu, istekTuru } from './istekFormu';
import { useIstekGonder } from './useIstekGonder';

type FormProps = {
  turId: Sayi;
  taslak: Taslak<IstekFormu>;
  /**
   * False when the service has sent no text for this kind; the box above the fields is then left
   * out.
   */
  mesaj: string | false;
  gonder: () => Promise<void>;
};

function Form({ turId, taslak, mesaj, gonder }: FormProps) {
  // The draft is a store outside React: `dinle` subscribes and `oku` gives the snapshot, so each
  // `yaz` from an input draws the form again. React needs `oku` to return the same object as long
  // as nothing has changed.
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  // A truthy `giden` locks the inputs but not the button; a press in that state is left to
  // `gonder` to answer.
  const { degerler, giden } = durum;
  const { eksikKitapBildir, aciklama, gonderForm } = useCeviri('ortak');
  const { yayinevi } = useCeviri('kutuphanecilik');
  const ek = useEkMetin();
  // Kinds are compared strictly with numbers, so the param must pass through `nu`. Kind 1 asks for
  // title, author and explanation; 2 for publisher, page count, title and explanation; 4 for the
  // explanation alone.
  const { baskiMi, bilgiMi, alanlar } = istekTuru(nu(turId));
  const basliklar = {
    yayinevi,
    sayfa: ek('sayfaSayisi'),
    baslik: ek('kitabinBasligi'),
    yazar: ek('kitabinYazari'),
    aciklama,
  };
  return (
    <DynamicModalScroll className="flex-1" contentClassName="pb-20" nativeFirstSticky>
      <Kap className="bg-ana ph-4 pv-3">
        <Yazi fb fontSize={18}>
          {(baskiMi && ek('eksikBaskiBildir')) ||
            (bilgiMi ? ek('eksikBilgiBildir') : eksikKitapBildir)}
        </Yazi>
      </Kap>
      <IcerikBase>
        {!!mesaj && <IstekAciklamasi mesaj={mesaj} />}
        {alanlar.map((alan) => (
          <Input
            key={alan}
            baslik={basliklar[alan]}
            value={degerler[alan] ?? ''}
            onChangeText={(yazi) => taslak.yaz({ [alan]: yazi })}
            disabled={!!giden}
            cokluSatir={alan === 'aciklama'}
            className={alan === 'aciklama' ? 'min-h-25' : ''}
            baseClassName="mb-3"
          />
        ))}
        {ulasmisOlabilir(durum, degerler.aciklama ?? '') && <CevapsizNotu metin="istekCevapsiz" />}
      </IcerikBase>
      <IcerikBase row justifyContentEnd ustBosluk altBosluk>
        <Buton onPress={() => void gonder()}>{gonderForm}</Buton>
      </IcerikBase>
    </DynamicModalScroll>
  );
}

function Gonderildi() {
  const ek = useEkMetin();
  // `useUyeId` is a hook although it is called inside the JSX below, so that call must not become
  // conditional or move into a handler.
  const isteklerLinki = useLinkIstekler();
  return (
    <MesajYaz
      Ikon={IkonMtBegenDolu}
      baslik={ek('istekOlusturuldu')}
      bilgi={ek('istekOlusturulduBilgi')}
      butonBaslik={ek('isteklerimeGit')}
      butonOnPress={isteklerLinki({ okurId: useUyeId() })}
    />
  );
}

type Props = { turId?: Sayi; icerikId?: Sayi; tabloId?: Sayi };

/** A reader asks the librarians for a missing book or edition, or for better information. */
export function IstekGonder(props: Props) {
  const baslik = useEkMetin()('istekGonder');
  const param = useGetNavParamWithProps(props);
  // Without a kind in props or params the request is one for a missing book.
  const turId = param<Sayi>('turId', '1');
  // The empty texts are only starting values, which the draft's words cover when the form is sent.
  // What is left in `form`, `mesaj` and `gonder`, goes on to `Form`.
  const { taslak, hataliMi, gonderildiMi, yenidenDene, ...form } = useIstekGonder({
    turId,
    icerikId: param<Sayi>('icerikId', '0'),
    tabloId: param<Sayi>('tabloId', '0'),
    baslik: '',
    yazar: '',
    yayinevi: '',
    sayfa: '',
    aciklama: '',
  });
  // The order of the tests matters. A failed answer also sets `taslak`, so testing it before
  // `hataliMi` would show the form in place of the error, and the sent notice must win over the
  // form that is still there behind it.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={baslik} />
      {(gonderildiMi && <Gonderildi />) ||
        (hataliMi && <MesajYaz butonOnPress={yenidenDene} />) ||
        (taslak ? <Form {...form} turId={turId} taslak={taslak} /> : <Yukleniyor />)}
    </Kap>
  );
}
