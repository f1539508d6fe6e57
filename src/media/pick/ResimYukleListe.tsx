/*
 * Wraps its children in a button that offers camera or gallery and hands the choice to
 * useResimYukle. The table name decides which permission is asked for; if that check reports a
 * problem, a press shows its alert instead of the menu. All props not used for the look travel on
 * to the upload hook.
 */
import type { ReactNode } from 'react';
import { type IslemAdi, useIslemIzni } from '../../api/useIslemIzni';
import { useCeviri } from '../../lang/useCeviri';
import { Dugme } from '../../ui/Dugme';
import { IkonKamera, IkonKitaplik } from '../../ui/icon/ikonlar';
import { AcilirMenuListe } from '../../ui/sheet/AcilirMenuListe';
import { type ResimTablosu, type ResimYukleSecenekleri, useResimYukle } from './useResimYukle';

/**
 * Typed as a full Record, so a table added to ResimTablosu fails to compile until it gets its
 * permission here.
 */
const islemler: Record<ResimTablosu, IslemAdi> = {
  gonderiler: 'iletiResimEkleme',
  kitaplar: 'icerikResimYukleme',
  yazarlar: 'icerikResimYukleme',
  konular: 'icerikResimYukleme',
  hikayeler: 'icerikResimYukleme',
  uyeler: 'profilResmiYukleme',
  mesajlar: 'mesajResmiGonderme',
};

type Props<E> = ResimYukleSecenekleri<E> & {
  children: ReactNode;
  baslik?: string;
  /** For a trigger without a text. */
  accessTitle?: string;
  className?: string;
  /** The labels of the two choices, where the usual ones don't fit. */
  nativeBaslikKamera?: string;
  baslikGaleri?: string;
};

/** Makes anything a button that asks where a picture should come from, if the member may add one. */
export function ResimYukleListe<E = unknown>({
  children,
  baslik,
  accessTitle,
  className = '',
  nativeBaslikKamera,
  baslikGaleri,
  ...secenekler
}: Props<E>) {
  // Both are only read here and stay in secenekler, so useResimYukle gets them too.
  const { tablo, disabled } = secenekler;
  const ceviri = useCeviri('ortak');
  const { kamera, galeri } = useResimYukle(secenekler);
  // A name outside the table gives undefined, and hasOwn keeps inherited names such as toString
  // from passing as entries.
  const islem = Object.hasOwn(islemler, tablo) ? islemler[tablo as ResimTablosu] : undefined;
  const izin = useIslemIzni({ islem, isOnMountKontrol: true });

  // The children are drawn the same, but box-only keeps touches from reaching them, so a press
  // can't go round the alert.
  if (izin.isSorun) {
    return (
      <Dugme
        className={`pointer-events-box-only ${className}`}
        accessTitle={accessTitle}
        onPress={izin.setAlertModal}
      >
        {children}
      </Dugme>
    );
  }
  return (
    <AcilirMenuListe
      className={disabled ? `${className} opacity-50` : className}
      baslik={baslik || undefined}
      accessTitle={accessTitle}
      liste={[
        {
          title: nativeBaslikKamera || ceviri.nativeBaslikKamera,
          IkonR: IkonKamera,
          onPress: kamera,
          disabled,
        },
        {
          title: baslikGaleri || ceviri.baslikGaleri,
          IkonR: IkonKitaplik,
          onPress: galeri,
          disabled,
        },
      ]}
    >
      {children}
    </AcilirMenuListe>
  );
}
/**
 * A second name for the same component; callers of either get one behaviour.
 */
export { ResimYukleListe as ResimYukleListe_Eski };
