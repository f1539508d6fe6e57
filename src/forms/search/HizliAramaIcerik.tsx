/*
 * Joins the search box, the live results and the recent searches into one view, used both inside a
 * menu and as a screen. The typed text lives here; `useApiArama` follows it, and `useSonAramalar`
 * supplies the rows while the box is empty and no single kind is asked for. A press either opens
 * the result or, when `onSecildi` is given, hands it to the caller, and both ways record it as a
 * recent search. The box and the list are built once as `ust` and `liste`, then placed in one of
 * two layouts.
 */
import { useEffect, useRef, useState } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { getStateRef } from '../../base/getStateRef';
import { focusHooksInput, focusHooksInputInMenu } from '../../base/odak';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { KlavyeScroll } from '../../device/input/klavye';
import { useCeviri } from '../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../links/page/AcilirMenuIcContext';
import { useLinkAramaSonuclari } from '../../links/useLinkAramaSonuclari';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { YaziYukleniyor } from '../../ui/page/YaziYukleniyor';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';
import { AramaCubugu } from './AramaCubugu';
import type { AramaIcerigi, AramaItem } from './AramaItem';
import { HizliAramaSatiri } from './HizliAramaSatiri';
import { SonAramalarBaslik } from './SonAramalarBaslik';
import { type AramaEkParams, useApiArama } from './useApiArama';
import { useAramaItemOnPress } from './useAramaItemOnPress';
import { useSonAramalar } from './useSonAramalar';

export type HizliAramaIcerikProps = {
  /** The one kind that is searched. */
  sadece?: string;
  /**
   * Wins over the text chosen by `sadece`; an empty string counts as not given.
   */
  placeholder?: string;
  defaultQ?: string;
  /**
   * Sent along with each request and made part of the cache key, so other values lead to another
   * search.
   */
  ekParams?: AramaEkParams;
  /**
   * Asks for the focus on opening; a given `sadece` does so by itself.
   */
  focusInput?: boolean;
  /** Makes it a picker: a press hands over the result instead of opening its page. */
  onSecildi?: (icerik: AramaIcerigi, turu: string) => void;
};

/**
 * From a kind to the name of its text in the translations. A kind that is not listed, such as
 * 'etiket', falls back to the general text.
 */
const placeholderlar = {
  hikaye: 'hikayelerdeAra',
  dil: 'dillerdeAra',
  kitap: 'kitaplardeAra',
  konu: 'konulardeAra',
  okur: 'okurlardeAra',
  tur: 'kitapTurlerideAra',
  ulke: 'ulkelerdeAra',
  yazar: 'yazarlardeAra',
} as const;

/**
 * The position is part of the key because the same record may occur twice. The third row, a book
 * with id 12, gives `i-2-kitap-12`; without an id the position is used again: `i-2-kitap-2`.
 */
const anahtar = ({ turu, icerik }: AramaItem, sira: number) =>
  `i-${sira}-${turu}-${icerik?.id ?? sira}`;

const BosSatirlar = () =>
  Array.from({ length: 9 }, (_, sira) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Kap key={sira} className="flex-row items-center gap-3 ph-4 pv-2">
      <Kap className="wh-10 rounded-2 bg-gri" />
      <Kap className="flex-1">
        <YaziYukleniyor className="w-25" />
        <YaziYukleniyor fontSize={13} className="w-60 max-w-yuzde-75" />
      </Kap>
    </Kap>
  ));

