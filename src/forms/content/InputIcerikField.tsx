/*
 * Keeps a list of chosen records in state, shows each as a chip that is removed when pressed, and
 * adds what the search modal hands back. The owner's `secili` or `value` fills that list at the
 * start and replaces it when a new set of ids comes down. A change of the ids runs the other way,
 * through an effect, to `onChangeText`. Both directions compare the joined id text and not the
 * arrays, so an owner may build a new array in each drawing.
 */
import { useEffect, useState } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import type { Sayi } from '../../records/degerler';
import { Dugme } from '../../ui/Dugme';
import { IkonMtCarpi, IkonMtEkle } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { YazarResmi } from '../../ui/picture/YazarResmi';
import { Yazi } from '../../ui/Yazi';
import type { AramaIcerigi } from '../search/AramaItem';
import { HizliAramaModal } from '../search/HizliAramaModal';
import type { AramaEkParams } from '../search/useApiArama';
import { cozumleSeciliOlanlar } from './cozumleSeciliOlanlar';

/**
 * `okurlar` and `uyeler` share one search kind. The keys also type `turu`, so a new kind of field
 * needs its line here.
 */
const aramaTurleri = {
  diller: 'dil',
  kitapTurleri: 'tur',
  kitaplar: 'kitap',
  konular: 'konu',
  okurlar: 'okur',
  ulkeler: 'ulke',
  uyeler: 'okur',
  yazarlar: 'yazar',
} as const;

export type IcerikTuru = keyof typeof aramaTurleri;

export type InputIcerikFieldProps = {
  turu?: IcerikTuru;
  /** The records chosen at the start. Others take the place of what is chosen here. */
  secili?: AramaIcerigi[] | null;
  /** An id to start from when no record is known. */
  value?: Sayi | null;
  /** Hears the chosen ids, joined by ",", and their records. */
  onChangeText?: (idler: string, secililer: AramaIcerigi[]) => void;
  limit?: number | string;
  /** What a picked record must pass to be added. */
  secimKontrolu?: (icerik: AramaIcerigi) => unknown;
  /** More fields for the search. */
  aramaEkParams?: AramaEkParams;
  placeholder?: string;
  modalBaslik?: string;
  butonYazi?: string;
  disabled?: boolean;
};

/**
 * A filled `secili` wins over `value`. An id alone becomes a record titled by it, so 5 shows as
 * "ID: 5"; null, 0 or an empty text give no chip.
 */
function ilkSecililer(secili?: AramaIcerigi[] | null, value?: Sayi | null): AramaIcerigi[] {
  if (Array.isArray(secili) && !emptyArray(secili)) return secili;
  return value ? [{ id: value, baslik: `ID: ${value}` }] : [];
}

/**
 * Object keys drop duplicates and put whole-number ids in rising order: 12 and then '3' give
 * "3,12". Two lists of the same such ids thus give the same text, whatever the order of picking.
 */
const idYazisi = (secililer: AramaIcerigi[]) =>
  Object.keys(cozumleSeciliOlanlar(secililer).idler).join(',');

const kutu = 'flex-row items-center gap-2 min-h-8 rounded-2 border border-cizgi ph-2';

/** What is chosen, as chips, and the button that finds more. */
export function InputIcerikField({
  turu,
  secili,
  value,
  onChangeText,
  limit,
  secimKontrolu,
  aramaEkParams,
  placeholder,
  modalBaslik,
  butonYazi,
  disabled = false,
}: InputIcerikFieldProps) {
  const { inputIcerikField, sec, ekle } = useCeviri('ortak');
  const { kaldir } = useCeviri('icerikler');
  const gelenler = ilkSecililer(secili, value);
  const gelenYazi = idYazisi(gelenler);
  const [sonGelen, setSonGelen] = useState(gelenYazi);
  const [secililer, setSecililer] = useState(gelenler);
  const { idler, sayi } = cozumleSeciliOlanlar(secililer);
  const yazi = idYazisi(secililer);
  // State is set during the drawing, so React draws again at once, before the old chips reach the
  // screen. `sonGelen` has to move along, or this condition would stay true and the drawing would
  // never settle.
  if (gelenYazi !== sonGelen) {
    setSonGelen(gelenYazi);
    // An owner that keeps what it hears only repeats it.
    if (gelenYazi !== yazi) setSecililer(gelenler);
  }
  const yer = placeholder ?? (turu && inputIcerikField.placeholder[turu]);
  // With a limit of 2, two chips that carry an id hide the add button; 0 means no limit.
  const dolduMu = typeof limit === 'number' && limit !== 0 && sayi >= limit;

  const bildir = useNonReactiveCallback((yeni: string) => onChangeText?.(yeni, secililer));
  // Runs after the first drawing too, so the owner hears the starting ids before anything is
  // touched.
  useEffect(() => bildir(yazi), [bildir, yazi]);

  const secildi = (icerik: AramaIcerigi) => {
    // Ids turn into text as object keys, so a picked '12' is refused while 12 is chosen.
    if (disabled || !icerik.id || Object.hasOwn(idler, icerik.id)) return;
    if (secimKontrolu && !secimKontrolu(icerik)) return;
    setSecililer((oncekiler) => [...oncekiler, icerik]);
  };
  return (
    <Kap className="flex-row flex-wrap gap-2">
      {secililer.map((icerik) => (
        <Dugme
          key={icerik.id}
          className={`${kutu} bg-gri max-w-yuzde-90`}
          disabled={disabled}
          accessTitleAciklama={kaldir}
          onPress={() => setSecililer((hepsi) => hepsi.filter(({ id }) => id !== icerik.id))}
        >
          {!!icerik.resim && <YazarResmi r={icerik.resim} w={20} alt={icerik.adi} />}
          <Yazi tekSatir fontSize={14} className="shrink-1">
            {icerik.adi || icerik.baslik}
          </Yazi>
          <IkonMtCarpi fontSize={14} silik={disabled} />
        </Dugme>
      ))}
      {!dolduMu && (
        <HizliAramaModal
          className={`${kutu} hover:bg-button-hover active:bg-button-selected`}
          sadece={turu && aramaTurleri[turu]}
          ekParams={aramaEkParams}
          placeholder={yer}
          ustMenuBaslik={modalBaslik || yer}
          disabled={disabled}
          onSecildi={secildi}
        >
          <IkonMtEkle fontSize={20} silik={disabled} />
          <Yazi fontSize={14} silik={disabled}>
            {butonYazi || (limit === 1 ? sec : ekle)}
          </Yazi>
        </HizliAramaModal>
      )}
    </Kap>
  );
}
