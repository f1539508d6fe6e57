/*
 * Shows the field in which a comment is written, answered or changed, and sends it. What is typed
 * lives in a draft, and the form gets the text only at the moment of sending. Draft and sending
 * share one key, so a field that is opened anew while its text is on the way is locked as well.
 * When the answer brings the saved comment, the draft learns what was sent first, and then the
 * parent gets the comment.
 */
import { useIslemIzni } from '../../../api/useIslemIzni';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { klavyeKapat } from '../../../device/input/klavyeKapat';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { useFormOzu } from '../../../forms/fields/useFormOzu';
import { InputField } from '../../../forms/InputField';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { useUyeBilgileri, useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';

export type BolumYorumYazProps = {
  bolumItem: Partial<HikayeBolum>;
  /** The comment that is answered. */
  ustYorumItem?: HikayeBolumYorum;
  /** `acikMi` is false when the writer has closed the box meanwhile. */
  onBasarili: (yorum: HikayeBolumYorum, acikMi: boolean) => void;
  initialValue?: string;
  /** The comment that is changed. */
  duzenleId?: HikayeBolumYorum['id'];
  autoFocus?: boolean;
  /**
   * Closes the box. Without it there is no cancel button, and the send button appears only once
   * there is text.
   */
  onVazgec?: () => void;
  /** The writer goes to look whether a comment without an answer has arrived. */
  onBak?: () => void;
};

/**
 * The send button shows for shorter texts too; this limit reaches the member through the form's
 * `minUzunluk`.
 */
const EN_KISA = 5;
/**
 * Keeps the quote short: only the top of a long comment is seen, and the rest is cut off.
 */
const alintiBoyu = { maxHeight: 24, overflow: 'hidden' };

function Yanitlanan({ yorum }: { yorum: HikayeBolumYorum }) {
  const { yanitMesaji } = useCeviri('ortak').hikayeYorumYaz;
  return (
    <Kap className="bg-gri rounded-2 ph-3 pv-2 gap-1">
      <Yazi fb fontSize={13}>
        {yanitMesaji(yorum.uye?.kadi ?? '')}
      </Yazi>
      <Kap style2={alintiBoyu}>
        <Metin
          parse={yorum.yorumParse}
          fontSize={13}
          silik
          disableLink
          variant="force-no-kisaltma"
        />
      </Kap>
    </Kap>
  );
}

/** Where a comment on a chapter, or a reply to one, is written. */
export function BolumYorumYaz({
  bolumItem,
  ustYorumItem,
  onBasarili,
  initialValue = '',
  duzenleId = '',
  autoFocus,
  onVazgec,
  onBak,
}: BolumYorumYazProps) {
  const { hikayeYorumYaz, gonder, guncelle, vazgec } = useCeviri('ortak');
  const { resim, adi } = useUyeBilgileri();
  // Checked as soon as the box appears, so a member who may not comment reads the reason instead
  // of writing in vain. Until the check is done the field is shown.
  const izin = useIslemIzni({ islem: 'hikayeYorumYapma', isOnMountKontrol: true });
  const ustYorumId = ustYorumItem?.id ?? '';
  const etiket = ustYorumId ? hikayeYorumYaz.yanitiniz : hikayeYorumYaz.yorumunuz;
  // The phone's back button, or its end, closes the sheet too: the text is there when it opens again.
  const anahtar = `hikayeYorumTaslak${useUyeId()}-${bolumItem.id}-${ustYorumId}-${duzenleId}`;
  // Member 7 has one draft for answering comment 12 of chapter 5 and another for comment 13, since
  // their keys contain `7-5-12` and `7-5-13`. Leaving a part out of the key would mix up texts
  // that belong to different places.
  const [yazi, taslak] = useYaziTaslagi(anahtar, initialValue);
  const gidiyor = !!useGiden(anahtar);
  // True when the draft reports that this very text may have arrived although no answer came. It
  // is not asked while the text is still on its way, nor for an edit, which carries the `id` of an
  // existing comment.
  const ulasmisMi = !gidiyor && !duzenleId && taslak.ulasmisMi(yazi);
  // One address serves all three uses: `ustYorumId` tells a reply from a plain comment, and `id`
  // names the comment that is changed.
  const form = useFormOzu({
    sayfa: 'v2/hikayeler/yorumlar/ekle',
    sutunlar: {
      bolumId: { type: 'hidden' },
      ustYorumId: { type: 'hidden' },
      id: { type: 'hidden' },
      yorum: { type: 'text', baslik: etiket, minUzunluk: EN_KISA },
    },
    initialValues: { bolumId: bolumItem.id, ustYorumId, id: duzenleId },
    onSubmitBasarili: ({ _sonuc }, acikMi) => {
      const yorum = (_sonuc as { yorum?: HikayeBolumYorum } | null | undefined)?.yorum;
      // Without a comment in the answer the draft is kept and the parent hears nothing, so the
      // sheet stays open with the text in it.
      if (!yorum) return;
      // Read from the form, which holds what was sent, whatever the draft holds by now.
      taslak.gonderildi(String(form.getSutunValue('yorum') ?? ''));
      onBasarili(yorum, acikMi);
    },
  });
  const kaydet = () => {
    klavyeKapat('BolumYorumYaz');
    // The field writes to the draft and not to the form, so the form must be given the text before
    // `submit` runs.
    form.setSutunValue('yorum', taslak.oku());
    // Runs under the key that `useGiden` watches above, which locks the field and the cancel
    // button until the sending ends.
    void gidenIslem(anahtar, true, () => taslak.yolla(form.submit));
  };
  // Cancelling empties the draft, except when the text may have arrived already. Then the draft is
  // told that the writer looks for it, and `onBak` leads there. The box closes in both cases.
  const birak = () => {
    if (ulasmisMi) {
      taslak.bakildi();
      onBak?.();
    } else taslak.yaz('');
    onVazgec?.();
  };

  return (
    <Kap className="gap-3">
      {!!ustYorumItem?.id && <Yanitlanan yorum={ustYorumItem} />}
      {izin.isKontrolEdildi && izin.isSorun ? (
        <Kap className="items-center gap-3 p-4">
          <Yazi silik textCenter fontSize={14}>
            {izin.mesaj}
          </Yazi>
          {/* Nothing else closes the sheet. */}
          {onVazgec && (
            <Buton variant="silik" onPress={onVazgec}>
              {vazgec}
            </Buton>
          )}
        </Kap>
      ) : (
        <>
          {ulasmisMi && <CevapsizNotu metin="yorumCevapsiz" />}
          <Kap className="flex-row gap-3">
            <OkurResmi r={resim || varsayilanResimler.profil} w={40} alt={adi} />
            <Kap className="flex-1 bg-gri rounded-4 ph-4 pv-2 min-h-10">
              <InputField
                value={yazi}
                onChangeText={taslak.yaz}
                placeholder={etiket}
                accessTitle={etiket}
                cokluSatir
                autoFocus={autoFocus}
                disabled={gidiyor}
                inputRef={form.refs.current.yorum}
                className="max-h-45"
              />
            </Kap>
          </Kap>
          <Kap className="flex-row justify-end gap-2">
            {onVazgec && (
              <Buton variant="silik" disabled={gidiyor} onPress={birak}>
                {vazgec}
              </Buton>
            )}
            {(!!yazi || !!onVazgec) && (
              <Buton variant={yazi ? 'siyah' : 'gri'} loading={gidiyor} onPress={kaydet}>
                {duzenleId ? guncelle : gonder}
              </Buton>
            )}
          </Kap>
        </>
      )}
    </Kap>
  );
}
