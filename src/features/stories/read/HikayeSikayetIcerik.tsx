/*
 * Lets the member pick a reason, explain it and send both for a story or a chapter. The reasons
 * come from `useHikayeSikayetSebepler` with their own loading and retry, while the choice, the
 * text, the draft and the sending belong to the form of `useFormOzu`. Picking a reason folds the
 * list to that one entry, and pressing it again brings the others back.
 */
import { useFormOzu } from '../../../forms/fields/useFormOzu';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { useHikayeSikayetSebepler } from './useHikayeSikayetSebepler';

export type HikayeSikayetIcerikProps = {
  hikayeId?: Sayi;
  /** Without it the story as a whole is reported. */
  bolumId?: Sayi;
  /** After a report that the service took, while the sheet is still open. */
  onTamam?: () => void;
};

/**
 * An id that was left out becomes an empty string, so neither the request nor the name of the
 * draft holds `undefined`.
 */
export function HikayeSikayetIcerik({
  hikayeId = '',
  bolumId = '',
  onTamam,
}: HikayeSikayetIcerikProps) {
  const { aciklama, gonder } = useCeviri('ortak');
  const ek = useEkMetin();
  const { sebepler, loading, yukle } = useHikayeSikayetSebepler();
  // The ids travel as `queryData` beside the two fields. They are in the draft's name too, which
  // keeps the drafts of different chapters apart: story 12 without a chapter gives
  // `hikayeSikayet12-`, with chapter 5 `hikayeSikayet12-5`. Only the explanation is listed for the
  // draft, not the reason.
  const form = useFormOzu({
    sayfa: 'v2/hikayeler/sikayetEt',
    queryData: { hikayeId, bolumId },
    required: true,
    sutunlar: {
      sebepId: { baslik: ek('sikayetSebebi'), onBosMesaj: ek('sikayetSebebiSecin') },
      aciklama: { type: 'text', baslik: aciklama },
    },
    taslak: { yer: `hikayeSikayet${hikayeId}-${bolumId}`, alanlar: ['aciklama'] },
    onSubmitBasarili: (_cevap, acikMi) => {
      // `onTamam` closes the sheet, so there is nothing left for it to do once the sheet is gone.
      if (acikMi) onTamam?.();
    },
  });
  // Both sides are compared as strings, because an id can be a number or a string: a chosen 3 is
  // kept as "3" and finds either form.
  const secili = String(form.getSutunValue('sebepId') || '');
  const gorunenler = secili ? sebepler?.filter(({ id }) => String(id) === secili) : sebepler;
  return (
    <AcilirMenuScroll contentClassName="ph-4 gap-4">
      <Kap>
        <Yazi fb className="pb-2">
          {ek('sikayetSebebi')}
        </Yazi>
        {loading && <Yukleniyor />}
        {!loading && !sebepler && <MesajYaz noMenuIci butonOnPress={yukle} />}
        {gorunenler?.map(({ id, baslik, aciklama: bilgi }, sira) => (
          <AcilirMenuItem
            key={id}
            title={baslik}
            bilgi={bilgi}
            active={!!secili}
            className={`rounded-none border-b border-cizgi ${sira ? '' : 'border-t'}`}
            onPress={() => form.setSutunValue('sebepId', secili ? '' : String(id))}
          />
        ))}
      </Kap>
      <Input
        baslik={aciklama}
        required
        placeholder={ek('sikayetiAciklayin')}
        cokluSatir
        className="min-h-25"
        disabled={form.submiting}
        value={String(form.getSutunValue('aciklama') || '')}
        onChangeText={form.setSutuns.current.aciklama}
        inputFieldRef={form.refs.current.aciklama}
        onSubmitEditing={() => void form.submit()}
      />
      <Buton variant="gri" loading={form.submiting} onPress={() => void form.submit()}>
        {gonder}
      </Buton>
    </AcilirMenuScroll>
  );
}
