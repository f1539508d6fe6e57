/*
 * Shows one story to its writer, with its counts, buttons and chapters. useHikayem starts from the
 * record that the link handed over, if there is one, and loads a full one as soon as the page
 * opens. Changes made in the buttons or in the chapter list come back through tazele, which loads
 * again quietly. A record meant for readers is shown only in part until the full one arrives. The
 * page closes itself when the story's id is published as deleted.
 */
import { useEffect, useRef, useState } from 'react';
import { arayaGirenler } from '../../../api/arayaGirenler';
import { useApiV2Get } from '../../../api/useApiGet';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useLinkHikaye } from '../../../links/useLinkHikaye';
import { HikayeResim } from '../../../media/HikayeResim';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { HikayemItem } from '../../../records/hikaye';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';
import { HikayeItemRed } from '../cards/HikayeItemRed';
import { BenimHikayemLabel } from './BenimHikayemLabel';
import { BenimHikayemSayilar } from './BenimHikayemSayilar';
import { BenimHikayemStats } from './BenimHikayemStats';
import { HikayemBolumlerDuzenleIcerik } from './HikayemBolumlerDuzenleIcerik';
import { HikayemButon } from './HikayemButon';
import { SonGuncelleme } from './SonGuncelleme';
import { useHikayeSiliniyor } from './useHikayeSiliniyor';

/**
 * Names both the handed-over record and the route parameters, and must equal the key of this page
 * in ekranlar.ts.
 */
const SAYFA = 'hikayelerim/[id]';

/** The newest record of the story: handed over by the link, loaded, or changed elsewhere. */
function useHikayem(id?: Sayi) {
  const devredilen = useGetRouterCache<{ item: HikayemItem }>(SAYFA);
  // Begins with the handed-over record, so the page has something to show before the first answer.
  // Without one, item is empty and the page shows its loading state.
  const [item, setItem] = useGuncelKayit('benimHikayem', devredilen?.item);
  const apiGet = useApiV2Get();
  const degisimYayinla = useSetDataDegisim();
  // A ref beside the loading state, because it changes at once. Two calls before the next render
  // would both still see the old loading value, while the second one here finds mesgul set and
  // stops.
  const mesgul = useRef(false);
  // True from the first render if there is an id, since the effect below loads right after it.
  // Starting with false would show the failure message for a moment.
  const [loading, setLoading] = useState(!!id);
  // Does nothing without an id or while a load is running. sessiz turns off both the message and
  // the login popup: tazele passes true, while the first load and the member's own reload pass
  // false. If the answer brings no itemim, the record on screen stays as it was.
  const cek = useNonReactiveCallback(async (sessiz: boolean) => {
    if (!id || mesgul.current) return;
    mesgul.current = true;
    setLoading(true);
    // Has to be called before the request goes out. The function that it returns is run over the
    // answer before anything is read from it.
    const guncelle = arayaGirenler();
    const cevap = await apiGet<ApiCevabi & { itemim?: HikayemItem | null }>({
      url: 'hikayeler/benimItem',
      data: { id },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    const { itemim } = guncelle(cevap);
    mesgul.current = false;
    if (itemim) {
      setItem(itemim);
      // Setting the item updates this page; publishing it passes the same record on to whatever
      // listens for 'benimHikayem'.
      degisimYayinla('benimHikayem', itemim);
    }
    setLoading(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another story is loaded anew
  useEffect(() => void cek(false), [cek, id]);
  /** `tazele`: the member has not asked. */
  return { item, loading, yukle: () => void cek(false), tazele: () => void cek(true) };
}

/** The story's own page hands over what readers see of it, which tells nothing of drafts. */
const okurKaydiMi = (item: object) => 'duzenleYetki' in item && !('sayiToplamBolum' in item);

/** The page where a member manages a story. */
export function HikayemProfil() {
  const { id } = useGetParamsV2<{ id: Sayi }>(SAYFA);
  const { item, loading, yukle, tazele } = useHikayem(id);
  const { hikayem, onizleme } = useCeviri('bolumler').hikayelerimSayfa;
  const linkHikaye = useLinkHikaye();
  // Dims the chapter list and keeps it from taking presses while the story is being deleted.
  const siliniyor = useHikayeSiliniyor(id);
  // Called when a value published under 'benimHikayem' equals the id of this page, as after a
  // delete in HikayemMenu. Both sides are converted with metni first, because the id from the
  // route and the published one may differ in type.
  const bitir = useEkraniBitir();
  useGetDataDegisimler(([turu, silinen]) => {
    if (turu === 'benimHikayem' && id && metni(silinen) === metni(id)) bitir();
  });

  // Without a record there is nothing to lay out, so the whole page is either the loading view or
  // a message that loads again when pressed. Once a record is there, a reload leaves it on screen.
  if (!item?.id) {
    return (
      <Kap className="flex-1 bg-ana">
        {loading ? (
          <>
            <UstMenu baslik={hikayem} />
            <SayfaYukleniyor />
          </>
        ) : (
          <SayfaMesaj menuBaslik={hikayem} mesajOnPress={yukle} />
        )}
      </Kap>
    );
  }
  // The test asks whether the keys exist, not what they hold. A record with duzenleYetki and no
  // sayiToplamBolum is the readers' one; with sayiToplamBolum 0 it is complete, as the key is
  // present.
  const eksikMi = okurKaydiMi(item);
  // For a readers' record the status label, the buttons and the chapters are left out, since they
  // would be drawn from fields that it lacks: a story with chapters would be offered a first one.
  // In their place stands a spinner, or a message with a button to load again if the load has
  // ended without a full record. The chapter list asks for a quiet reload only when its callback
  // comes without a new record.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={hikayem}
        sagButon={
          <Buton variant="cizgi" className="mr-4" onPress={linkHikaye({ item })}>
            {onizleme}
          </Buton>
        }
      />
      <Scroll className="flex-1" contentClassName="pb-20" nativeOnYenile={yukle}>
        <Kap className="flex-row gap-4 p-4">
          <HikayeResim item={item} width={80} />
          <Kap className="flex-1 gap-2">
            <Yazi fb fontSize={18}>
              {item.baslik}
            </Yazi>
            <HikayeItemRed item={item} />
            {!eksikMi && <BenimHikayemLabel item={item} />}
            <BenimHikayemSayilar item={item} />
            <SonGuncelleme tarihSaat={item.tarihsaat_d} />
          </Kap>
        </Kap>
        <Kap className="w-full bg-button-selected items-center p-4 gap-4">
          <BenimHikayemStats item={item} />
          {!eksikMi && <HikayemButon item={item} gosterilenYer="hikayemProfil" yenile={tazele} />}
        </Kap>
        {!eksikMi && (
          <Kap className={`w-full ${siliniyor ? 'pointer-events-none opacity-50' : ''}`}>
            <HikayemBolumlerDuzenleIcerik
              item={item}
              onHikayeDegisti={(yeni) => !yeni && tazele()}
            />
          </Kap>
        )}
        {eksikMi &&
          (loading ? <Yukleniyor className="pv-10" /> : <MesajYaz butonOnPress={yukle} />)}
      </Scroll>
    </Kap>
  );
}
