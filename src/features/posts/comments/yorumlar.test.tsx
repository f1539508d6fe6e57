/*
 * Renders the real `Yorum` and checks it through what a reader sees: the menu entries offered, the
 * like count and the notice for muted authors. The like test sets the answers of a fake service
 * before each press. `Satir` stands in for a list row, so that updated and exchanged records reach
 * the same component.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { sahteServis } from '../../../api/testIstekleri';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import type { Yorum as YorumKaydi } from '../../../records/yorum';
import { sessionManager } from '../../../state/sessionManager';
import { bosUyeBilgileri } from '../../../state/uyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { ekranda } from '../../../ui/testEkrani';
import { Yorum } from './Yorum';

/**
 * Gives a comment by reader 2 with no like and no count; each test overrides only the fields it is
 * about.
 */
const yorum = (alanlar: Partial<YorumKaydi> = {}): YorumKaydi => ({
  id: '7',
  islemid: '3',
  uye: { id: 2, adi: 'Ece', kadi: 'ece' },
  yorumParse: { parse: ['Çok güzel'] },
  buton: { begeni: 0 },
  ...alanlar,
});
const girisYap = (id: number) =>
  uyeKutusu.set({ ...uyeKutusu.get(), uye: { ...bosUyeBilgileri, id }, isLoading: false });

/**
 * All cases run as member 1. The first writes the author's id as '1', so text and number must
 * count as the same member.
 */
const menuler: [durum: string, yorum: YorumKaydi, gonderiUyeId: number, satirlar: string[]][] = [
  [
    'their own, once edited',
    yorum({ uye: { id: '1', adi: 'A' }, menu: { gecmis: 1 } }),
    9,
    ['Düzenleme Geçmişi', 'Yorumu Düzenle', 'Yorumu Kaldır', 'Bağlantıyı Kopyala'],
  ],
  [
    "another's under their post",
    yorum(),
    1,
    ['Yeni yanıtları bildir', 'Yorumu Kaldır', 'Yorumu Bildir', 'Bağlantıyı Kopyala'],
  ],
  [
    "another's reply elsewhere",
    yorum({ ustYorumId: 4 }),
    9,
    ['Yorumu Bildir', 'Bağlantıyı Kopyala'],
  ],
];
test.each(menuler)(
  'members are offered what fits a comment: %s',
  async (_ad, kayit, yazar, satirlar) => {
    girisYap(1);
    await ekranda(<Yorum yorum={kayit} gonderiUyeId={yazar} />);
    fireEvent.click(screen.getByLabelText('Seçenekler'));
    // Every case offers this entry, so finding it means that the menu is open.
    await screen.findByText('Bağlantıyı Kopyala');
    // Looks for the entries of all cases together, so an entry that belongs to another case fails
    // the test just as a missing one does.
    const hepsi = new Set(menuler.flatMap(([, , , biri]) => biri));
    expect([...hepsi].filter((satir) => screen.queryByText(satir)).toSorted()).toEqual(
      satirlar.toSorted(),
    );
  },
);

/**
 * Draws both records through one `Yorum` without a key, so its state outlives the exchange as in a
 * reused row. The first record goes through `useGuncelKayit`, which lets a like show up in it.
 */
function Satir({ kayitlar }: { kayitlar: YorumKaydi[] }) {
  const [sira, setSira] = useState(0);
  const [ilk] = useGuncelKayit('gonderiYorum', kayitlar[0]);
  return (
    <>
      <button type="button" onClick={() => setSira(1 - sira)}>
        kaydir
      </button>
      <Yorum yorum={(sira ? kayitlar[1] : ilk) as YorumKaydi} />
    </>
  );
}

test('a like counts at once, goes when it is refused, and no count falls below nothing', async () => {
  await sessionManager.initialize();
  const servis = sahteServis();
  const begen = () => act(async () => fireEvent.click(screen.getByLabelText('Beğen')));
  await ekranda(<Satir kayitlar={[yorum()]} />);
  servis.cevap = {};
  await begen();
  expect(screen.getByText('1 Beğeni')).toBeTruthy();
  cleanup();

  // The new id gives this case a record and a `yorumBegen` key of its own.
  await ekranda(<Satir kayitlar={[yorum({ id: '9' })]} />);
  servis.cevap = { metin: '{"hata":1}' };
  await begen();
  // The guess is taken back only once the refusal has arrived, hence the wait.
  await waitFor(() => expect(screen.queryByText('1 Beğeni')).toBeNull());
  cleanup();

  // Starts with a like but a count of 0. Taking the like back stays at 0 and liking again gives 1;
  // without the floor it would go to -1 and end at 0. The answer holds no comment, so the guesses
  // stand.
  await ekranda(<Satir kayitlar={[yorum({ id: '10', begeniSayisi: 0, buton: { begeni: 1 } })]} />);
  servis.cevap = { metin: '{"bilgi":1}' };
  await begen();
  await begen();
  expect(screen.getByText('1 Beğeni')).toBeTruthy();
});

// Both authors are muted. Revealing '7' must not carry over when the row moves on to '8', which a
// plain yes-or-no state would do.
test('a revealed comment is the only one that a reused row reveals', async () => {
  const susturulan = { id: 2, adi: 'Ece', susturdumMu: 1 };
  const kayitlar = [
    yorum({ uye: susturulan }),
    yorum({ id: '8', uye: susturulan, yorumParse: { parse: ['İkinci'] } }),
  ];
  await ekranda(<Satir kayitlar={kayitlar} />);
  fireEvent.click(screen.getByText('Yorumu Göster'));
  expect(screen.getByText('Çok güzel')).toBeTruthy();
  fireEvent.click(screen.getByText('kaydir'));
  expect(screen.queryByText('İkinci')).toBeNull();
});
