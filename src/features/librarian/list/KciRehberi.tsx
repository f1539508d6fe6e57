/*
 * Draws a fixed page of Turkish text that thanks the librarians, names the guide's writer and
 * leads to the guide. The address and the writer are read from the settings once, when the module
 * loads, so the page has nothing to wait for. Pressing the writer's name opens a reader link;
 * pressing the button goes through the outside-link hook, which is also given the setter of a
 * notification dot.
 */
import { ayarlar } from '../../../base/config/ayarlar';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { useLinkDisDirekt } from '../../../nav/links/useLinkDisDirekt';
import { useLinkOkur } from '../../../nav/links/useLinkOkur';
import { noktalar } from '../../../state/noktalar';
import { useNokta } from '../../../state/useNokta';
import { Dugme } from '../../../ui/Dugme';
import { IkonDisLink } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

const { rehberUrl, rehberYazari } = ayarlar;
/**
 * Later keys win in an object spread, so `adi`, `resim` and `silinme` have these values whatever
 * the settings hold, while the `kadi` shown below still comes from the settings. Built outside the
 * component, so every render passes the same object.
 */
const yazar = { ...rehberYazari, adi: '', resim: '', silinme: '0' };

/** Welcomes librarians and leads to their guide. */
export function KciRehberi() {
  const okurLinki = useLinkOkur();
  const disLink = useLinkDisDirekt();
  // Only the second element is taken, because the page does not show the dot's state. The function
  // is not called here but handed to `disLink` together with the address.
  const [, goruldu] = useNokta(noktalar.kciRehberi);
  return (
    <Kap className="w-full flex-1 bg-ana">
      <UstMenu baslik="Kütüphanecilik Rehberi" />
      <Scroll contentClassName="p-4 gap-4">
        <Yazi>Merhaba değerli kütüphanecilerimiz.</Yazi>
        <Yazi>
          Şu ana kadarki değerli emekleriniz için çok teşekkür ederiz. Kütüphanecilik sistemimizde
          arayüzümün daha kolay ve anlaşılır olması için sürekli olarak çalışmalarımız devam ediyor.
        </Yazi>
        <Yazi>
          {'Bu rehber moderatörümüz '}
          <YaziLink noTextClass active onPress={okurLinki({ okur: yazar })}>
            {kadiYazisi(yazar.kadi)}
          </YaziLink>
          {
            " tarafından gönüllü olarak hazırlanmış olup, pek yakında rehberimiz Lirevo'ya taşınacaktır."
          }
        </Yazi>
        <Yazi>
          Bu rehberde kitap ekleme, yazar ekleme ile ilgili detaylar ve yıllardır topluluğumuzla
          beraber aldığımız ortak kararlar bulunmaktadır. Lütfen herhangi bir işlem yapmadan önce
          rehberimizi gözden geçiriniz.
        </Yazi>
        <Kap className="flex-row">
          <Dugme
            className="flex-row items-center gap-4 rounded-4 border border-cizgi ph-4 pv-3 max-w-full active:bg-button-selected"
            onPress={disLink(rehberUrl, goruldu)}
          >
            <IkonDisLink fontSize={30} />
            <Kap className="shrink-1">
              <Yazi fb>Rehberi Aç</Yazi>
              <Yazi tekSatir color="mavi" fontSize={13}>
                {rehberUrl}
              </Yazi>
            </Kap>
          </Dugme>
        </Kap>
      </Scroll>
    </Kap>
  );
}
