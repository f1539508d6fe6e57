/*
 * Puts fields under strain: a question and an answer too long for one line, a text of many lines,
 * and a form inside a sheet. The fields outside the sheet have fixed values and no handler for
 * changes.
 */
import { FormV2 } from '../forms/columns/FormV2';
import { formSatirMin, formV2Sutun } from '../forms/columns/formV2Sutun';
import { Input } from '../forms/Input';
import { Buton } from '../ui/button/Buton';
import { Kap } from '../ui/Kap';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../ui/sheet/AcilirMenuScroll';

/**
 * One sentence four times over, without line breaks, so the lines come from wrapping alone.
 */
const uzunYazi =
  'Bu alana yazılan metin çok uzun olabilir; kutu onunla birlikte büyür ve hiçbir sözcük gözden kaybolmaz. '.repeat(
    4,
  );
/**
 * Handed to `FormV2` uncalled, so the columns are not built when this module loads.
 */
const sutunlar = () => [
  formSatirMin({ sutun: 'neden', baslik: 'Neden bildiriyorsunuz?', required: true }),
  formV2Sutun({ sutun: 'aciklama', baslik: 'Açıklama', cokluSatir: true, maxUzunluk: 250 }),
  formV2Sutun({ sutun: 'tarih', baslik: 'Ne zaman oldu?', type: 'dateV3' }),
];

export const baslik = 'Fields with long texts, and in a sheet';

/**
 * The first value has 67 characters against a `maxUzunluk` of 40, so that sample stands beyond its
 * limit.
 */
export default function CekmecedeForm() {
  return (
    <>
      <Input
        baslik="Bir satıra sığmayacak kadar uzun bir soru, yanıtı ise bir o kadar kısa"
        baslikNoTekSatir
        required
        value="Bir satıra sığmayan tek satırlık bir yanıt, sonuna kadar okunabilir"
        maxUzunluk={40}
        bilgi="Yanıtınızın altında, sayacın yanında duran uzun bir açıklama satırı"
        bilgiTuru="hata"
      />
      <Input baslik="Uzun yazı" cokluSatir value={uzunYazi} />
      <AcilirMenu
        baslik="Bildir"
        nativeIsHasInput
        icerik={() => (
          <AcilirMenuScroll>
            <FormV2 noKapsayici sutunlar={sutunlar} submitUrl="ornekForm" />
          </AcilirMenuScroll>
        )}
      >
        <Kap className="flex-row">
          <Buton variant="cizgi" noPress>
            Form in a sheet
          </Buton>
        </Kap>
      </AcilirMenu>
    </>
  );
}
