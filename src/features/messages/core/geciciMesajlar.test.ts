/*
 * Checks how a change is laid over the messages on their way, found here by eskiId once the
 * service has given a new id.
 */
import { bosMesaj } from './bosMesaj';
import { gidenlereUygula } from './geciciMesajlar';

test('a message on its way takes what the service says of it; others are left alone', () => {
  const giden = (id: string) => ({ ...bosMesaj(), id, eskiId: id, isGonderiliyor: true });
  const gidenler = { '8': [giden('512'), giden('77')], '9': [] };
  // Identity matters, not equality: geciciMesajiGuncelle dispatches only when it gets another
  // record.
  expect(gidenlereUygula(gidenler, { id: '5', durum: '1' })).toBe(gidenler);
  const yeni = gidenlereUygula(gidenler, { id: 907, eskiId: '512', isGonderiliyor: false });
  // The empty list of '9' is dropped as soon as any message changes.
  expect(yeni).toEqual({
    '8': [{ ...giden('512'), id: 907, isGonderiliyor: false }, giden('77')],
  });
});
