/*
 * Lists a reader's topics in one row that scrolls sideways, shortened until the viewer asks for
 * the rest. `acikMi` goes one way, from closed to open; the row closes again when the component is
 * mounted anew, which `OkurBilgiler` brings about by its key. A press on a topic passes the
 * reader's `kadi` along with it to the link.
 */
import { useState } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKonu } from '../../../../links/useLinkKonu';
import { KonuResim } from '../../../../media/KonuResim';
import type { Konu } from '../../../../records/konu';
import { Dugme } from '../../../../ui/Dugme';
import { IkonMtNoktalarYatay } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Scroll } from '../../../../ui/Scroll';
import { Yazi } from '../../../../ui/Yazi';
import { okurBlgiItemFntSize } from './okurBilgiOlculeri';

/**
 * The two limits differ so that the button stands for at least two hidden topics. With 4 topics
 * all are shown; with 5, the first 3 and the button.
 */
const HEPSI = 4;
const ILKLER = 3;

/** The topics that a reader writes about. */
export function OkurBilgilerKonular({ konular, kadi }: { konular: Konu[]; kadi?: string }) {
  const { konular: baslik, hepsiniGoster } = useCeviri('ortak');
  const konuLinki = useLinkKonu();
  const [acikMi, setAcikMi] = useState(false);
  const kisaMi = !acikMi && konular.length > HEPSI;
  // The negative right margin lets the row run past its container's edge while scrolling, and the
  // `pr-4` inside gives the last item that space back.
  return (
    <Kap className="flex-row items-center gap-2">
      <Yazi silik fontSize={okurBlgiItemFntSize}>
        {baslik}
      </Yazi>
      <Kap className="flex-1 mr-eksi-4">
        <Scroll horizontal scrollCubukGizle>
          <Kap className="flex-row items-center gap-3 pr-4">
            {(kisaMi ? konular.slice(0, ILKLER) : konular).map((konu) => (
              <Dugme
                key={konu.id}
                className="flex-row items-center gap-1 active:opacity-50__i"
                hitSlop={{ top: 12, bottom: 12 }}
                onPress={konuLinki({ item: konu, uye: kadi })}
              >
                <KonuResim konu={konu} width={18} />
                <Yazi fb silik fontSize={okurBlgiItemFntSize}>
                  {konu.adi}
                </Yazi>
              </Dugme>
            ))}
            {kisaMi && (
              <Dugme
                className="ph-2 active:opacity-50__i"
                hitSlop={12}
                accessTitle={hepsiniGoster}
                onPress={() => setAcikMi(true)}
              >
                <IkonMtNoktalarYatay silik fontSize={18} />
              </Dugme>
            )}
          </Kap>
        </Scroll>
      </Kap>
    </Kap>
  );
}
