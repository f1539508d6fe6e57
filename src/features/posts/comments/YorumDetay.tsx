/*
 * Shows one comment, the list of its replies and a field for writing another. Responses of the
 * list reach cevapGeldi, which publishes the post and comment they carry and keeps them here for
 * the header and the field. A reply just written reaches yanitYazildi, which puts it after the
 * present rows, resets the list and leaves sonaGit in gelinceRef for the list to run after its
 * next load. The refs carry this traffic between the list, the field and this component without a
 * new render.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useSetGonderiDegisim, useSetGonderiYorumDegisim } from '../../../api/useSetGonderiDegisim';
import { nu } from '../../../base/nu';
import { sayisi } from '../../../base/sayisi';
import { KlavyeUstu } from '../../../device/input/klavye';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import type { ListeCevabi, ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useSatirGonderisi } from './useSatirGonderisi';
import { useYanitHitabi } from './useYanitHitabi';
import { YanitItem } from './YanitItem';
import { YorumDetayHeader } from './YorumDetayHeader';
import { YorumListesi } from './YorumListesi';
import { YorumYanitYaz } from './YorumYanitYaz';

/**
 * Both records may be missing: with ustYorumId alone the list can be requested, and its response
 * brings the post and the comment.
 */
type Props = {
  gonderi?: Gonderi;
  yorum?: Yorum;
  ustYorumId?: Sayi;
  yanitYazText?: string;
  yanitYazFocus?: boolean;
};

