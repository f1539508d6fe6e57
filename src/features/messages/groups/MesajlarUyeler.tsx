/*
 * Lists the members of a group; whoever may add members also gets a menu on the other members'
 * rows and a search in the header for adding someone. The answer of the list brings the
 * conversation along, which decides on these rights and is handed on to other pages. Additions and
 * the changes from the row menu run under keys made of the same path and the conversation id, so
 * this page, when opened anew, can wait for those still running and then read the list again.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { gidenIslem, gidenlerBitince } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Sayi } from '../../../records/degerler';
import type { Konusma } from '../../../records/konusma';
import type { Okur } from '../../../records/okur';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonMtKisiEkleBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { UstMenu } from '../../../ui/page/UstMenu';
import { OkurList } from '../../readers/OkurList';
import { OkurTakipButon } from '../../readers/OkurTakipButon';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';
import { MesajlarUyelerSecenekler, uyeIslemleri } from './MesajlarUyelerSecenekler';

/**
 * Kept outside the component, so the search gets the same object at each drawing.
 */
const karsilikli = { sadeceKarsilikliTakiplestiklerim: '1' };

/** The members of a group. */
export function MesajlarUyeler() {
  const { uyeler, mesajlarUyeler, ekle } = useCeviri('ortak');
  const { id } = useGetParams<{ id: Sayi }>();
  const verilen = useGetRouterCache<{ konusma: Konusma }>('mesajlar/[id]/uyeler')?.konusma;
  // May be undefined when nothing was cached. The tools for administrators then stay hidden until
  // the list's first answer brings the conversation.
  const [konusma, setKonusma] = useState(verilen);
  const uyeId = useUyeId();
  const istekGet = useIstekGet();
  const konusmaDegisti = useSetKonusmaDegisim();
  const listeRef = useRef<Partial<ListeIslemleri>>(null);
  // Shaped like a ref, but made anew with another `id`, so a request can't go out with the id of
  // the group before.
  const apiPropsRef = useMemo(() => ({ current: { id } }), [id]);
  const ortakRenderItem = useListeRenderItem();
  const yetkiliMi = !!nu(konusma?.grup?.yetkiUyeEkle);

  // The function changes with the rights and the conversation, so that rows already drawn are
  // drawn again with or without their menu.
  const renderItem = useMemo<ListeRenderItem>(
    () => (bilgi) => {
      // Rows that are not readers are left to the renderer that lists share.
      if (bilgi.turu !== 'okur') return ortakRenderItem(bilgi);
      const okur = bilgi.item as unknown as Okur & { isYonetici?: unknown };
      const isYonetici = !!nu(okur.isYonetici);
      // Strict equality would hold '12' and 12 for different, hence `nu` on both sides. The
      // member's own row gets an empty box in place of menu and follow button, so nobody removes
      // themselves from here.
      const benMiyim = nu(okur.id) === nu(uyeId);
      return (
        <OkurList
          veri={okur}
          label={isYonetici ? { children: mesajlarUyeler.yonetici } : undefined}
          butonRender={
            benMiyim ? (
              <Kap />
            ) : (
              <Kap className="flex-row items-center gap-1">
                {yetkiliMi && konusma && (
                  <MesajlarUyelerSecenekler
                    konusma={konusma}
                    okur={okur}
                    isYonetici={isYonetici}
                    onChange={() => listeRef.current?.yerindeYenile?.()}
                  />
                )}
                {okur.takipButon && <OkurTakipButon okur={okur} size="small" />}
              </Kap>
            )
          }
        />
      );
    },
    [ortakRenderItem, uyeId, yetkiliMi, konusma, mesajlarUyeler],
  );
  // The key ends with the conversation id, while the row menu adds the reader's id to its own.
  // Both must keep this beginning, or the effect below would no longer wait for them.
  const uyeEkle = async (eklenen?: Sayi) => {
    const veri = { grupId: konusma?.grup?.id, islem: 'ekle', uyeId: eklenen };
    await gidenIslem(`${uyeIslemleri} ${id}`, true, async () => {
      const { _sonuc } = await istekGet(uyeIslemleri, veri, { abortOnceki: false });
      // The list is read again just when the answer holds a conversation, which is taken as the
      // sign that the member was added.
      if (_sonuc?.konusma) listeRef.current?.yenile?.();
    });
  };
  // The space at the end keeps ids apart. For conversation 7 the beginning looked for ends in `7
  // `: it fits a key ending in ` 7`, once its space is added, and one ending in ` 7 12`, but not
  // one ending in ` 70`.
  useEffect(() => {
    // Changed from this page before it was left: the list may not know of it yet.
    const buGrubunMu = (giden: string) => `${giden} `.startsWith(`${uyeIslemleri} ${id} `);
    // Without a promise there is nothing to wait for, and the ordinary first reading of the list
    // is enough.
    void gidenlerBitince(buGrubunMu)?.then(() => listeRef.current?.yenile?.());
  }, [id]);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={uyeler}
        sagButon={
          yetkiliMi && (
            <HizliAramaModal
              sadece="okur"
              accessTitle={ekle}
              ekParams={karsilikli}
              onSecildi={(icerik) => void uyeEkle(icerik.id)}
            >
              <HeaderButon IkonComponent={IkonMtKisiEkleBos} ikonFontSize={24} />
            </HizliAramaModal>
          )
        }
      />
      <Liste
        url="v2/mesajlar/gruplar/uyeler"
        apiPropsRef={apiPropsRef}
        listIslemRef={listeRef}
        renderItem={renderItem}
        onApiBasarili={({ sonuclar }) => {
          const yeni = sonuclar.konusma as Konusma | undefined;
          if (!yeni) return;
          // Rights may have changed since the page was opened: this sets `yetkiliMi` anew, and
          // with it the button in the header and the menus in the rows.
          setKonusma(yeni);
          // Other pages name the members.
          konusmaDegisti(yeni);
        }}
      />
    </Kap>
  );
}
