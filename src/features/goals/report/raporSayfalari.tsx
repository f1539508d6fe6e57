/*
 * Lists the report's slides in their fixed order, each with a key, a flag and a function that
 * draws it. Slides without data stay in the list with aktif false, and whoever shows them has to
 * filter on that. The report is bound here, while aktifMi arrives with each call, so a slide can
 * learn when its turn comes.
 */
import { emptyArray } from '../../../base/emptyArray';
import type { OkumaRaporuKaydi } from '../../../records/okumaRaporu';
import type { SliderSayfasi } from '../capture/SliderSayfasi';
import { HedefAlinti } from './slides/HedefAlinti';
import { HedefAnaSayfa } from './slides/HedefAnaSayfa';
import { HedefAylik } from './slides/HedefAylik';
import { HedefKitaplar } from './slides/HedefKitaplar';
import { HedefSeneler } from './slides/HedefSeneler';
import { HedefTurler } from './slides/HedefTurler';
import { HedefYazarlar } from './slides/HedefYazarlar';

/** The slides of a report, without those that it has nothing for. */
export function raporSayfalari(veri: OkumaRaporuKaydi): SliderSayfasi[] {
  const aylikVar = !emptyArray(veri.aylik);
  // One filled list of the three is enough, as a single slide stands for them all.
  const turlerVar = [veri.dillerSene, veri.ulkelerSene, veri.turlerSene].some(
    (liste) => !emptyArray(liste),
  );
  // An empty list counts as given.
  const varMi = (deger: unknown) => deger !== undefined && deger !== null && deger !== false;
  return [
    { key: 'ana', icerik: ({ aktifMi }) => <HedefAnaSayfa veri={veri} aktifMi={aktifMi} /> },
    {
      key: 'kitaplar',
      aktif: varMi(veri.enBegendigiKitaplar),
      icerik: ({ aktifMi }) => <HedefKitaplar veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'aylik1',
      aktif: aylikVar,
      // Both halves of the year use the same component and the same flag, so one month is enough
      // to turn on the two of them.
      icerik: ({ aktifMi }) => <HedefAylik ilk6 veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'aylik2',
      aktif: aylikVar,
      icerik: ({ aktifMi }) => <HedefAylik ilk6={false} veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'seneler',
      aktif: varMi(veri.seneler),
      icerik: ({ aktifMi }) => <HedefSeneler veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'yazarlarSene',
      aktif: varMi(veri.yazarlarSene),
      icerik: ({ aktifMi }) => <HedefYazarlar veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'turlerSene',
      aktif: turlerVar,
      icerik: ({ aktifMi }) => <HedefTurler veri={veri} aktifMi={aktifMi} />,
    },
    {
      key: 'alinti',
      // The slide names both.
      aktif: !!veri.alinti?.yazar?.adi && !!veri.alinti.kitap?.adi,
      // HedefAlinti checks the same two names itself and draws nothing without them, so the two
      // conditions have to change together.
      icerik: ({ aktifMi }) => <HedefAlinti veri={veri} aktifMi={aktifMi} />,
    },
  ];
}
