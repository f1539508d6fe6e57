import { nu } from '../../../base/nu';
import { Input } from '../../../forms/Input';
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
  const b = useKutuphanecilikBasvurusu();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Kütüphanecilik Başvurusu" />
      {!!b.mesaj && (
        <BilgiKutusu
          ustBosluk
          bilgi={b.mesaj}
          tamamYazisi="BAŞVURUMU KALDIR"
          onTamam={nu(b.basvuruId) ? b.kaldirmayiSor : undefined}
        />
      )}
      {!b.mesaj && b.loading && <Yukleniyor className="pv-25" />}
      {!b.mesaj && !b.loading && (
        <CrossContentBase>
          <IcerikBase altBosluk ustBosluk>
            <Input
              baslik="Açıklama"
              bilgi="Lütfen en az birkaç cümleden oluşan ve Lirevo'da neden kütüphaneci olmak istediğinizi açıklayan bir başvuru yazısı yazın."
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
              BAŞVURU YAP
            </Buton>
          </IcerikBase>
        </CrossContentBase>
      )}
    </Kap>
  );
}
