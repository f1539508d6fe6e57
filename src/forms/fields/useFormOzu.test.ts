/*
 * Runs useFormOzu against a fake service and checks what is sent, what the reader is told and
 * which values remain. The cases go from refused input and a double submit to a refusal by the
 * service, values that arrive late, and drafts shared by several open forms. They share one
 * service object, whose log and reply are reset before each test, and the session has to be
 * initialized before the first.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { dbSetItem } from '../../base/db';
import { sessionManager } from '../../state/sessionManager';
import type { FormConfig } from './formConfig';
import { useFormOzu } from './useFormOzu';

const servis = sahteServis();
/**
 * Reads the body of the latest request as URL-encoded fields.
 */
const giden = () => new URLSearchParams(String(servis.gidenler.at(-1)?.istek.body));

/**
 * Between them the columns cover a required text with both length limits, a required number sent
 * under another name, an optional text with a minimum, and a hidden column that brings its own
 * value.
 */
const sutunlar: FormConfig['sutunlar'] = {
  adi: { type: 'text', baslik: 'Ad', required: true, minUzunluk: 3, maxUzunluk: 5 },
  sinir: { type: 'number', baslik: 'Sınır', required: true, apiSutunAdi: 'uyeSiniri' },
  not: { type: 'text', minUzunluk: 5 },
  kaynak: { type: 'hidden', initialValue: 'kit' },
};

/**
 * The given config is spread last, so a test can override the defaults. form() reads the hook's
 * latest result at each call, as an object kept from an earlier render would go stale.
 */
const formCiz = (config: Partial<FormConfig> = {}) => {
  const cizim = hookCiz(() => useFormOzu({ sutunlar, sayfa: 'gruplar', ...config }));
  const form = () => cizim.result.current;
  return { ...cizim, form, gonder: () => act(() => form().submit()) };
};

beforeAll(() => sessionManager.initialize());
// Tests replace the reply and fill the log, so both start afresh: no requests, and a reply that
// counts as success.
beforeEach(() => {
  servis.gidenler.length = 0;
  servis.cevap = { metin: '{"bilgi":1}' };
});

// Only the first failing column is told: with no values both adi and sinir are empty, yet the
// message names Ad. Spaces count as empty, and "0.7" is held as "0", which is empty for a number.
// The optional not column may stay empty, but its four letters fall short of five; having no
// title, it is called by its name.
test.each([
  [{}, 'Lütfen Ad alanını doldurunuz.'],
  [{ adi: '    ' }, 'Lütfen Ad alanını doldurunuz.'],
  [{ adi: 'ab' }, 'Ad alanı en az 3 karakterden oluşmalıdır.'],
  [{ adi: 'abcdef' }, 'Ad alanı en fazla 5 karakterden oluşmalıdır.'],
  [{ adi: 'abc', sinir: '0.7' }, 'Lütfen Sınır alanını doldurunuz.'],
  [{ adi: 'abc', sinir: 'on' }, 'Lütfen Sınır alanını doldurunuz.'],
  [{ adi: 'abc', sinir: 3, not: 'kısa' }, 'not alanı en az 5 karakterden oluşmalıdır.'],
])('%j is not sent', async (initialValues, mesaj) => {
  const { gonder, toastlar } = formCiz({ initialValues });
  await gonder();
  expect(toastlar()).toEqual([[mesaj, true]]);
  expect(servis.gidenler).toEqual([]);
});

test('a form sends every field once, with its numbers whole', async () => {
  const onSubmitBasarili = jest.fn();
  const { form, gonder } = formCiz({ initialValues: { adi: 'abc' }, onSubmitBasarili });
  act(() => form().setSutunValue('sinir', '12.7'));
  // Both calls are made before the form can render again, so the state behind submiting can't stop
  // the second; the ref in the hook does. The later submit shows that it is lowered again after
  // the reply.
  await act(() => Promise.all([form().submit(), form().submit()]));
  expect(servis.gidenler).toHaveLength(1);
  expect(Object.fromEntries(giden())).toEqual({
    adi: 'abc',
    uyeSiniri: '12',
    not: '',
    kaynak: 'kit',
  });
  expect(onSubmitBasarili).toHaveBeenCalledTimes(1);
  await gonder();
  expect(servis.gidenler).toHaveLength(2);
});

