import { useEffect, useRef, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { useCeviri } from '../../../lang/useCeviri';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** Whether everybody sees the member's posts, or only accepted followers. */
export function HesapGizliligi() {
  const m = useCeviri('ayarlar');
  const istekGet = useIstekGet();
  const uyeYenile = useUyeBilgileriYenile();
  const setAlertModal = useSetAlertModal();
  const hazirMi = useUyeSec(({ uye }) => !!uye._isLoadedAndDolu);
  const kayitliGizliMi = useUyeSec(({ uye }) => nu(uye.isGizli) === 1);
  const [acik, setAcik] = useState(kayitliGizliMi);
  const [gonderiyor, setGonderiyor] = useState(false);
  const mesgulMu = useRef(false);
  useEffect(() => {
    if (hazirMi) setAcik(kayitliGizliMi);
  }, [hazirMi, kayitliGizliMi]);

  const ayarla = useNonReactiveCallback(async (yeni: boolean) => {
    if (mesgulMu.current) return;
    mesgulMu.current = true;
    setAcik(yeni);
    setGonderiyor(true);
    const { hata } = await istekGet('v2/uyeler/ayarlar/gizliHesapAyarla', { isAcik: yeni ? 1 : 0 });
    if (hata) setAcik(kayitliGizliMi);
    uyeYenile('gizli-hesap');
    mesgulMu.current = false;
    setGonderiyor(false);
  });
  const sor = () => {
    const yeni = !acik;
    setAlertModal({
      baslik: yeni ? m.hesabi_gizle : m.profili_herkese_ac,
      bilgi: yeni ? m.gizli_yap_onay : m.acik_yap_onay,
      onTamam: () => void ayarla(yeni),
    });
  };

  return (
    <Dugme className="p-4 gap-3" onPress={sor} noPress={!hazirMi} disabled={gonderiyor}>
      {hazirMi && (
        <Kap style2={dokunulmaz}>
          <InputSwitchV2 noPress baslik={m.gizli_hesap} value={acik} disabled={gonderiyor} />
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
