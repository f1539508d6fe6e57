/*
 * Draws member-written text that has already been split into pieces, with links, names, emphasis
 * and shortening. One mixed sample feeds the plain and the link-free views; a longer one built
 * from it feeds the shortened views. Presses on links and on the call to read the rest end in a
 * short message, so the handlers can be seen to fire.
 */
import type { MetinParse } from '../records/metinParse';
import { useMesaj } from '../state/message/useMesaj';
import { Kap } from '../ui/Kap';
import { resimCek } from '../ui/picture/resimAdresleri';
import { Metin } from '../ui/text/Metin';
import type { MetinVariant } from '../ui/text/metinProps';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Texts of members';

const ayse = { kadi: 'ayse', adi: 'Ayşe Yıldız', resim: resimCek('/resimler/okurlar/1.svg') };
const kitap = {
  id: 1,
  seo_adi: 'kuyucakli-yusuf',
  adi: 'Kuyucaklı Yusuf',
  resim: resimCek('/resimler/kitaplar/1.svg'),
};
const yazar = { seo_adi: 'sabahattin-ali', adi: 'Sabahattin Ali' };

/**
 * Plain strings and typed pieces are read in order as one sentence, so the strings carry the
 * spaces around names and links. A piece brings what its type needs: the post has just an id, the
 * web address has a visible text and a target, and the e-mail address a text alone.
 */
const karisik: MetinParse['parse'] = [
  'Dün ',
  { type: 'okurKadiler', item: ayse },
  ' ile ',
  { type: 'kitapIdler', item: kitap },
  ' üzerine konuştuk. ',
  { type: 'yazarSeolar', item: yazar },
  ' için ',
  { type: 'kalin', item: 'insanı en iyi anlatan yazar' },
  ' diyor, ',
  { type: 'egik', item: 'katılıyorum' },
  '. Ayrıntılar ',
  { type: 'gonderiIdler', id: 1234 },
  ' gönderisinde ve ',
  { type: 'url', item: 'lirevo.example/yusuf', id: 'https://lirevo.example/yusuf' },
  ' adresinde. Sorular: ',
  { type: 'eposta', item: 'merhaba@lirevo.example' },
];
/**
 * The 16 pieces above plus one string, which holds the same sentence three times, each on a new
 * line. That makes it long enough to try the shortening.
 */
const uzun = [
  ...karisik,
  '\nBir köy kahvesinde başlayan hikâye, kasabanın dar sokaklarında büyüyor; her bölümde başka birinin gözünden bakıyoruz. '.repeat(
    3,
  ),
];
/**
 * The type makes a misspelt variant a compile error; the value is also the caption and the key.
 */
const variantlar: MetinVariant[] = ['normal', 'daha-uzun', 'daha-kisa', 'force-no-kisaltma'];

/**
 * The four variants share the same pieces, so parse.key is set to the variant to tell them apart.
 * The translated sample nests the original under dilBilgisi.orjParse with a key of its own, "en"
 * beside "tr".
 */
export default function ZenginMetinler() {
  const { mesajBilgi } = useMesaj();
  return (
    <>
      <Metin parse={{ parse: karisik }} onPressLink={() => mesajBilgi('Link')} />
      <Metin parse={{ parse: karisik }} fontSize={14} nativeSelectable disableLink />
      {variantlar.map((variant) => (
        <Kap key={variant}>
          <Yazi silik fontSize={12}>
            {variant}
          </Yazi>
          <Metin variant={variant} parse={{ parse: uzun, isKisaKisaltma: 1, key: variant }} />
        </Kap>
      ))}
      <Metin
        fontSize={14}
        parse={{ parse: uzun, isUzunKisaltma: 1 }}
        onTamaminiOku={() => mesajBilgi('Tamamı')}
      />
      <Metin
        parse={{
          parse: ['Bütün mutlu aileler birbirine benzer; her mutsuz aile kendi yolunda mutsuzdur.'],
          key: 'tr',
          dilBilgisi: {
            isCeviri: 1,
            kaynakDil: 'en',
            orjParse: {
              parse: [
                'All happy families are alike; each unhappy family is unhappy in its own way.',
              ],
              key: 'en',
            },
          },
        }}
      />
      <Kap className="bg-ana-ters p-4 rounded-2">
        <Metin
          tersLinkColor
          color="beyaz"
          nativeButonBgClassName="bg-ana-ters"
          parse={{ parse: uzun, isKisaKisaltma: 1, key: 'ters' }}
        />
      </Kap>
    </>
  );
}
