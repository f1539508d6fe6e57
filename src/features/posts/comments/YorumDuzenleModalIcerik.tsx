/*
 * The form in which a comment is changed: a text field with its toolbar, a button to cancel and
 * one to save. useTaslakGonder holds the text, its draft and the loading state, and the callbacks
 * given to it here say how to send, what counts as success, what to do with the returned records
 * and when to close. While it is loading, the field, the toolbar and the cancel button are
 * disabled.
 */
import { useRef } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { useSetGonderiYorumDegisim } from '../../../api/useSetGonderiDegisim';
import { metni } from '../../../base/metni';
import { klavyeKapat } from '../../../device/input/klavyeKapat';
import { Input } from '../../../forms/Input';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Yorum } from '../../../records/yorum';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { cevaptakiKayitlar } from '../cevaptakiKayitlar';
import { useTaslakGonder } from './useTaslakGonder';

type Props = { yorum: Yorum; setHiddenVisible: () => void };

export function YorumDuzenleModalIcerik({ yorum, setHiddenVisible }: Props) {
  const { vazgec, yaziBuyut, hikayeYorumYaz } = useCeviri('ortak');
  const { GUNCELLE } = useCeviri('alintilar');
  const ek = useEkMetin();
  const apiPost = useApiPost();
  const yayinla = useSetGonderiYorumDegisim();
  // Shared by the field, which receives it as its handle, and the toolbar, which works on the
  // field through it.
  const alanRef = useRef<Partial<InputIslemleri>>(null);
  // The key joins member and comment, so drafts do not mix: member 7 changing comment 42 gets
  // yorumDuzenleTaslak7-42. The hook call inside the template runs on each render and must not be
  // put behind a condition.
  const { yazi, taslak, loading, kaydet } = useTaslakGonder({
    // The phone's back button, or its end, closes the sheet too: the text is there when it opens again.
    anahtar: `yorumDuzenleTaslak${useUyeId()}-${yorum.id}`,
    ilkYazi: metni(yorum.yorum),
    bosMesaji: ek('yanitYazin'),
    gonder: (yeni) => apiPost('gonderi_yorum_duzenle', { yorumid: yorum.id, yorum: yeni }),
    // A response that carries hata counts as a failure, although the request itself came back.
    oldu: ({ hata }) => !hata,
    onGonderildi: (cevap) => {
      for (const kayit of cevaptakiKayitlar<Yorum>(cevap.yorum)) yayinla(kayit);
    },
    // On an error the sheet stays open, so the text can be changed and sent again.
    goster: ({ hata }) => !hata && setHiddenVisible(),
  });
  return (
    <AcilirMenuView contentClassName="ph-4 pt-2 gap-3">
      <Input
        value={yazi}
        onChangeText={taslak.yaz}
        placeholder={hikayeYorumYaz.yorumunuz}
        accessTitle={hikayeYorumYaz.yorumunuz}
        disabled={loading}
        cokluSatir
        // Leaves the buttons in sight in a small phone's sheet.
        className="max-h-45"
        inputFieldIslemRef={alanRef}
      />
      <InputAltButonV2
        inputIslemRef={alanRef}
        disabled={loading}
        className="ml-eksi-3 md-:ml-eksi-6"
      />
      <Kap className="flex-row justify-end gap-2">
        <Buton
          variant="text"
          disabled={loading}
          onPress={() => {
            // Cancelling empties the draft before the sheet hides; closing by the back button
            // skips this step and so keeps it.
            taslak.yaz('');
            setHiddenVisible();
          }}
        >
          {yaziBuyut(vazgec)}
        </Buton>
        <Buton
          loading={loading}
          onPress={() => {
            klavyeKapat('YorumDuzenleModalIcerik');
            kaydet();
          }}
        >
          {GUNCELLE}
        </Buton>
      </Kap>
    </AcilirMenuView>
  );
}
