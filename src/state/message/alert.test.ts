/*
 * Joins two boxes as a screen and a modal would be, and follows a question before and after the
 * inner one closes.
 */
import { alertKutusuYap } from './alert';

test('a question asked after its screen has closed shows outside', () => {
  const ekran = alertKutusuYap();
  const pencere = alertKutusuYap(ekran);
  pencere.showAlert({ bilgi: 'açıkken' });
  expect(ekran.alert.get()).toBeNull();
  pencere.kapat();
  pencere.showAlert({ bilgi: 'sonra' });
  expect(ekran.alert.get()?.bilgi).toBe('sonra');
});