test('a refusal without a kind is a refusal, is told once, and takes nothing away', async () => {
  // The reply has hata but no hataTuru, and either alone makes it a refusal.
  servis.cevap = { metin: '{"hata":1,"hataMesaji":"Bu ad alınmış"}' };
  const iz: string[] = [];
  const { form, gonder, toastlar } = formCiz({
    initialValues: { adi: 'abc', sinir: 5 },
    onSubmitBasarili: () => iz.push('basarili'),
    onSubmitBasarisiz: () => iz.push('basarisiz'),
    onSubmitSonuclandi: () => iz.push('sonuclandi'),
  });
  await gonder();
  expect(iz).toEqual(['basarisiz', 'sonuclandi']);
  expect(toastlar()).toEqual([['Bu ad alınmış', true]]);
  expect(form().getData()).toMatchObject({ adi: 'abc', sinir: '5' });
});

test('values that come late leave alone what was typed by then', async () => {
  // Replaced by the promise's own resolver once the form asks for its values, so the test decides
  // when they arrive.
  let gelsin = (_degerler: Record<string, string>) => {};
  const initialValuesAsync = () =>
    new Promise<Record<string, string>>((coz) => {
      gelsin = coz;
    });
  const { form } = formCiz({ initialValuesAsync });
  act(() => form().setSutunValue('adi', 'Yeni'));
  await act(async () => gelsin({ adi: 'Eski', not: 'Eski not' }));
  expect(form().getData()).toMatchObject({ adi: 'Yeni', not: 'Eski not' });
  // The late values replaced the data once, so the rows were keyed anew once.
  expect([form().initialDataAsyncLoading, form().renderKeySayi]).toEqual([false, 1]);
});

test('changes of a record outlive the app, but not a form that was left', async () => {
  // Stands for a draft left when the app was closed: the record as it was, and what had been typed
  // over it.
  await dbSetItem('taslak-konu5-', [{ kayitli: { adi: 'Şiir' }, yazilan: { adi: 'Şiirler' } }]);
  const ac = async () => {
    const cizim = formCiz({
      taslak: { yer: 'konu5', alanlar: ['adi'] },
      initialValuesAsync: async () => ({ adi: 'Şiir', not: 'Dizeler' }),
    });
    await act(async () => {});
    return cizim;
  };
  const ilk = await ac();
  expect(ilk.form().getData()).toMatchObject({ adi: 'Şiirler', not: 'Dizeler' });
  // Unmounting gives the draft up, so the next form shows the record's "Şiir" and not the typed
  // "Şiirler".
  ilk.unmount();
  expect((await ac()).form().getData().adi).toBe('Şiir');
});

test('a text is kept until it has been sent, and begins the next form then no more', async () => {
  const ac = async () => {
    const cizim = formCiz({
      taslak: { yer: 'grup', alanlar: ['adi'] },
      initialValues: { sinir: 3 },
    });
    await act(async () => {});
    return cizim;
  };
  // This form stays mounted while others open the same draft, so it also shows how a form reacts
  // when another one sends.
  const ilk = await ac();
  act(() => ilk.form().setSutunValue('adi', 'Ada'));
  const ikinci = await ac();
  expect(ikinci.form().getData().adi).toBe('Ada');
  act(() => ikinci.form().setSutunValue('sinir', '3'));
  await ikinci.gonder();
  expect(servis.gidenler).toHaveLength(1);
  // What it showed as well is sent: it begins anew.
  expect(ilk.form().getData().adi).toBe('');
  expect((await ac()).form().getData().adi).toBe('');

  act(() => ilk.form().setSutunValue('adi', 'Bir'));
  const ucuncu = await ac();
  act(() => ucuncu.form().setSutunValue('sinir', '3'));
  let gidiyor: Promise<unknown> | undefined;
  // The submit is started but not awaited, which leaves its request under way while the other form
  // types "Biri".
  act(() => {
    gidiyor = ucuncu.form().submit();
  });
  act(() => ilk.form().setSutunValue('adi', 'Biri'));
  await act(async () => gidiyor);
  expect(servis.gidenler).toHaveLength(2);
  // What was typed meanwhile has not been sent.
  expect(ilk.form().getData().adi).toBe('Biri');
});
