/*
 * Runs FormV2 against a fake service and checks what it shows, what it sends and when it sends
 * nothing. The service is shared: it records requests in gidenler and gives whatever cevap holds
 * at that moment. Both are reset before each test, so a test that needs another answer sets it
 * before the step that asks.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { sahteServis } from '../../api/testIstekleri';
import { sessionManager } from '../../state/sessionManager';
import { ekranda } from '../../ui/testEkrani';
import { FormV2 } from './FormV2';
import type { FormV2Props } from './formV2Props';
import { formCheckbox, formSatirMin, formV2Sutun } from './formV2Sutun';

const servis = sahteServis();
/**
 * Reads the body of the latest request, so it makes sense only after one was sent.
 */
const giden = () =>
  Object.fromEntries(new URLSearchParams(String(servis.gidenler.at(-1)?.istek.body)));

/**
 * The columns cover the special cases: sehir is filled from the field yer, tur is hidden with a
 * default, and sonuc exists only when the record has a value for it.
 */
const sutunlar: FormV2Props['sutunlar'] = ({ bilgiler }) => [
  formSatirMin({ sutun: 'adi', baslik: 'Ad', required: 'Adınız?' }),
  formV2Sutun({ sutun: 'sehir', baslik: 'Şehir', minUzunluk: 2, sutunBilgi: 'yer' }),
  { ...formSatirMin({ sutun: 'haber', baslik: 'Haberler' }), ...formCheckbox() },
  formV2Sutun({ sutun: 'tur', hidden: true, defaultValue: 'x' }),
  ...(bilgiler.sonuc ? [formV2Sutun({ sutun: 'sonuc', baslik: 'Sonuç' })] : []),
];
const formCiz = (props: Partial<FormV2Props> = {}) =>
  ekranda(<FormV2 sutunlar={sutunlar} submitUrl="kaydol" {...props} />);
/**
 * The async act lets the answer and the drawings after it settle before the test goes on.
 */
const gonder = () => act(async () => fireEvent.click(screen.getByText('GÖNDER')));

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  servis.gidenler.length = 0;
  servis.cevap = { metin: '{"bilgi":1}' };
});

test('the first drawing has the values that are sent', async () => {
  await formCiz({ defaultBilgiler: { adi: 'Ada', yer: 'İzmir', haber: '1' } });
  expect(screen.getByLabelText('Ad')).toHaveProperty('value', 'Ada');
  // Without a bilgiUrl the form has no record to ask for.
  expect(servis.gidenler).toEqual([]);
  fireEvent.change(screen.getByLabelText('Ad'), { target: { value: 'Ada Lovelace' } });
  await gonder();
  // The comparison is exact: yer comes in but goes out as sehir, and the hidden tur is sent
  // although it is not on the screen.
  expect(giden()).toEqual({
    verilerimBen: '1',
    adi: 'Ada Lovelace',
    sehir: 'İzmir',
    haber: '1',
    tur: 'x',
  });
  fireEvent.click(screen.getByText('Haberler'));
  await gonder();
  // A cleared checkbox is sent as an empty value and not left out.
  expect(giden().haber).toBe('');
});

test('a column that the loaded record brings is filled from it', async () => {
  servis.cevap = { metin: '{"bilgi":1,"adi":null,"yer":"Bakü","sonuc":"Kabul"}' };
  // The sonuc column is not there until this record arrives, so its value cannot come from the
  // first drawing.
  await formCiz({ bilgiUrl: 'itiraz', bilgiData: { id: 4 } });
  expect(servis.gidenler[0]?.adres).toContain('id=4');
  expect(screen.getByLabelText('Sonuç')).toHaveProperty('value', 'Kabul');
  fireEvent.change(screen.getByLabelText('Ad'), { target: { value: '  ' } });
  await gonder();
  expect(screen.getByText('Adınız?')).toBeTruthy();
  // Two spaces do not satisfy required: the message appears, and the one request is still the
  // loading of the record.
  expect(servis.gidenler).toHaveLength(1);
});

test('a record that fails to load can be asked for again', async () => {
  servis.cevap = { metin: '{"hata":1}' };
  await formCiz({ bilgiUrl: 'itiraz' });
  // Changed before the press, so that the second asking succeeds where the first failed.
  servis.cevap = { metin: '{"bilgi":1,"adi":"Ada"}' };
  await act(async () => fireEvent.click(screen.getByText('Yeniden Dene')));
  expect(screen.getByLabelText('Ad')).toHaveProperty('value', 'Ada');
});

test('a refused form keeps its values and hands the screen its tools', async () => {
  servis.cevap = { metin: '{"hata":1,"hataMesaji":"Olmaz"}' };
  // Uses the tools as a screen would: it empties sehir and leaves the rest, so Ad must still show
  // Ada.
  const onSubmitHata = jest.fn(({ veriler, setVeriler }) => setVeriler({ ...veriler, sehir: '' }));
  await formCiz({ defaultBilgiler: { adi: 'Ada', yer: 'İzmir' }, onSubmitHata });
  await gonder();
  expect(onSubmitHata).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Ad')).toHaveProperty('value', 'Ada');
  expect(screen.getByLabelText('Şehir')).toHaveProperty('value', '');
});

test('a date that may not be chosen is not sent as the one before it', async () => {
  const dogum = formV2Sutun({ sutun: 'dogum', type: 'dateV3', maxDate: '01.01.2012' });
  await formCiz({ sutunlar: () => [dogum], defaultBilgiler: { dogum: '02.02.1971' } });
  // An emptied year and one beyond maxDate must both block the sending. If the form kept the last
  // good date instead, 02.02.1971 would go out unnoticed.
  for (const value of ['', '2020']) {
    fireEvent.change(screen.getByLabelText('Yıl'), { target: { value } });
    await gonder();
  }
  expect(servis.gidenler).toEqual([]);
  fireEvent.change(screen.getByLabelText('Yıl'), { target: { value: '1972' } });
  await gonder();
  // The day and month outlive the two bad years, so changing the year alone completes the date.
  expect(giden().dogum).toBe('02.02.1972');
});

test('a form without columns says that something is wrong', async () => {
  await formCiz({ sutunlar: () => [] });
  expect(screen.getByText('Bir hata oluştu')).toBeTruthy();
});
