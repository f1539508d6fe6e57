/*
 * Serves both taking down and putting back: the caller gives the texts, the end of the path and
 * any extra fields, and the form draws the record, an explanation box and the button. The
 * explanation is kept as a draft, which is handed to the sending hook along with a callback that
 * makes the link to the record. Authors also get a switch for their books.
 */
import { type ReactNode, useState } from 'react';
import { Input } from '../../../forms/Input';
import { InputSwitch } from '../../../forms/InputSwitch';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { useLinkYazar } from '../../../links/useLinkYazar';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { KitapList } from '../../books/KitapList';
import { YazarList } from '../../books/YazarList';
import { Baslik } from '../Baslik';
import { useIslemTamamla } from '../useIslemTamamla';
import type { YayinKaydi } from './yayinKaydi';

type Props = {
  yayin: YayinKaydi;
  /** The end of the path that it is sent to. */
  adim: string;
  aciklamaBilgisi: string;
  /** Of the switch that takes an author's books along, and the field that it gives. */
  kitaplariBaslik: string;
  kitaplariAlani: string;
  butonYazisi: string;
  /**
   * Spread into the body after `id` and before `mesaj`: a `mesaj` in here would be overwritten,
   * but an `id` in here would replace the record's own.
   */
  ekAlanlar?: object;
  /**
   * Drawn above the explanation box, as the select for the reason is.
   */
  children?: ReactNode;
};

/** The book or author, why, and the button. */
export function YayinFormu({ yayin, adim, ekAlanlar, children, ...m }: Props) {
  const { turu, kayit } = yayin;
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  // The key joins step, kind, record and member, so drafts for two records, or for taking down and
  // putting back the same one, stay apart. Book 12 and member 7 give
  // 'yayindan-kaldir-tamam-kitaplar-12-7'.
  const [mesaj, taslak] = useYaziTaslagi(`${adim}-${turu}-${kayit?.id}-${useUyeId()}`);
  const [kitaplari, setKitaplari] = useState(false);
  // The callback tests `yayin.turu` and not the `turu` taken out above, so that TypeScript narrows
  // `yayin.kayit` to a book on one side and an author on the other.
  const { gonder, gonderiyor } = useIslemTamamla(
    `kutuphanecilik/${turu}/${adim}`,
    kayit?.id,
    taslak,
    () =>
      yayin.turu === 'kitaplar'
        ? kitapLinki({ seo_adi: yayin.kayit?.seo_adi, id: yayin.kayit?.id, kitap: yayin.kayit })
        : yazarLinki({ yazar: yayin.kayit }),
  );
  // The field for the books is sent each time, under the name the caller chose. An author with the
  // switch on gives 1; an author with it off gives 0, and so does a book, which has no switch.
  const tamamla = () =>
    gonder({
      id: kayit?.id,
      ...ekAlanlar,
      mesaj,
      [m.kitaplariAlani]: turu === 'yazarlar' && kitaplari ? 1 : 0,
    });
  return (
    <CrossContentBase>
      <Baslik>İçerik</Baslik>
      {yayin.turu === 'kitaplar' && yayin.kayit && (
        <KitapList veri={yayin.kayit} buton={false} disabled />
      )}
      {yayin.turu === 'yazarlar' && yayin.kayit && <YazarList veri={yayin.kayit} disabled />}
      <Kap className="p-4 gap-3">
        {children}
        <Input
          baslik="Açıklama"
          bilgi={m.aciklamaBilgisi}
          cokluSatir
          className="min-h-25"
          value={mesaj}
          disabled={gonderiyor}
          onChangeText={taslak.yaz}
        />
      </Kap>
      {turu === 'yazarlar' && (
        <InputSwitch baslik={m.kitaplariBaslik} value={kitaplari} onValueChange={setKitaplari} />
      )}
      <Kap className="ph-4 pt-4">
        <Buton
          className="self-end"
          disabled={gonderiyor}
          loading={gonderiyor}
          onPress={() => void tamamla()}
        >
          {m.butonYazisi}
        </Buton>
      </Kap>
    </CrossContentBase>
  );
}
