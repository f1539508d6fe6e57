// `require` reads a table when it is first asked for. Default imports would read all sixty at the start.
export const ceviriler = {
  tr: {
    // The require sits inside the arrow function, so building this object loads no table. The
    // first call evaluates the module, and later calls get the same object from the module cache.
    // require returns an untyped value, so the cast supplies the type; import() in type position
    // is erased and loads nothing.
    ortak: () => (require('./tr/ortak') as typeof import('./tr/ortak')).default,
    // The path is written twice, for the value and for the type, and the compiler does not compare
    // the two. When copying an entry, change both, or the code will read one table under the type
    // of another.
    kitaplar: () => (require('./tr/kitaplar') as typeof import('./tr/kitaplar')).default,
    // The paths are literals rather than built from the language and the name, which lets a
    // bundler that resolves require statically find the modules.
    okurKitaplik: () =>
      (require('./tr/okurKitaplik') as typeof import('./tr/okurKitaplik')).default,
    okurlar: () => (require('./tr/okurlar') as typeof import('./tr/okurlar')).default,
    bildirimler: () => (require('./tr/bildirimler') as typeof import('./tr/bildirimler')).default,
    iletiler: () => (require('./tr/iletiler') as typeof import('./tr/iletiler')).default,
    gonderiler: () => (require('./tr/gonderiler') as typeof import('./tr/gonderiler')).default,
    bolumler: () => (require('./tr/bolumler') as typeof import('./tr/bolumler')).default,
    yazarlar: () => (require('./tr/yazarlar') as typeof import('./tr/yazarlar')).default,
    videolar: () => (require('./tr/videolar') as typeof import('./tr/videolar')).default,
    alintilar: () => (require('./tr/alintilar') as typeof import('./tr/alintilar')).default,
    takipler: () => (require('./tr/takipler') as typeof import('./tr/takipler')).default,
    reklamlar: () => (require('./tr/reklamlar') as typeof import('./tr/reklamlar')).default,
    kutuphanecilik: () =>
      (require('./tr/kutuphanecilik') as typeof import('./tr/kutuphanecilik')).default,
    ayarlar: () => (require('./tr/ayarlar') as typeof import('./tr/ayarlar')).default,
    okumaHedefleri: () =>
      (require('./tr/okumaHedefleri') as typeof import('./tr/okumaHedefleri')).default,
    yonetim: () => (require('./tr/yonetim') as typeof import('./tr/yonetim')).default,
    konular: () => (require('./tr/konular') as typeof import('./tr/konular')).default,
    // This table contains functions as well as strings, so the result cannot be sent through JSON
    // without losing them.
    seo: () => (require('./tr/seo') as typeof import('./tr/seo')).default,
    icerikler: () => (require('./tr/icerikler') as typeof import('./tr/icerikler')).default,
  },
  en: {
    // The names have to match those under tr. The object has no type annotation, so an entry left
    // out here is not reported at this place.
    ortak: () => (require('./en/ortak') as typeof import('./en/ortak')).default,
    kitaplar: () => (require('./en/kitaplar') as typeof import('./en/kitaplar')).default,
    okurKitaplik: () =>
      (require('./en/okurKitaplik') as typeof import('./en/okurKitaplik')).default,
    okurlar: () => (require('./en/okurlar') as typeof import('./en/okurlar')).default,
    bildirimler: () => (require('./en/bildirimler') as typeof import('./en/bildirimler')).default,
    iletiler: () => (require('./en/iletiler') as typeof import('./en/iletiler')).default,
    gonderiler: () => (require('./en/gonderiler') as typeof import('./en/gonderiler')).default,
    bolumler: () => (require('./en/bolumler') as typeof import('./en/bolumler')).default,
    yazarlar: () => (require('./en/yazarlar') as typeof import('./en/yazarlar')).default,
    videolar: () => (require('./en/videolar') as typeof import('./en/videolar')).default,
    alintilar: () => (require('./en/alintilar') as typeof import('./en/alintilar')).default,
    takipler: () => (require('./en/takipler') as typeof import('./en/takipler')).default,
    reklamlar: () => (require('./en/reklamlar') as typeof import('./en/reklamlar')).default,
    kutuphanecilik: () =>
      (require('./en/kutuphanecilik') as typeof import('./en/kutuphanecilik')).default,
    ayarlar: () => (require('./en/ayarlar') as typeof import('./en/ayarlar')).default,
    okumaHedefleri: () =>
      (require('./en/okumaHedefleri') as typeof import('./en/okumaHedefleri')).default,
    yonetim: () => (require('./en/yonetim') as typeof import('./en/yonetim')).default,
    konular: () => (require('./en/konular') as typeof import('./en/konular')).default,
    seo: () => (require('./en/seo') as typeof import('./en/seo')).default,
    icerikler: () => (require('./en/icerikler') as typeof import('./en/icerikler')).default,
  },
  az: {
    // A table added under tr needs its counterpart here too. Callers see the names of tr through
    // CeviriAlani, whichever language is in use.
    ortak: () => (require('./az/ortak') as typeof import('./az/ortak')).default,
    kitaplar: () => (require('./az/kitaplar') as typeof import('./az/kitaplar')).default,
    okurKitaplik: () =>
      (require('./az/okurKitaplik') as typeof import('./az/okurKitaplik')).default,
    okurlar: () => (require('./az/okurlar') as typeof import('./az/okurlar')).default,
    bildirimler: () => (require('./az/bildirimler') as typeof import('./az/bildirimler')).default,
    iletiler: () => (require('./az/iletiler') as typeof import('./az/iletiler')).default,
    gonderiler: () => (require('./az/gonderiler') as typeof import('./az/gonderiler')).default,
    bolumler: () => (require('./az/bolumler') as typeof import('./az/bolumler')).default,
    yazarlar: () => (require('./az/yazarlar') as typeof import('./az/yazarlar')).default,
    videolar: () => (require('./az/videolar') as typeof import('./az/videolar')).default,
    alintilar: () => (require('./az/alintilar') as typeof import('./az/alintilar')).default,
    takipler: () => (require('./az/takipler') as typeof import('./az/takipler')).default,
    reklamlar: () => (require('./az/reklamlar') as typeof import('./az/reklamlar')).default,
    kutuphanecilik: () =>
      (require('./az/kutuphanecilik') as typeof import('./az/kutuphanecilik')).default,
    ayarlar: () => (require('./az/ayarlar') as typeof import('./az/ayarlar')).default,
    okumaHedefleri: () =>
      (require('./az/okumaHedefleri') as typeof import('./az/okumaHedefleri')).default,
    yonetim: () => (require('./az/yonetim') as typeof import('./az/yonetim')).default,
    konular: () => (require('./az/konular') as typeof import('./az/konular')).default,
    // The first call does more than read strings: evaluating the module also runs its
    // bolumMetinleri calls, which prepare the functions for titles and descriptions.
    seo: () => (require('./az/seo') as typeof import('./az/seo')).default,
    icerikler: () => (require('./az/icerikler') as typeof import('./az/icerikler')).default,
  },
};

/**
 * The union of the names under tr, such as 'ortak' or 'seo'. A name added only under en or az does
 * not become part of it, so a new table starts with tr. It is checked at compile time alone: a
 * cast string can still reach the code at run time.
 */
export type CeviriAlani = keyof typeof ceviriler.tr;
/**
 * Maps each name to what its loader returns, not to the loader: Ceviriler['ortak'] is the type of
 * the default export of tr/ortak. The shapes come from the Turkish tables, so changing the
 * parameters of a Turkish text changes what callers in all languages are checked against.
 */
export type Ceviriler = { [A in CeviriAlani]: ReturnType<(typeof ceviriler.tr)[A]> };
