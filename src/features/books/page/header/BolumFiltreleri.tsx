/*
 * Draws the filter bar of a content page's section: an optional choice of whose posts to show,
 * then a horizontal list of orders. Both write to the same s value through siraLinki, so picking
 * an order replaces the choice of whose posts, and the other way round. The lists of orders are
 * exported for the pages that use this bar.
 */
import { FiltreListe } from '../../../../forms/filter/FiltreListe';
import { FiltreListeYatay } from '../../../../forms/filter/FiltreListeYatay';
import { FiltrelerBase } from '../../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../../lang/useCeviri';
import type { LinkNesnesi } from '../../../../links/LinkNesnesi';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { IkonFiltre } from '../../../../ui/icon/ikonlar';

/**
 * These two values travel in s like an order does, but stand for whose posts are shown.
 */
const BENIM = 'benimkiler';
const TAKIP = 'sadece-takip-ettiklerim';

/**
 * Each entry is both the value put in s and the key of its label in the 'bolumler' texts, so a new
 * one needs a text as well.
 */
export const gonderiSiralari = [
  'en-yeniler',
  'one-cikanlar',
  'en-begenilenler',
  'en-eskiler',
] as const;
export const eserSiralari = [
  'alfabetik',
  'ilk-yayin',
  'yeni-cikanlar',
  'en-begenilenler',
  'en-cok-okunanlar',
  'en-iyiler',
] as const;

type Sira =
  | (typeof gonderiSiralari)[number]
  | (typeof eserSiralari)[number]
  | 'alintiSayfaSayisi'
  | 'incelemeYuksekPuan'
  | 'incelemeDusukPuan'
  | 'okuyanlar'
  | 'begenenler'
  | 'okuyacaklar'
  | 'su-anda-okuyanlar'
  | 'yarim-birakanlar';

type Props = {
  s?: string;
  /**
   * While a search text is present, no order is marked as active, even if s names one.
   */
  q?: string;
  siralar: readonly Sira[];
  /** Members can ask for their own posts. */
  kiminVarMi: boolean;
  /** Without an order: the section's own. */
  siraLinki: (s?: string) => LinkNesnesi;
};

/** Whose posts a section of a content page shows, and in what order. */
export function BolumFiltreleri({ s, q, siralar, kiminVarMi, siraLinki }: Props) {
  const m = useCeviri('bolumler');
  const uyeDurum = useUyeDurum();
  // With s 'benimkiler' the first list is marked and no order is. With s 'en-eskiler' and no q,
  // that order is marked and the first list falls back to its 'tumu' row.
  return (
    <FiltrelerBase>
      {uyeDurum && kiminVarMi && (
        <FiltreListe
          Ikon={IkonFiltre}
          baslik={m.filtrele}
          active={s === BENIM || s === TAKIP}
          liste={[
            { title: m.tumu, active: s !== BENIM && s !== TAKIP, onPress: siraLinki() },
            { title: m.benimkiler, active: s === BENIM, onPress: siraLinki(BENIM) },
            { title: m['takip-ettiklerim'], active: s === TAKIP, onPress: siraLinki(TAKIP) },
          ]}
        />
      )}
      <FiltreListeYatay
        liste={siralar.map((sira) => ({
          title: m[sira],
          active: s === sira && !q,
          onPress: siraLinki(sira),
        }))}
      />
    </FiltrelerBase>
  );
}
