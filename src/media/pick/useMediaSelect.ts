/*
 * Holds the photos and videos a reader picks and applies the rules on length, duplicates and
 * number. Camera and gallery both go through ac, which asks for permission, opens the picker and
 * passes the files to sonuclandi. That is where a pick is checked, stored and reported to
 * onSelectedChange.
 */
import { useMemo, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { medyaSecici } from '../../device/picture/medyaSecici';
import type { MedyaTuru, SecilenDosya } from '../../device/picture/medyaSeciciTuru';
import { useCeviri } from '../../lang/useCeviri';
import { useMesajHata } from '../../state/message/useMesaj';
import { useKamera } from './useKamera';

export type SecilenMedya = SecilenDosya & {
  /** Seconds, with up to three decimals. */
  durationSn?: number;
};

type Secenekler = {
  allowsMultipleSelection?: boolean;
  mediaTypes?: MedyaTuru[];
  base64?: boolean;
  /** The longest video taken, in seconds. */
  maxSaniye?: number;
  limit?: number;
  nativeAllowEditing?: boolean;
  /** Names what the photos are for. */
  kameraYeri?: string;
  onSelectedChange?: (liste: SecilenMedya[]) => void;
};

/** The phone trims a video to this at most, in seconds. */
const DUZENLEME_SINIRI = 600;
/**
 * Kept outside the hook so that the default is the same array on each render.
 */
const RESIMLER: MedyaTuru[] = ['images'];

/**
 * Turns milliseconds into seconds, cutting off below a millisecond: 12345.6 becomes 12.345. An
 * unknown duration stays unset.
 */
const saniyeli = (dosya: SecilenDosya): SecilenMedya =>
  dosya.duration === undefined
    ? dosya
    : { ...dosya, durationSn: Math.floor(dosya.duration) / 1000 };

/** Photos and videos that the reader picks, kept until the screen sends them. */
export function useMediaSelect({
  allowsMultipleSelection = false,
  mediaTypes = RESIMLER,
  base64 = false,
  maxSaniye,
  limit = 10,
  nativeAllowEditing = false,
  kameraYeri,
  onSelectedChange,
}: Secenekler = {}) {
  const [selectedMedia, setSelectedMedia] = useState<SecilenMedya[]>([]);
  const { izinHatsi, izinHatasi2, maxSaniyeUyarisi, limitUyari } = useCeviri('ortak').medya;
  const mesajHata = useMesajHata();

  // An empty list means a cancelled pick, and the selection stays as it was.
  const sonuclandi = useNonReactiveCallback((secilenler: SecilenDosya[], ekleMi: boolean) => {
    if (!secilenler.length) return;
    // An unknown length counts as 0 and so passes; a video of exactly maxSaniye passes too.
    const yeniler = secilenler.map(saniyeli).filter(({ durationSn = 0 }) => {
      const uzunMu = maxSaniye !== undefined && durationSn > maxSaniye;
      if (uzunMu) mesajHata(maxSaniyeUyarisi(maxSaniye));
      return !uzunMu;
    });
    // A plain pick replaces the selection, while adding puts new files behind the old ones and
    // skips a uri already there.
    const eskiler = ekleMi ? selectedMedia : [];
    const liste = [
      ...eskiler,
      ...yeniler.filter(({ uri }) => !eskiler.some((eski) => eski.uri === uri)),
    ].slice(0, allowsMultipleSelection ? undefined : 1);
    // Compared before the cut, since afterwards the list could no longer show that files were
    // dropped.
    if (liste.length > limit) mesajHata(limitUyari(limit));
    const secim = liste.slice(0, limit);
    setSelectedMedia(secim);
    onSelectedChange?.(secim);
  });

  // Photos left from an ended run are added, not put in place of the selection, and meet the same
  // checks.
  const kamera = useKamera(kameraYeri, (gelenler) => sonuclandi(gelenler, true));
  const ac = useNonReactiveCallback(async (yer: 'kamera' | 'kutuphane', ekleMi: boolean) => {
    const kameraMi = yer === 'kamera';
    const izin = await (kameraMi ? medyaSecici.kameraIzniAl() : medyaSecici.kutuphaneIzniAl());
    // A refusal ends here with a message, before any picker opens.
    if (!izin) return mesajHata(kameraMi ? izinHatsi : izinHatasi2);
    const secilenler = await (kameraMi ? kamera : medyaSecici.kutuphane)({
      mediaTypes,
      allowsMultipleSelection,
      allowsEditing: nativeAllowEditing,
      videoMaxDuration: nativeAllowEditing ? Math.min(DUZENLEME_SINIRI, maxSaniye ?? 0) : maxSaniye,
      base64,
    });
    sonuclandi(secilenler, ekleMi);
  });

  return useMemo(
    () => ({
      selectedMedia,
      selectFromCamera: () => ac('kamera', false),
      selectFromGallery: () => ac('kutuphane', false),
      addMedia: () => ac('kutuphane', true),
      // Works on the position in the list as it is when the update runs, so two removals in a row
      // each see the result of the one before.
      removeMedia: (sira: number) =>
        setSelectedMedia((liste) => liste.filter((_, buSira) => buSira !== sira)),
      reset: () => setSelectedMedia([]),
    }),
    [selectedMedia, ac],
  );
}
