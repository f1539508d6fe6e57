/*
 * Shows one account, asks for a password, a reason and free words, and posts them to the service
 * path of the chosen action. The outer component settles the account, the action and the reasons
 * first, and shows a message when there is no account, so the inner form can count on having one.
 * A single key ties the written draft to the request under way. After a success the draft is
 * closed, and a profile is opened in place of the screens that led here.
 */
import { useRef, useState } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Input } from '../../../forms/Input';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { useLinkOkur } from '../../../links/useLinkOkur';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Okur } from '../../../records/okur';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { DynamicModalScroll } from '../../../ui/sheet/DynamicModalScroll';
import { OkurList } from '../../readers/OkurList';

/** `silinme` is about a deletion, else it is about a suspension. */
export type HesapIslemProps = { okur?: Okur; silinme?: boolean };

/**
 * The second part ends the address of the request: `askiyaAl` is posted to
 * `okurlar/hesap/askiyaAl`.
 */
type Islem = [butonYazisi: string, yol: string];
type Props = HesapIslemProps & {
  /** Of the reasons, the chosen one is sent as it reads. */
  metinler: { baslik: string; nedenler: Record<string, string> };
  aski: Islem;
  silme: Islem;
  /** The service gets the moderator's words before the password. */
  aciklamaOnde?: boolean;
};

type Cevap = ApiCevabi & { tamam?: unknown; okur?: Okur };

type FormProps = Pick<Props, 'aciklamaOnde'> & { okur: Okur; islem: Islem; nedenler: string[] };

function Form({ okur, islem: [butonYazisi, yol], nedenler, aciklamaOnde }: FormProps) {
  const m = useCeviri('ortak');
  const apiPost = useApiPost();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const okurLinki = useLinkOkur();
  const sifreRef = useRef<unknown>(null);
  const [sifre, setSifre] = useState('');
  // The first reason is chosen from the start, so one is sent even if the moderator never opens
  // the list. An empty list gives an empty text.
  const [neden, setNeden] = useState(nedenler[0] ?? '');
  // Action, account and member are all in the key, so words written about one account do not turn
  // up in the form of another, and a deletion does not share them with a suspension.
  const anahtar = `hesap-${yol}-${okur.id}-${useUyeId()}`;
  const [aciklama, taslak] = useYaziTaslagi(anahtar);
  const loading = !!useGiden(anahtar);

  const gonder = useNonReactiveCallback(async () => {
    // Asked at the press itself, since `loading` only tells what was true at the last draw and a
    // quick second press could come before the button is disabled.
    if (gidenVarMi(anahtar)) return mesajHata(m.lutfenBekleyiniz);
    if (!sifre) {
      mesajHata(m.okurAskiyaAl.lutfenSifreGirin);
      return focusHooksInput(sifreRef);
    }
    // An object keeps the place where a key was first written. With `aciklamaOnde` the order is
    // id, aciklama, sifre, neden, and the last `aciklama` only sets the same value again; without
    // it the order is id, sifre, neden, aciklama.
    const veri = { id: okur.id, ...(aciklamaOnde && { aciklama }), sifre, neden, aciklama };
    const cevap = await gidenIslem(anahtar, true, () =>
      apiPost<Cevap>(`okurlar/hesap/${yol}`, veri),
    );
    // The profile below shows what the account was: a fresh one takes its place.
    if (!cevap.tamam) return;
    // Reached only after a success: otherwise the draft, the reason and the password stay for
    // another try.
    taslak.gonderildi(aciklama);
    // The account in the reply is used only when its `kadi` has changed, so that the link leads to
    // the new one. With the same `kadi`, or no account in the reply, the one already here will do.
    const yeni = cevap.okur && cevap.okur.kadi !== okur.kadi ? cevap.okur : okur;
    ekraniBitir({ kapanan: 2, ac: () => okurLinki({ okur: yeni }).onPress() });
  });
  return (
    <DynamicModalScroll className="flex-1" contentClassName="pb-20">
      <BaslikV2>{m.okur}</BaslikV2>
      <OkurList veri={okur} disabled isOnEkran={false} />
      <Kap className="ph-4 pt-4 gap-3">
        <Input baslik={m.ayarlar.sifre} tipSifre inputFieldRef={sifreRef} onChangeText={setSifre} />
        <InputSelectV2
          baslik={m.okurAskiyaAl.neden}
          values={nedenler}
          value={neden}
          onChangeText={(secilen) => setNeden(String(secilen))}
        />
        <Input baslik={m.aciklama} cokluSatir value={aciklama} onChangeText={taslak.yaz} />
        <Buton
          className="mt-1 self-end"
          disabled={loading}
          loading={loading}
          onPress={() => void gonder()}
        >
          {butonYazisi}
        </Buton>
      </Kap>
    </DynamicModalScroll>
  );
}

/** What a moderator does to an account: with a reason, and the moderator's own password. */
export function HesapIslemFormu({ metinler, aski, silme, aciklamaOnde, ...props }: Props) {
  const { okurAskiyaAl } = useCeviri('ortak');
  const param = useGetNavParam();
  // The account, like `silinme` below, may come with the navigation or as a prop.
  const okur = param('okur', props.okur);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={metinler.baslik} />
      {okur ? (
        <Form
          okur={okur}
          islem={param('silinme', props.silinme) ? silme : aski}
          nedenler={Object.values(metinler.nedenler)}
          aciklamaOnde={aciklamaOnde}
        />
      ) : (
        <MesajYaz baslik={okurAskiyaAl.okurSecilmedi} />
      )}
    </Kap>
  );
}
