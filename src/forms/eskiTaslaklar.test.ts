/*
 * Puts drafts under their old keys in their old shapes, opens each through `taslakAc`, and checks
 * that the written values come back, that the old entry is gone and that one entry stands under
 * the new key. The session and its member have to be set up first, since the keys carry the
 * member's number.
 */
import { dbGetItem, dbSetItem } from '../base/db';
import { sessionManager } from '../state/sessionManager';
import { uyeCevabiniIsle } from '../state/uyeKutusu';
import { taslakAc } from './taslak';

beforeAll(async () => {
  await sessionManager.initialize();
  sessionManager.setOturumKodu('yedi');
  uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as never } });
});

const siir = { id: 3, adi: 'Şiir' };
/**
 * `yer` is the new key without "taslak-" and the member's number: 'ileti-42' is stored as
 * "taslak-ileti-42-7". `yazilan` leaves out what is empty or equal to the saved text, such as the
 * title 'B' of the `inceleme` draft.
 */
const eskiler: [yer: string, eskiAnahtar: string, eski: object, yazilan: object][] = [
  [
    'ileti',
    'iletiPaylasCachesi-7',
    { baslik: '', ileti: 'Yarım', konuId: '3', konu: siir },
    { ileti: 'Yarım', konu: siir },
  ],
  ['ileti-42', 'iletiDuzenle42Taslak-7', { ileti: 'İkinci hali' }, { ileti: 'İkinci hali' }],
  ['alinti--5-81', 'alinti--5-81Taslak-7', { soz: 'Ahırın', sayfa: '' }, { soz: 'Ahırın' }],
  ['konu', 'konuTaslak-7', { adi: 'Deniz' }, { adi: 'Deniz' }],
  [
    'inceleme-81',
    'incelemeKalani-7-81',
    { metinler: { inceleme: 'Bir iki', baslik: 'B' }, kayitli: { inceleme: 'Bir', baslik: 'B' } },
    { inceleme: 'Bir iki' },
  ],
  ['kitapNotu-81', 'kitapNotu7-81', ['Falakanın sesi', 'Falaka'], { not: 'Falakanın sesi' }],
  [
    'hikaye',
    'hikayeTaslak-7',
    { alanlar: { baslik: 'Ada', konularId: '3' }, konular: [siir] },
    { baslik: 'Ada', konularId: '3', konular: [siir] },
  ],
  ['okumaHedefi-2027', 'okumaHedefi-7-2027', 'Ayda iki' as never, { metin: { deger: 'Ayda iki' } }],
  [
    'kitapFormu--2-9-',
    'kitapFormu--2-9--7',
    { adi: { deger: 'Falaka' } },
    { adi: { deger: 'Falaka' } },
  ],
];

test.each(eskiler)(
  '%s goes on with what the app kept before',
  async (yer, anahtar, eski, yazilan) => {
    await dbSetItem(anahtar, eski);
    const taslak = await taslakAc(yer, true);
    expect(taslak.oku().yazilan).toEqual(yazilan);
    // The old entry goes only once the new one has been written.
    expect(await dbGetItem(anahtar)).toBeNull();
    expect(await dbGetItem(`taslak-${yer}-7`)).toHaveLength(1);
  },
);
