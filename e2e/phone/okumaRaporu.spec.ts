/*
 * Plays two journeys: to the report of the year, and from a post's picture to saving and sharing
 * it. The second one judges by what the app asked of the phone, not by what is on the screen.
 */
import { expect, test } from './telefon';

test('the report of the year opens, and the buttons that lead there breathe', async ({
  telefon,
  servis,
}) => {
  const buton = { renderTuru: 'raporButon', uyeId: 1, sene: 2026, isFotoVar: true };
  // Set before the app opens, so its first screen can have the button.
  await servis.ilkSatirlar([buton]);
  await telefon.ac({ uye: 'ayse' });
  await telefon.gor(/OKUMA RAPORUM/);
  await telefon.git('/okuma-raporu/1/2026');
  await telefon.gor(/sayfa okudu/);
});

test('a picture of a post is saved, and goes straight to Instagram and Twitter', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse', link: '/gonderi-ekran-al/3003' });
  for (const oge of ['Kaydet', 'Instagram', 'Twitter']) await telefon.bas(oge);
  const resim = 'file:///cache/view.jpg';
  // Other calls may stand between these, in any order.
  expect(telefon.cagrilar).toEqual(
    expect.arrayContaining([
      ['saved', resim],
      [
        'shareSingle',
        expect.objectContaining({ social: 'instagramstories', backgroundImage: resim }),
      ],
      ['shareSingle', expect.objectContaining({ social: 'twitter', url: resim })],
    ]),
  );

  // On a phone that lacks them both, the share sheet offers what there is.
  await telefon.ac({ link: '/gonderi-ekran-al/3003', yalniz: true });
  for (const oge of ['Instagram', 'Twitter']) await telefon.bas(oge);
  // The pattern takes in shareSingle as well, so this also proves that it was not used. It counts
  // on ac starting a new list of calls.
  expect(telefon.cagrilar.filter(([ad]) => /^share/.test(ad))).toEqual([
    ['share', resim],
    ['share', resim],
  ]);
});
