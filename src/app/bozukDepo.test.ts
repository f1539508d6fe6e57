/*
 * Checks that unusable text in the phone's storage does not spoil a form. Each case is stored
 * under the keys of a draft and of a message on its way; then the draft, the message thread and
 * the opening texts of a story are tried. Each must fall back on the server's text or on an empty
 * one.
 */
import { cerezKaydet } from '../base/cerez';
import { yoldakiYazilar } from '../features/messages/thread/yoldakiYazilar';
import { acilisMetinleri, type KalanBolum } from '../features/stories/write/bolumMetinleri';
import { metniBasla } from '../forms/metniBasla';
import { taslakAc } from '../forms/taslak';
import { yaziTaslagi } from '../forms/yaziTaslagi';
import { sessionManager } from '../state/sessionManager';
import { uyeCevabiniIsle } from '../state/uyeKutusu';

const kalanlar: [ad: string, metin: string][] = [
  ['a text that is no JSON', '{"a":'],
  ['a number', '7'],
  ['a text', '"x"'],
  ['another record', '{"a":1}'],
  ['a list of anything', '[null,7,"x",{},[]]'],
  ['empty fields', '[{"yazilan":null,"yazi":null}]'],
  [
    'fields of other types',
    '[{"kayitli":null,"yazilan":{"metin":{"a":1},"adi":7},"gidenIzler":7,"yazi":{"a":1},"zaman":"x"}]',
  ],
];

test.each(kalanlar)(
  'what the phone keeps is %s: no form waits or shows it, and all can be written on',
  async (ad, metin) => {
    await sessionManager.initialize();
    sessionManager.setOturumKodu('yedi');
    // The member's id must be the 7 that ends the draft's key and stands in the message key.
    uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as never } });
    const mesaj = `mesaj-7-${ad}`;
    // The case's name is part of both keys, so the cases do not read each other's leftovers.
    for (const anahtar of [`taslak-${ad}-7`, `yoldaki-${mesaj}`]) {
      await cerezKaydet(`y2_${anahtar}`, metin);
    }
    const taslak = await taslakAc<{ metin: string; adi: string }>(ad);
    metniBasla(taslak, 'metin', { metin: 'Kayıtlı', adi: 'Ada' });
    expect(taslak.oku().degerler).toEqual({ metin: 'Kayıtlı', adi: 'Ada' });
    // Sending has to finish as well, not only reading.
    await taslak.gonder(async () => ({}));

    const giden = yoldakiYazilar(7, ad).yolaCikti('Geldim', 1);
    // This is a real pause that gives the stored text time to be read.
    await new Promise((coz) => setTimeout(coz, 20));
    expect(yaziTaslagi(mesaj).oku()).toBe('');
    yoldakiYazilar(7, ad).cevapGeldi(giden);

    const sunucu = { baslik: 'Fener', metinHtml: 'Kayıtlı' };
    // Only the broken JSON ends with a colon. It cannot be parsed, so it counts as nothing left
    // over.
    const kalan = metin.endsWith(':') ? undefined : (JSON.parse(metin) as KalanBolum);
    expect(acilisMetinleri(sunucu, kalan).metinler).toEqual(sunucu);
  },
);
