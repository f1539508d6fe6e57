/*
 * Turns a search item into the row that suits its kind. `AramaSatiri` looks the kind up in
 * `govdeler` and hands the record and the translated texts to the function found there. Books,
 * authors, readers, topics and stories get row components of their own, while the simpler kinds
 * fill an `IcerikListLight` directly. The record arrives loosely typed and is cast at the lookup,
 * so the rows treat its fields as possibly absent.
 */
import type { ReactNode } from 'react';
import { kadiYazisi } from '../../base/kadiYazisi';
import { nu } from '../../base/nu';
import { sayisi } from '../../base/sayisi';
import { useCeviri } from '../../lang/useCeviri';
import { useKonuBilgi } from '../../lists/useKonuBilgi';
import { HikayeResim } from '../../media/HikayeResim';
import { KonuResim } from '../../media/KonuResim';
import type { Hikaye } from '../../records/hikaye';
import type { Kitap } from '../../records/kitap';
import type { Konu } from '../../records/konu';
import type { Okur } from '../../records/okur';
import type { Yazar } from '../../records/yazar';
import {
  IkonMtAraDolu,
  IkonMtGrupEkleBos,
  IkonMtHaritaBos,
  IkonTurlerBos,
  IkonV3CevirmenBos,
} from '../../ui/icon/ikonlar';
import { OkurOnayIkons } from '../../ui/icon/OkurOnayIkons';
import { Kap } from '../../ui/Kap';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { Yazi } from '../../ui/Yazi';
import type { AramaIcerigi, AramaItem } from './AramaItem';
import { IcerikListLight, icerilListLightResimGen, KucukEtiket } from './IcerikListLight';

/**
 * `Partial`, since a search may deliver a record with few of its fields; the rows below must cope
 * with the gaps.
 */
type Oge<T> = { item: Partial<T> };

/**
 * The id decides whether there is a book to draw: a record without one, such as the empty object
 * that stands in for a missing `icerik`, gives no row content.
 */
export const KitapListLight = ({ item }: Oge<Kitap & { yazarAdi?: string }>) =>
  item.id ? (
    <IcerikListLight resim={item.resim} turu="kitaplar" baslik={item.adi} bilgi={item.yazarAdi} />
  ) : null;

export function YazarListLight({ item }: Oge<Yazar>) {
  // Must stay above the early return: React needs the same hooks in the same order on every
  // render, also when the id is missing.
  const { Yazar } = useCeviri('ortak');
  if (!item.id) return null;
  // The line under the name shows the author's genres, or the plain word for an author when that
  // text is empty or absent.
  return (
    <IcerikListLight
      resim={item.resim}
      turu="yazarlar"
      baslik={item.adi}
      bilgi={item.turlerAdi || Yazar}
    />
  );
}

/**
 * Built by hand instead of with `IcerikListLight`, because the approval icons have to sit beside
 * the name on the same line. The name may shrink, so a long one is cut short before it pushes the
 * icons out.
 */
export const OkurListLight = ({ item }: Oge<Okur>) =>
  item.id ? (
    <Kap className="flex-1 flex-row items-center gap-3">
      <OkurResmi r={item.resim} w={icerilListLightResimGen} alt={item.adi} />
      <Kap className="flex-1">
        <Kap className="flex-row items-center">
          <Yazi fm tekSatir className="shrink-1">
            {item.adi}
          </Yazi>
          <OkurOnayIkons okur={item} />
        </Kap>
        <Yazi tekSatir silik fontSize={13}>
          {kadiYazisi(item.kadi)}
        </Yazi>
      </Kap>
    </Kap>
  ) : null;

export function KonuItemLight({ konu }: { konu: Partial<Konu> }) {
  const { konuEtiketi } = useCeviri('konular');
  // The second line is worked out by a hook, which is why this has to be a component and not a
  // plain function in the table.
  const bilgi = useKonuBilgi(konu);
  return (
    <Kap className="flex-1 flex-row items-center gap-3">
      <KonuResim konu={konu} width={icerilListLightResimGen} />
      <Kap className="flex-1">
        <Yazi fm tekSatir>
          {konu.adi}
        </Yazi>
        <Yazi tekSatir silik fontSize={13}>
          {bilgi}
        </Yazi>
        <KucukEtiket>{konuEtiketi}</KucukEtiket>
      </Kap>
    </Kap>
  );
}

