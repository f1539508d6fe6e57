import { incelemeMetinleri, kalaniKat } from './incelemeVerisi';

const metin = (inceleme: string, baslik = '') => ({ inceleme, baslik, konuId: '' });

test('missing and empty fields are the empty text, and no topic is none', () => {
  expect(incelemeMetinleri({ inceleme: null, konuId: 0 })).toEqual(metin(''));
});

test('the title and the topic wait with the words', () => {
  const sunucu = { inceleme: 'bir', baslik: 'Eski', konuId: '3' };
  const metinler = { inceleme: '', baslik: 'Yeni', konuId: '7' };
  const konu = { id: 7, adi: 'Şiir', seo_adi: 'siir' };
  expect(kalaniKat(sunucu, { metinler, kayitli: sunucu, konu })).toEqual({
    ...metinler,
    inceleme: 'bir',
  });
});

test.each([
  ['nothing waited', 'sunucu', undefined, 'sunucu'],
  ['the service has what it had', 'bir', ['bir iki', 'bir'], 'bir iki'],
  ['words were taken away', 'bir iki', ['bir', 'bir iki'], 'bir'],
  ['the save had arrived, its reply had not', 'bir iki', ['bir iki', 'bir'], 'bir iki'],
  ['another phone wrote on', 'bir üç', ['bir iki', 'bir'], 'bir üç\n\nbir iki'],
])('words that waited on the phone: %s', (_, sunucu, kalan, beklenen) => {
  const [yazilan = '', temel = ''] = kalan ?? [];
  const saklanan = kalan && { metinler: metin(yazilan), kayitli: metin(temel) };
  expect(kalaniKat(metin(sunucu), saklanan).inceleme).toBe(beklenen);
});
