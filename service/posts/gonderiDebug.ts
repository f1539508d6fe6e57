import type { Istek } from '../istek';
import type { OrnekGonderi } from './gonderiler';

/** How a post came into the list, for administrators who ask for it. */
export const gonderiDebug = ({ alanlar }: Istek, { id, turu, begeniSayisi }: OrnekGonderi) =>
  alanlar.gonderiDebug
    ? {
        _debug: [
          { baslik: 'Kaynak', icerik: id % 2 ? 'takip' : 'ilgi' },
          { baslik: 'Sıra puanı', icerik: (begeniSayisi / 10).toFixed(1) },
          { baslik: 'Tekrar', icerik: 0 },
          { baslik: 'Benzeri', icerik: `#${id > 1 ? id - 1 : 2}`, gonderiId: id > 1 ? id - 1 : 2 },
          { baslik: 'Ağırlıklar', icerik: { turu, begeni: 5, yorum: 7, tazelik: { saat: 6 } } },
        ],
      }
    : {};
