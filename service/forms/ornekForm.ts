/*
 * Test answers for the form gallery: fixed values to fill a form, text taken out of HTML, and a
 * submission that echoes adi.
 */
import { dilde, ikiBicimde, type Yollar } from '../istek';

/** The forms of the gallery are sent here. */
export const yollar: Yollar = {
  'ornekForm/bilgi': () => ({ adi: 'Ayşe Yılmaz', sehir: null, dogum: '05.03.1994', haber: '1' }),
  'v2/diger/metinHtmlDebug': ({ alanlar }) => {
    // Tags become spaces, so words parted only by a tag do not run together.
    const metin = (alanlar.metin_html ?? '').replace(/<[^>]*>/g, ' ').trim();
    return { metinFromHtml: metin, metinParsed: { parse: [metin] } };
  },
  ornekForm: (istek) => {
    const { adi = '', captcha } = istek.alanlar;
    // This name is refused until a captcha is sent.
    if (adi.toLowerCase() === 'bot' && !captcha) {
      return {
        hata: 1,
        hataTuru: 'bot',
        hataMesaji: dilde(istek, 'Robot musunuz?', 'Are you a robot?', 'Robotsunuz?'),
      };
    }
    const bilgiMesaji = dilde(istek, 'Kaydedildi.', 'Saved.', 'Yadda saxlanıldı.');
    return { ...ikiBicimde({ adi }), bilgiMesaji };
  },
};