export function HikayeItemLight({ item }: { item: Partial<Hikaye> }) {
  const { hikayeItemLight } = useCeviri('bolumler');
  const { numberToWords, okunma } = useCeviri('ortak');
  // Put together here so that the second line can join it to the number of chapters with a dot
  // between them.
  const okunmaYazisi = `${numberToWords(nu(item.sayiOkunma))} ${okunma}`;
  return (
    <Kap className="flex-1 flex-row items-center gap-3">
      <HikayeResim item={item} width={icerilListLightResimGen} />
      <Kap className="flex-1">
        <Yazi fm tekSatir>
          {item.baslik}
        </Yazi>
        <Yazi tekSatir silik fontSize={13}>
          {`${sayisi(item.sayiBolum)} ${hikayeItemLight.bolum} · ${okunmaYazisi}`}
        </Yazi>
        <KucukEtiket>{hikayeItemLight.hikayeEtiketi}</KucukEtiket>
      </Kap>
    </Kap>
  );
}

/**
 * Derived from the hook's own result, so a row that asks for a text missing from `aramaIcerik`
 * fails to compile.
 */
type Ceviri = ReturnType<typeof useCeviri<'ortak'>>['aramaIcerik'];

/**
 * Keyed by the `turu` of an item. A new kind needs an entry here to be seen, and one in
 * `useAramaItemOnPress` if a press should open something.
 */
const govdeler: Record<string, (icerik: AramaIcerigi, metinler: Ceviri) => ReactNode> = {
  kitap: (kitap) => <KitapListLight item={kitap as Partial<Kitap>} />,
  yazar: (yazar) => <YazarListLight item={yazar as Partial<Yazar>} />,
  okur: (okur) => <OkurListLight item={okur as Partial<Okur>} />,
  konu: (konu) => <KonuItemLight konu={konu as Partial<Konu>} />,
  hikaye: (hikaye) => <HikayeItemLight item={hikaye as Partial<Hikaye>} />,
  etiket: ({ adi }) => <IcerikListLight Ikon={IkonMtAraDolu} baslik={adi} />,
  // An earlier query keeps its text in `baslik`, whereas a tag, just above, keeps it in `adi`;
  // both look the same on screen.
  arama: ({ baslik }) => <IcerikListLight Ikon={IkonMtAraDolu} baslik={baslik} />,
  tur: ({ adi }, { kitapTuru }) => (
    <IcerikListLight Ikon={IkonTurlerBos} baslik={adi} label={kitapTuru} />
  ),
  // The second line joins the code and the word for the kind: a `kod` of 'tr' gives 'tr · '
  // followed by the translated word for a language.
  dil: ({ baslik, kod }, { dil }) => (
    <IcerikListLight Ikon={IkonV3CevirmenBos} baslik={baslik} bilgi={`${kod} · ${dil}`} />
  ),
  ulke: ({ baslik, kod }, { ulke }) => (
    <IcerikListLight Ikon={IkonMtHaritaBos} baslik={baslik} bilgi={`${kod} · ${ulke}`} />
  ),
  // Not a record but an action offered among the results, so the record is ignored and the title
  // comes from the translations.
  yeniGrup: (_, { yeniGrup }) => <IcerikListLight Ikon={IkonMtGrupEkleBos} baslik={yeniGrup} />,
};

/** A search result, drawn by its kind. */
export function AramaSatiri({ item }: { item: AramaItem }) {
  const { aramaIcerik } = useCeviri('ortak');
  const turu = item.turu ?? '';
  // `hasOwn` keeps a kind such as 'constructor' from matching what every object inherits. An
  // unknown or absent kind draws nothing, and a null record becomes an empty object so that the
  // functions can destructure it.
  return Object.hasOwn(govdeler, turu) ? govdeler[turu]?.(item.icerik ?? {}, aramaIcerik) : null;
}
