export const aramaSonuclariVarsayilanBolum = 'kesfet';

/** The sort that a section of the search results starts with; other sections have none. */
export const aramaDefaultSiralamalar = new Map([
  ['alintilar', 'en-yeniler'],
  ['iletiler', 'en-yeniler'],
  ['incelemeler', 'en-yeniler'],
  ['kesfet', 'en-yeniler'],
  ['konular', 'yukselenler'],
  ['kitaplar', 'yukselenler'],
  ['okurlar', 'yukselenler'],
  ['yazarlar', 'yukselenler'],
]);
