/*
 * Shows one large button that switches the account between private and public. The present state
 * comes from the member's record, useDurumCevir runs the change, a dialog asks first, and the
 * request is followed by a fresh read of the record.
 */
import { useIstekGet } from '../../../api/useIstekGet';
import { nu } from '../../../base/nu';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { useCeviri } from '../../../lang/useCeviri';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';
import { useDurumCevir } from '../../../ui/button/useDurumCevir';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** Whether everybody sees the member's posts, or only accepted followers. */
export function HesapGizliligi() {
  const m = useCeviri('ayarlar');
  const istekGet = useIstekGet();
  const uyeYenile = useUyeBilgileriYenile();
  const setAlertModal = useSetAlertModal();
  // Until the record is loaded the state is undefined, the press is off and the switch isn't
  // drawn, so no guessed value is shown.
  const hazirMi = useUyeSec(({ uye }) => !!uye._isLoadedAndDolu);
  const kayitliGizliMi = useUyeSec(({ uye }) => nu(uye.isGizli) === 1);
  const { durum, loading, cevir } = useDurumCevir({
    anahtar: 'gizliHesap',
    durum: hazirMi ? kayitliGizliMi : undefined,
    titresim: 'dokunma',
    onBekle: () => {},
    sor: (yeni, onTamam) =>
      setAlertModal({
        baslik: yeni ? m.hesabi_gizle : m.profili_herkese_ac,
        bilgi: yeni ? m.gizli_yap_onay : m.acik_yap_onay,
        onTamam,
      }),
    gonder: async (yeni) => {
      // `isAcik` carries the state of the privacy switch, not of the profile: 1 asks for a private
      // account, 0 for a public one.
      const cevap = await istekGet('v2/uyeler/ayarlar/gizliHesapAyarla', { isAcik: yeni ? 1 : 0 });
      // The record is read again after a refusal too, but then the reply is returned without
      // waiting for it.
      const okuma = uyeYenile('gizli-hesap');
      // A page that opens next goes by the member's record.
      if (!cevap.hata) await okuma;
      return cevap;
    },
  });

  return (
    <Dugme className="p-4 gap-3" onPress={() => void cevir()} noPress={!hazirMi} disabled={loading}>
      {hazirMi && (
        <Kap style2={dokunulmaz}>
          <InputSwitchV2 noPress baslik={m.gizli_hesap} value={durum} disabled={loading} />
        </Kap>
      )}
      {[m.gizli_hesap_bilgi, m.gizli_hesap_bilgi2, m.gizli_hesap_bilgi3].map((bilgi) => (
        <Yazi key={bilgi} silik fontSize={14}>
          {bilgi}
        </Yazi>
      ))}
    </Dugme>
  );
}

// The whole block is the switch.
const dokunulmaz = { pointerEvents: 'none' } as const;
