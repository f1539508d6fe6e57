import { kitaplikSeritleri } from '../books/shelf/kitaplik';
import { bulunamadi, sayfala, type Yollar } from '../istek';
import { okurKaydi } from './okurKaydi';
import { okurBul } from './okurlar';

export const yollar: Yollar = {
  okurCekV2: (istek) => {
    const okur = okurBul(Number(istek.alanlar.id));
    if (!okur) return bulunamadi;
    return {
      okur: { ...okurKaydi(istek, okur), isGorunur: 1 },
      ...sayfala(istek.alanlar.bolum === 'kitaplari' ? kitaplikSeritleri(istek, okur) : [], istek),
    };
  },
};
