/*
 * Lets a member write an application, or shows how an earlier one stands. The hook holds all the
 * state and talks to the service; this page only picks one of three views from it. A message comes
 * before anything else, then the spinner, and the form appears only when the enquiry has ended
 * without a message. The button under a message tries again if no answer came, and otherwise
 * offers to withdraw the application.
 */
import { nu } from '../../../base/nu';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { BilgiKutusu } from '../../../ui/page/BilgiKutusu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { IcerikBase } from '../IcerikBase';
import { useKutuphanecilikBasvurusu } from './useKutuphanecilikBasvurusu';

/** A member asks to become a librarian. */
export function KutuphanecilikBasvur() {
  const { aciklama, yenidenDene } = useCeviri('ortak');
  const ek = useEkMetin();
  // The hook empties `mesaj` whenever it loads again, so after sending or withdrawing the spinner
  // takes over by itself. Withdrawing needs an application id: with none, or 0, the message box
  // gets no `onTamam`.
  const b = useKutuphanecilikBasvurusu();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={ek('kutuphanecilikBasvurusu')} />
      {!!b.mesaj && (
        <BilgiKutusu
          ustBosluk
          bilgi={b.mesaj}
          {...(b.cevapsiz
            ? { tamamYazisi: yenidenDene, onTamam: b.yenidenDene }
            : {
                tamamYazisi: ek('basvurumuKaldir'),
                onTamam: nu(b.basvuruId) ? b.kaldirmayiSor : undefined,
              })}
        />
      )}
      {!b.mesaj && b.loading && <Yukleniyor className="pv-25" />}
      {!b.mesaj && !b.loading && (
        <CrossContentBase>
          <IcerikBase altBosluk ustBosluk>
            <Input
              baslik={aciklama}
              bilgi={ek('basvuruBilgi')}
              cokluSatir
              className="min-h-25"
              autoFocus
              value={b.aciklama}
              onChangeText={b.setAciklama}
            />
            <Buton
              className="mt-4 self-end"
              disabled={b.gonderiyor}
              loading={b.gonderiyor}
              onPress={() => void b.basvur()}
            >
              {ek('basvuruYap')}
            </Buton>
          </IcerikBase>
        </CrossContentBase>
      )}
    </Kap>
  );
}