/** One comment with all its replies, and the field to answer in. */
export function YorumDetay(p: Props) {
  const { gonderi: ilkGonderi, yorum: ilkYorum } = p;
  const { yorumDetayGonderiBulunamadi, yorumDetayBaslik } = useCeviri('gonderiler');
  const { isMenuIci } = useAcilirMenuIsIc();
  // Settled at the first render, with ustYorumId going before the comment's own id. Later changes
  // of the props do not move the page to another comment.
  const [yorumId] = useState(p.ustYorumId || ilkYorum?.id || '');
  const [gonderi, setGonderi] = useGuncelKayit('gonderi', ilkGonderi);
  const [yorum, setYorum] = useGuncelKayit('gonderiYorum', ilkYorum);
  const satirGonderisi = useSatirGonderisi(gonderi);
  const gonderiYayinla = useSetGonderiDegisim();
  const yorumYayinla = useSetGonderiYorumDegisim();
  const genelRenderItem = useListeRenderItem();
  // YorumListesi reads its rows anew when this reference changes, so an object built on each
  // render would start the reading over and over. The memo ties it to yorumId.
  const apiPropsRef = useMemo(() => ({ current: { ustYorumId: yorumId } }), [yorumId]);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const gelinceRef = useRef<() => void>(null);
  // True until a response says otherwise, so sonaGit does not queue itself again before a page
  // count is known.
  const sonSayfaMi = useRef(true);
  const yorumYazRef = useRef<unknown>(null);
  const yorumYazIslemRef = useRef<Partial<InputIslemleri>>(null);
  const { anahtar, hitapEt } = useYanitHitabi(yorumId, yorumYazRef);

  const yanitSayisi = nu(yorum?.yorumSayisi);
  // One of the two flags on the comment is enough to switch off the buttons of its replies.
  const kapaliMi = !!nu(yorum?.buton?.begeniDisable) || !!nu(yorum?.buton?.yorumDisable);
  // Rows that are not replies go to the general renderer, except bosYorum, which draws nothing.
  // The last reply is known by its index: with 3 replies that is index 2, so a changed count has
  // to renew this callback.
  const renderItem = useCallback<ListeRenderItem>(
    (satir) => {
      if (satir.turu === 'bosYorum') return null;
      if (satir.turu !== 'gonderiYorum') return genelRenderItem(satir);
      return (
        <YanitItem
          yorum={satir.item as Yorum}
          forceDisable={kapaliMi}
          gonderi={satirGonderisi}
          gonderiUyeId={satirGonderisi?.uye?.id}
          onPressYanitla={hitapEt}
          isSon={satir.index === yanitSayisi - 1}
        />
      );
    },
    [genelRenderItem, kapaliMi, satirGonderisi, hitapEt, yanitSayisi],
  );

  // Takes the records in order and stops at the first that lacks an id, so a comment without its
  // post is not taken over. The page state is set before those returns and is therefore updated by
  // such responses too: page 2 of 3 gives false, page 3 of 3 gives true.
  const cevapGeldi = (cevap: ListeCevabi) => {
    const gelenGonderi = cevap.gonderi as Gonderi | undefined;
    const gelenYorum = cevap.yorum as Yorum | undefined;
    sonSayfaMi.current = sayisi(cevap.sayfa) >= sayisi(cevap.toplamSayfa);
    if (!gelenGonderi?.id) return;
    gonderiYayinla(gelenGonderi);
    setGonderi(gelenGonderi);
    if (!gelenYorum?.id) return;
    yorumYayinla(gelenYorum);
    setYorum(gelenYorum);
  };
  // The new reply stands last, and the end of a page brings the next one.
  const sonaGit = () => {
    // The list empties gelinceRef before it runs the function, so it must be put back for each
    // further page. The chain ends at the last page, or when the member scrolls by hand and the
    // list clears the ref.
    if (!sonSayfaMi.current) gelinceRef.current = sonaGit;
    listIslemRef.current?.asagiyaGit?.();
  };
  // Called without a reply, it resets the list with the rows it already has.
  const yanitYazildi = (yanit?: Yorum) => {
    const liste = listIslemRef.current;
    const satirlar = liste?.getData?.() ?? [];
    // Also in the place of a reading under way, which began before the reply was there. Should the new one fail, the
    // reply stands there all the same.
    liste?.listeSifirla?.(
      yanit ? [...satirlar, { renderTuru: 'gonderiYorum', ...yanit }] : satirlar,
    );
    // The scroll waits here until the list has loaded, since the end of the rows is not known
    // before they are drawn.
    gelinceRef.current = sonaGit;
  };

  const ust = !isMenuIci && <UstMenu baslik={yorumDetayBaslik} />;
  // A hidden post takes the list and the answer field away with it, leaving the message.
  if (gonderi?.gizleRender) {
    return (
      <Kap className="flex-1 bg-ana">
        {ust}
        <MesajYaz baslik={yorumDetayGonderiBulunamadi} />
      </Kap>
    );
  }
  // The header is false until the post has an id, and YorumListesi goes by that when it chooses
  // between an error row and an error that fills the page. The answer field needs the post and a
  // comment that is not hidden; until then the bottom padding stands in its place.
  return (
    <Kap className="flex-1 bg-ana">
      {ust}
      <Kap className="flex-1">
        <YorumListesi
          url="v2/gonderiler/yorumlar/yanitlar/butunListe"
          apiPropsRef={apiPropsRef}
          header={
            !!gonderi?.id && (
              <YorumDetayHeader gonderi={gonderi} yorum={yorum} onPressYanitla={hitapEt} />
            )
          }
          sayi={yanitSayisi}
          bekleyis={!gonderi && <SayfaYukleniyor />}
          renderItem={renderItem}
          listIslemRef={listIslemRef}
          onCevap={cevapGeldi}
          gelinceRef={gelinceRef}
        />
      </Kap>
      {gonderi && yorum?.id && !yorum.gizleRender ? (
        <KlavyeUstu enabled={!isMenuIci}>
          <YorumYanitYaz
            yorumItem={yorum}
            gonderi={gonderi}
            yorumYapDisable={yorum.buton?.yanitEngel}
            anahtar={anahtar}
            yorumYazRef={yorumYazRef}
            yorumYazIslemRef={yorumYazIslemRef}
            onYorumYazildi={yanitYazildi}
            ilkYazi={p.yanitYazText}
            odaklan={p.yanitYazFocus}
          />
        </KlavyeUstu>
      ) : (
        <Kap className="pb-safe" />
      )}
    </Kap>
  );
}
