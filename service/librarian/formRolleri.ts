import { dilde, type Istek } from '../istek';

/** How people take part in a book, in the order of the form. */
export const roller = (istek: Istek) =>
  (
    [
      ['yazarid', 1, ['Yazar', 'Yazarlar'], ['Author', 'Authors'], ['Müəllif', 'Müəlliflər']],
      [
        'cevirmenid',
        1,
        ['Çevirmen', 'Çevirmenler'],
        ['Translator', 'Translators'],
        ['Tərcüməçi', 'Tərcüməçilər'],
      ],
      ['editorid', 0, ['Editör', 'Editörler'], ['Editor', 'Editors'], ['Redaktor', 'Redaktorlar']],
      [
        'derleyenid',
        0,
        ['Derleyen', 'Derleyenler'],
        ['Compiler', 'Compilers'],
        ['Tərtibçi', 'Tərtibçilər'],
      ],
      [
        'resimleyenid',
        0,
        ['Resimleyen', 'Resimleyenler'],
        ['Illustrator', 'Illustrators'],
        ['Rəssam', 'Rəssamlar'],
      ],
      [
        'seslendirenid',
        0,
        ['Seslendiren', 'Seslendirenler'],
        ['Narrator', 'Narrators'],
        ['Səsləndirən', 'Səsləndirənlər'],
      ],
    ] as const
  ).map(([sutun, formAcik, tr, en, az]) => ({
    sutun,
    formAcik,
    baslik: dilde(istek, tr[0], en[0], az[0]),
    baslikCogul: dilde(istek, tr[1], en[1], az[1]),
  }));
