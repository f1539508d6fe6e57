import { useCeviri } from '../../lang/useCeviri';
import { useLinkHesapAyarlari } from '../../links/useLinkHesapAyarlari';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

/** Asks the member to confirm the e-mail address. */
export function HesapMenuEpostaOnayi({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const { eposta_onayi_mesaj, eposta_onayla } = useCeviri('ayarlar');
  const ayarlarLinki = useLinkHesapAyarlari();
  const onayla = () => {
    ayarlarLinki({ bolum: 'hesap' }).onPress();
    setHiddenVisible();
  };
  return (
    <Kap className="bg-alinti border border-cizgi-thin rounded-2 p-3 gap-2">
      <Yazi fontSize={15}>{eposta_onayi_mesaj}</Yazi>
      <Kap className="flex-row justify-end">
        <Buton size="small" variant="mavi-cizgi" onPress={onayla}>
          {eposta_onayla}
        </Buton>
      </Kap>
    </Kap>
  );
}
