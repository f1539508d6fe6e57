/*
 * Connects a book's page to the general filter bar by choosing the orders that fit the current
 * section and building links back to that section with a new s.
 */
import { useLinkKitap } from '../../../../links/useLinkKitap';
import type { Kitap } from '../../../../records/kitap';
import type { KitapCekIstegi } from '../useKitapIstegi';
import { BolumFiltreleri, gonderiSiralari } from './BolumFiltreleri';

/**
 * The keys are section names, and being listed here is also what offers the choice of whose posts.
 */
const siralar = {
  iletiler: gonderiSiralari,
  videolar: gonderiSiralari,
  alintilar: ['en-yeniler', 'one-cikanlar', 'alintiSayfaSayisi', 'en-begenilenler', 'en-eskiler'],
  incelemeler: [
    'en-yeniler',
    'one-cikanlar',
    'incelemeYuksekPuan',
    'incelemeDusukPuan',
    'en-begenilenler',
    'en-eskiler',
  ],
  okurlar: ['okuyanlar', 'begenenler', 'okuyacaklar', 'su-anda-okuyanlar', 'yarim-birakanlar'],
} as const;

type Props = { bolum: string; params: KitapCekIstegi; kitap: Partial<Kitap> };

/** Whose posts a section shows, and in what order. */
export function KitapFiltreler({ bolum, params, kitap }: Props) {
  const kitapLinki = useLinkKitap();
  // Called without s, it links to the section with no order named.
  const siraLinki = (s?: string) =>
    kitapLinki({ kitap, id: kitap.id, seo_adi: kitap.seo_adi, bolum, s });
  // The own-property test keeps a name such as 'toString' from matching an inherited member.
  // 'fiyatlar' gets an empty list, and 'okurlar' gets orders only.
  return (
    <BolumFiltreleri
      s={params.s}
      q={params.q}
      siralar={Object.hasOwn(siralar, bolum) ? siralar[bolum as keyof typeof siralar] : []}
      kiminVarMi={bolum !== 'okurlar' && Object.hasOwn(siralar, bolum)}
      siraLinki={siraLinki}
    />
  );
}
