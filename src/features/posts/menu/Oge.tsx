/*
 * Draws one labelled fact as a pill. A plain value is shown as text and copied by a press, while a
 * record gets a label that opens it as JSON in a sheet. The two uses don't compete, since the
 * outer button is switched off whenever there is no text to copy.
 */
import { emptyObject } from '../../../base/emptyObject';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Isaret } from '../../../records/degerler';
import { Dugme } from '../../../ui/Dugme';
import { JsonView } from '../../../ui/JsonView';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { Yazi } from '../../../ui/Yazi';
import { doluMu } from './menuKaydi';

type Props = { baslik?: string; children?: unknown; active?: Isaret; forceBaslik?: Isaret };

/** A fact about a post: a press copies it, or opens it when it is a record. */
export function Oge({ baslik, children: deger, active, forceBaslik }: Props) {
  const ek = useEkMetin();
  const kopyala = useYaziKopyala();
  const kayitMi = !emptyObject(deger);
  // Missing values and objects give an empty text, because String would turn them into 'undefined'
  // or '[object Object]'. The number 0 becomes '0', which is not empty, so a count of zero can
  // still be copied.
  const yazi =
    deger === undefined || deger === null || typeof deger === 'object' ? '' : String(deger);
  // With yazi '12' the press copies 12, and the message repeats the value after the word for
  // copied. For a record noPress is true, which leaves the press to the inner AcilirMenu.
  return (
    <Dugme
      className={`flex-row items-center gap-1 ph-2 pv-1 rounded-full bg-ana ${doluMu(active) ? 'border border-kirmizi' : ''}`}
      noPress={!yazi}
      onPress={() => kopyala(yazi, `${ek('kopyalandi')}: ${yazi} `)}
    >
      <Yazi silik fontSize={14}>{`${baslik}:`}</Yazi>
      {kayitMi ? (
        <AcilirMenu
          icerik={() => (
            <AcilirMenuScroll contentClassName="ph-4">
              <JsonView json={deger} />
            </AcilirMenuScroll>
          )}
        >
          <Yazi fb active fontSize={14}>
            {String(forceBaslik || 'Json')}
          </Yazi>
        </AcilirMenu>
      ) : (
        <Yazi fontSize={14}>{yazi}</Yazi>
      )}
    </Dugme>
  );
}
