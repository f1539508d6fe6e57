/*
 * Shows the member's address with a link to the screen that replaces it, and below that either a
 * note that it is confirmed or the field and two buttons that confirm it. The work lies in
 * useEpostaOnayi: the typed code goes into its ref, and the buttons call its `gonder` and
 * `onayla`. Merely drawing this block can send a mail, since that hook asks for one by itself when
 * the address is unconfirmed.
 */
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useEpostaOnayi } from './useEpostaOnayi';

/** The member's address and its confirmation. */
export function EpostaAyarlari() {
  const { yeni_eposta_bilgi, yeni_eposta_onay_kodu } = useCeviri('ayarlar');
  const ek = useEkMetin();
  const email = useUyeSec(({ uye }) => uye.email);
  const yeniEpostaLinki = useLinkSabitEkran('YeniEposta');
  // `onay` keeps the two refs and the two actions. The confirm button is given `loading` but not
  // `disabled`; the hook's own guard answers a second press.
  const { onayliMi, gonderiliyor, onaylaniyor, ...onay } = useEpostaOnayi();
  return (
    <Kap className="ph-4 pt-4 gap-3">
      <Yazi fb fontSize={18}>
        {ek('epostaAyarlari')}
      </Yazi>
      <Yazi silik>{yeni_eposta_bilgi}</Yazi>
      <Kap className="flex-row items-center justify-between gap-2">
        <Yazi className="shrink-1">
          <Yazi fb>{`${ek('epostaAdresiniz')} `}</Yazi>
          {email}
        </Yazi>
        <Dugme onPress={yeniEpostaLinki()} hitSlop={12}>
          <Yazi fb color="mavi">
            {ek('degistir')}
          </Yazi>
        </Dugme>
      </Kap>
      {onayliMi ? (
        <Yazi color="yesil">{ek('epostaOnayli')}</Yazi>
      ) : (
        <>
          <Input
            baslik={yeni_eposta_onay_kodu}
            inputFieldRef={onay.alanRef}
            onChangeText={(kod) => {
              // Held in a ref, so typing draws nothing anew here; `onayla` reads it at the moment
              // of the press.
              onay.kodRef.current = kod;
            }}
            disabled={onaylaniyor}
          />
          <Yazi color="kirmizi">{ek('epostaOnaysiz')}</Yazi>
          <Kap className="flex-row flex-wrap justify-end gap-2">
            <Buton
              size="small"
              variant="mavi"
              loading={gonderiliyor}
              disabled={gonderiliyor || onaylaniyor}
              onPress={() => void onay.gonder()}
            >
              {ek('onayTekrarGonder')}
            </Buton>
            <Buton size="small" loading={onaylaniyor} onPress={() => void onay.onayla()}>
              {ek('onayla')}
            </Buton>
          </Kap>
        </>
      )}
    </Kap>
  );
}
