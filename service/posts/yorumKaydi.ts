import type { Yorum } from '../../src/records/yorum';
import type { Istek } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { metinKaydi } from './metinKaydi';
import {
  begenilenYorumlar,
  gonderininYorumlari,
  kucultulenYorumlar,
  type OrnekYorum,
  takipEdilenYorumlar,
  yanitlari,
} from './yorumlar';

/** What a member's like changes of a comment. */
export const yorumBegenisi = ({ uye }: Istek, { id, begeniSayisi }: OrnekYorum) => ({
  begeniSayisi: begeniSayisi + begenilenYorumlar.fark(id),
  buton: { begeni: begenilenYorumlar.varMi(uye, id) },
});

/** One comment or reply, without the reply shown under it. */
export function yorumKaydi(istek: Istek, yorum: OrnekYorum): Yorum {
  const { uye } = istek;
  const { id, gonderiId, ustYorumId, uyeId, yazi, tarihsaat, duzenlendi } = yorum;
  const yazan = okurBul(uyeId);
  const [kisa, uzun] = metinKaydi(istek, yazi, `yorum-${id}`);
  return {
    id: String(id),
    islemid: String(gonderiId),
    ustYorumId: ustYorumId ? String(ustYorumId) : '',
    ...(yazan && { uye: okurKaydi(istek, yazan) }),
    tarihsaat,
    yorum: yazi,
    // A comment has no page of its own to read on: the whole text opens in place.
    yorumParse: { ...uzun, isKisaKisaltma: !!kisa.isUzunKisaltma || !!kisa.isKisaKisaltma },
    ...yorumBegenisi(istek, yorum),
    menu: { isYorumTakip: takipEdilenYorumlar.varMi(uye, id), gecmis: duzenlendi ? 1 : 0 },
    yorumSayisi: yanitlari(id).length,
    isKucultuldu: kucultulenYorumlar.varMi(uye, id),
    renderTuru: 'gonderiYorum',
  };
}

const enBegenilen = (yorumlar: OrnekYorum[]) =>
  yorumlar.toSorted((a, b) => b.begeniSayisi - a.begeniSayisi)[0];

/** A comment as lists show it: with its most liked reply. */
export function yorumSatiri(istek: Istek, yorum: OrnekYorum): Yorum {
  const yanitlar = yanitlari(yorum.id);
  const secilen = enBegenilen(yanitlar);
  if (!secilen) return yorumKaydi(istek, yorum);
  const sira = yanitlar.indexOf(secilen);
  return {
    ...yorumKaydi(istek, yorum),
    yanit: {
      ...yorumKaydi(istek, secilen),
      oncekiYanitSayisi: sira,
      sonrakiYanitSayisi: yanitlar.length - sira - 1,
    },
  };
}

/** The comment that the feed shows with some posts. */
export function oneCikanYorum(istek: Istek, gonderiId: number): Yorum | undefined {
  const secilen = gonderiId % 7 === 2 ? enBegenilen(gonderininYorumlari(gonderiId)) : undefined;
  return secilen && { ...yorumKaydi(istek, secilen), oneCikan: 1 };
}
