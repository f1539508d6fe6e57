/*
 * Lets a member choose one topic from a sheet or from suggestions, and clear it again. The shown
 * topic is kept here and starts from `secili`; choices from the sheet, the suggestions or the ref
 * take the same path through `itemSec`, which shows the topic and tells the owner. Suggestions are
 * fetched on mount, whether or not a topic is chosen.
 */
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { doluOgeler } from '../../base/doluOgeler';
import { nu } from '../../base/nu';
import { refiObjYap } from '../../base/odak';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { KonuResim } from '../../media/KonuResim';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Konu } from '../../records/konu';
import { Dugme } from '../../ui/Dugme';
import { IkonMtCarpi, IkonSiralaAsagi } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { yaziKisalt } from '../../ui/text/yaziKisalt';
import { Yazi } from '../../ui/Yazi';
import { useGosterilenDeger } from '../useGosterilenDeger';
import { InputKonuSecimi } from './InputKonuSecimi';
import { KonuOnerileri } from './KonuOnerileri';

export type KonuIslemRef = RefObject<{
  /** Opens the topic sheet. */
  focus?: () => void;
  /** Chooses a topic as a tap would. */
  itemSec?: (konu: Konu) => void;
} | null>;

export type InputKonuFieldProps = {
  /** The topic chosen at the start, or by the owner since. */
  secili?: Konu | null;
  /** Hears the topic's id, or the empty text, and the topic itself. */
  onChangeText?: (id: Konu['id'], konu?: Konu) => void;
  /**
   * Takes presses off the whole field, the clear button and the suggestions included, through the
   * class on the outer frame.
   */
  disabled?: boolean;
  islemRef?: KonuIslemRef;
  className?: string;
};

const EN_UZUN_AD = 20;

function InputKonuFieldHam({
  secili,
  onChangeText,
  disabled = false,
  islemRef,
  className = '',
}: InputKonuFieldProps) {
  const m = useCeviri('ortak');
  const apiGet = useApiGet();
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const [konu, setKonu] = useGosterilenDeger(secili);
  // Undefined until the reply is in, and the suggestions' place is drawn meanwhile; an empty list
  // removes it.
  const [oneriler, setOneriler] = useState<Konu[]>();
  const seciliId = secili?.id;

  // Clearing is heard as '' with no topic, and null never reaches the owner as a topic.
  const bildir = useNonReactiveCallback((yeni?: Konu | null) =>
    onChangeText?.(yeni?.id ?? '', yeni ?? undefined),
  );
  const seciliyiBildir = useNonReactiveCallback(() => bildir(secili));
  // Tells the owner of a topic it has set itself, at the start and when its id changes. A new
  // object with the same id is not reported again, nor is a missing id. An owner that passes a
  // choice back as `secili` hears of it twice, so `onChangeText` must bear repeats.
  useEffect(() => {
    if (nu(seciliId)) seciliyiBildir();
  }, [seciliId, seciliyiBildir]);

  const onerileriCek = useNonReactiveCallback(async () => {
    const { konular } = await apiGet<ApiCevabi & { konular?: Konu[] | null }>(
      'konularV2',
      {},
      false,
      true,
    );
    setOneriler(doluOgeler(konular));
  });
  // `void` drops the promise, since React accepts only a cleanup function or nothing from an
  // effect.
  useEffect(() => void onerileriCek(), [onerileriCek]);

  const itemSec = useNonReactiveCallback((yeni: Konu) => {
    setKonu(yeni);
    bildir(yeni);
  });
  const birak = () => {
    setKonu(undefined);
    bildir();
  };
  useEffect(() => {
    if (!refiObjYap(islemRef)) return;
    const focus = () => {
      menuRef.current?.setVisible();
      return true;
    };
    // Adds to the object on the ref instead of replacing it, so other entries there stay.
    Object.assign(islemRef.current, { focus, itemSec });
  }, [islemRef, itemSec]);

  // The clear button needs a topic and the suggestions need none, so the two are not shown
  // together.
  return (
    <Kap className={`w-full gap-2 ${disabled ? 'pointer-events-none' : ''} ${className}`}>
      <Kap className="flex-row items-center gap-2">
        <AcilirMenu
          className="flex-1 flex-row items-center gap-2 min-h-10 active:opacity-65__i"
          baslik={m.konuSecimi}
          islemRef={menuRef}
          disabled={disabled}
          nativeIsHasInput
          icerik={(menu) => <InputKonuSecimi {...menu} onSecildiItem={itemSec} />}
        >
          {!!konu && <KonuResim konu={konu} width={28} />}
          <Yazi fb>{konu ? yaziKisalt(konu.adi, EN_UZUN_AD) : m.konuSecimi}</Yazi>
          <IkonSiralaAsagi silik={disabled} />
        </AcilirMenu>
        {!!konu && (
          <Dugme className="p-2" onPress={birak} accessTitle={m.temizle} hitSlop={8}>
            <IkonMtCarpi fontSize={16} silik />
          </Dugme>
        )}
      </Kap>
      {!konu && (!oneriler || oneriler.length > 0) && (
        <KonuOnerileri konular={oneriler} onSecildi={itemSec} />
      )}
    </Kap>
  );
}

/** Shows the chosen topic and opens the sheet to choose another. */
export const InputKonuField = memo(InputKonuFieldHam);