/** A search box with results that follow the typing, and the recent searches while it is empty. */
export function HizliAramaIcerik({
  sadece,
  placeholder,
  defaultQ = '',
  ekParams,
  focusInput,
  onSecildi,
}: HizliAramaIcerikProps) {
  const ceviri = useCeviri('ortak');
  const { isMenuIci } = useAcilirMenuIsIc();
  const inputRef = useRef<unknown>(null);
  const [q, setQ] = useState(defaultQ);
  const odakIstenir = !!sadece || !!focusInput;
  // Turns true on the first focus and stays so. Until then the recent searches are not fetched,
  // which spares a request on screens where the box is merely present.
  const [aktif, setAktif] = useState(odakIstenir);
  const { loading, dataRef2, dataDegisim, yenidenDene } = useApiArama({
    query: q,
    sadece,
    ekParams,
  });
  const sonAramalar = useSonAramalar();
  const { cek, ekle, sil, temizle } = sonAramalar;
  // Records the item by itself through `ekle`, so `basildi` must not do it a second time on this
  // path.
  const ac = useAramaItemOnPress({ onPressEk: ekle });
  const aramaLinki = useLinkAramaSonuclari();

  const odakla = useNonReactiveCallback(() =>
    isMenuIci ? focusHooksInputInMenu(inputRef) : focusHooksInput(inputRef),
  );
  useEffect(() => {
    if (odakIstenir) odakla();
  }, [odakIstenir, odakla]);
  useEffect(() => {
    // May run again without harm: `cek` returns at once when the list is loaded or on its way.
    if (aktif && !sadece) cek();
  }, [aktif, sadece, cek]);

  // For text that comes from a row instead of the keyboard: the press may have taken the focus
  // from the field, so it is given back.
  const yaz = (yeni: string) => {
    setQ(yeni);
    odakla();
  };
  const basildi = (item: AramaItem) => {
    if (!onSecildi) return ac(item);
    // A picker has nothing to hand over without a record, so such a press is neither recorded nor
    // passed on.
    if (!item.icerik) return;
    ekle(item);
    onSecildi(item.icerik, item.turu ?? '');
  };

  // With `sadece` set, an empty box still runs a search of that kind, so recent searches have no
  // place there.
  const sonMu = !q && !sadece;
  const bulunanlar = getStateRef(dataRef2, dataDegisim) ?? [];
  // For an empty box without `sadece` the search hook settles on an empty list, and that is when
  // the recent searches step in.
  const satirlar = sonMu && emptyArray(bulunanlar) ? sonAramalar.sonuclar : bulunanlar;
  // Recent searches that are already in the store stay visible during a fetch; the grey rows
  // appear for them only when there is nothing to show.
  const yukleniyor = loading || (sonMu && sonAramalar.loading && emptyArray(satirlar));
  const varsayilan =
    sadece && Object.hasOwn(placeholderlar, sadece)
      ? ceviri[placeholderlar[sadece as keyof typeof placeholderlar]]
      : ceviri.nerevotaAra;

  const ust = (
    <Kap className="bg-ana">
      <AramaCubugu
        q={q}
        setQ={setQ}
        placeholder={placeholder || varsayilan}
        inputRef={inputRef}
        barkodVarMi={!sadece || sadece === 'kitap'}
        onKitap={onSecildi}
        onFocus={() => setAktif(true)}
        onSubmit={() => {
          // A picker stays where it is on submit. Elsewhere a text of spaces does nothing, and any
          // other text is passed on as typed, not trimmed.
          if (!onSecildi && q.trim()) aramaLinki({ q }).onPress();
        }}
      />
      {sonMu && (
        <SonAramalarBaslik
          onTemizle={emptyArray(satirlar) ? undefined : () => temizle(() => yaz(''))}
        />
      )}
    </Kap>
  );
  // The order matters: a failed search also has an empty list, so the retry button has to be
  // tested before emptiness. A search that found nothing leaves the area blank, as the message is
  // meant for recent searches.
  const liste = yukleniyor ? (
    <BosSatirlar />
  ) : yenidenDene ? (
    <Buton variant="text" className="self-center mt-8 mb-8" onPress={yenidenDene}>
      {ceviri.yenidenDene}
    </Buton>
  ) : emptyArray(satirlar) ? (
    sonMu && (
      <Yazi silik textCenter className="pv-10 ph-4">
        {ceviri.sonAramaYok}
      </Yazi>
    )
  ) : (
    satirlar.map((item, sira) => (
      <HizliAramaSatiri
        key={anahtar(item, sira)}
        item={item}
        onPress={basildi}
        setQ={yaz}
        onSil={
          sonMu
            ? (silinen) => {
                // The box is empty already whenever this handler exists, so the call serves to
                // bring the focus back after the press.
                yaz('');
                sil(silinen);
              }
            : undefined
        }
      />
    ))
  );
  if (isMenuIci) {
    return (
      <AcilirMenuScroll nativeFirstSticky>
        {ust}
        {liste}
      </AcilirMenuScroll>
    );
  }
  // Here the box stands outside the scrolling part and so stays in view. Taps are let through
  // while the keyboard is open, so that the first one reaches a row instead of just closing the
  // keyboard.
  return (
    <Kap className="flex-1 bg-ana pt-safe">
      {ust}
      <KlavyeScroll keyboardShouldPersistTaps="always">
        {liste}
        <Kap className="pb-safe" />
      </KlavyeScroll>
    </Kap>
  );
}
