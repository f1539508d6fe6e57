/*
 * Draws the page for a new group as a form described by a config: where to send it, its two fields
 * and what to do with the answer. The chosen members travel from the form's values into a state
 * and from there into the search of the picker, so the config is built anew when the choice
 * changes. After a success the conversation is announced, the page ends and the group opens.
 * Visitors are asked to sign in instead.
 */
import { useMemo, useState } from 'react';
import { InputIcerik } from '../../../forms/content/InputIcerik';
import { FormOzu } from '../../../forms/fields/FormOzu';
import type { FormConfig } from '../../../forms/fields/formConfig';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useLinkMesajlarKonusmaDetay } from '../../../links/useLinkMesajlarKonusmaDetay';
import type { Konusma } from '../../../records/konusma';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';

/** Begins a group with readers who follow each other. */
export function YeniGrup() {
  const m = useCeviri('ortak');
  const ziyaretciMi = useZiyaretciMi();
  const bitir = useEkraniBitir();
  const konusmaLinki = useLinkMesajlarKonusmaDetay();
  const konusmaDegisti = useSetKonusmaDegisim();
  const [haricUyeler, setHaricUyeler] = useState('');
  const config = useMemo<FormConfig>(
    () => ({
      sayfa: 'v2/mesajlar/gruplar/yeni',
      required: true,
      submitText: m.formRender.gonder,
      sutunlar: {
        baslik: {
          type: 'text',
          baslik: m.baslik,
          placeholder: m.baslikPlaceholder,
          initialValue: '',
        },
        uyeler: {
          type: 'custom',
          baslik: m.uyeler,
          initialValue: '',
          // The form lends its `onChange` to the picker, whose text becomes the value of `uyeler`.
          // The search also gets the present choice and is limited to mutual followers.
          component: ({ onChange, disabled, baslik, required }) => (
            <InputIcerik
              turu="uyeler"
              baslik={baslik}
              required={required}
              disabled={disabled}
              placeholder={m.sadeceTakiplerinizEkleyebilirsiniz}
              modalBaslik={m.uyeSecimi}
              aramaEkParams={{ haricUyeler, sadeceKarsilikliTakiplestiklerim: '1' }}
              onChangeText={onChange}
            />
          ),
        },
      },
      taslak: { yer: 'grup', alanlar: ['baslik'], cevapsizNotu: 'grupCevapsiz' },
      // `String(undefined)` would give the word 'undefined', hence the empty text. Typing a title
      // calls this too, but an equal text changes no state and leaves the config as it is.
      onChangeValues: (degerler) => setHaricUyeler(String(degerler.uyeler ?? '')),
      onSubmitSonuclandi: (cevap) => {
        const konusma = cevap._sonuc?.konusma as Konusma | undefined;
        // After an error, or without a conversation, the page stays open with the form.
        if (cevap.hataTuru || !konusma) return;
        // `arsiv` matters to the list of conversations: a change with '0' for which it has no row
        // counts there as missing from the main folder, and the list is read again.
        konusmaDegisti({ konusmaid: konusma.konusmaid, arsiv: '0' });
        // Opening is given to `bitir` as a function, so that leaving this page and going to the
        // conversation are settled in one place.
        bitir({ ac: () => konusmaLinki({ konusma }).onPress() });
      },
    }),
    [m, haricUyeler, bitir, konusmaLinki, konusmaDegisti],
  );
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={m.yeniGrup} />
      {ziyaretciMi ? (
        <MesajYazGirisYap />
      ) : (
        <CrossContentBase contentClassName="p-4">
          <FormOzu config={config} />
        </CrossContentBase>
      )}
    </Kap>
  );
}
