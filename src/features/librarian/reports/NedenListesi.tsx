/*
 * Turns the result of useBildirmeNedenleri into one of three views: a loading sign, a message with
 * a button that loads again, or the question with a button for each reason. It keeps no state of
 * its own. The parent calls the hook, passes its result in as durum and receives the chosen reason
 * through sec.
 */
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { DynamicModalScroll } from '../../../ui/sheet/DynamicModalScroll';
import { Yazi } from '../../../ui/Yazi';
import type { SikayetNedeni, useBildirmeNedenleri } from './useBildirmeNedenleri';

type Props = {
  /**
   * Taken from the hook's return type, so the two can't drift apart unnoticed.
   */
  durum: ReturnType<typeof useBildirmeNedenleri>;
  soru: string;
  kalinSoru?: boolean;
  /** Explanations take one line each. */
  kisaBilgi?: boolean;
  /**
   * Gets the whole reason. Its id and baslik are optional, so the receiver must cope with either
   * missing.
   */
  sec: (neden: SikayetNedeni) => void;
};

/** Reasons to report something for, one of which the member chooses. */
export function NedenListesi({ durum, soru, kalinSoru, kisaBilgi, sec }: Props) {
  // An empty array still counts as loaded: it shows the question with no buttons, while a missing
  // nedenler shows the message. A reason without an id is keyed by its position.
  const { yukleniyor, hataMesaji, nedenler, yukle } = durum;
  return (
    <DynamicModalScroll className="flex-1" contentClassName="pb-20 grow-1">
      {yukleniyor && <Yukleniyor className="pv-25" />}
      {!yukleniyor && !nedenler && (
        <MesajYaz bilgi={hataMesaji} butonOnPress={() => void yukle()} />
      )}
      {!yukleniyor && nedenler && (
        <Kap className="p-4 gap-3">
          <Yazi fb={kalinSoru} fontSize={18} className="mb-1">
            {soru}
          </Yazi>
          {nedenler.map((neden, sira) => (
            <Dugme
              key={neden.id ?? sira}
              className="p-4 rounded-4 border border-cizgi hover:bg-button-hover active:bg-button-selected"
              onPress={() => sec(neden)}
            >
              <Yazi fb tekSatir fontSize={18}>
                {neden.baslik}
              </Yazi>
              {!!neden.bilgi && (
                <Yazi silik fontSize={16} tekSatir={kisaBilgi} className="mt-1">
                  {neden.bilgi}
                </Yazi>
              )}
            </Dugme>
          ))}
        </Kap>
      )}
    </DynamicModalScroll>
  );
}
