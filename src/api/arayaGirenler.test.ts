import { arayaGirenler } from './arayaGirenler';
import { useSetDataDegisim } from './useSetDataDegisim';

test('a reply that was asked for before a press does not take it back', () => {
  const yayinla = useSetDataDegisim();
  const gonderi = { id: 1, begeniSayisi: 4, renderTuru: 'gonderi' };
  const yorum = { id: '7', begeniSayisi: 0 };
  const cevap = { bilgi: 1, gonderi, yorum, gonderiler: [gonderi, { id: 2 }] };
  yayinla('gonderi', { id: 1, begeniSayisi: 9 });
  const guncelle = arayaGirenler();
  expect(guncelle(cevap)).toBe(cevap);
  yayinla('gonderi', { id: '1', begeniSayisi: 5 });
  yayinla('gonderiYorum', { id: '7', begeniSayisi: 1 });
  expect(guncelle(cevap)).toMatchObject({
    gonderi: { begeniSayisi: 5 },
    yorum: { begeniSayisi: 1 },
    gonderiler: [{ begeniSayisi: 5 }, { id: 2 }],
  });
});
