/*
 * Gives a list a mode in which rows can be ticked. The hook holds the mode, the chosen ids and a
 * busy flag, and returns the buttons together with a wrapper for the rows. A press on a wrapped
 * row adds or removes its id, and the ids go as one string to the `islemler` callback, which
 * builds the action sheet. Through `islemRef` a parent can read and set the same mode and choice.
 */
import { type ReactNode, type RefObject, useEffect, useImperativeHandle, useState } from 'react';
import { useCeviri } from '../lang/useCeviri';
import { useMesajHata } from '../state/message/useMesaj';
import { useSetAlertModal } from '../state/message/useSetAlertModal';
import { Buton } from '../ui/button/Buton';
import { Dugme } from '../ui/Dugme';
import { IkonMtRadioCheckedBos, IkonMtRadioNoCheckedBos } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';

type Id = string | number;

export type ListeDuzenleIslemleri = {
  setSecililer: (ids: Id[]) => void;
  setDuzenleModu: (acik: boolean) => void;
  getDuzenleModu: () => boolean;
  getSecililer: () => Id[];
};

type Istek = {
  /** Builds the sheet of actions on the chosen rows. */
  islemler: (kayit: {
    setHiddenVisible: () => void;
    /**
     * In the order of ticking, joined by commas: 7 ticked before 4 gives `7,4`.
     */
    ids: string;
    isLoading: boolean;
    setIsLoading: (calisiyor: boolean) => void;
    secililerBosalt: () => void;
  }) => ReactNode;
  islemRef?: RefObject<ListeDuzenleIslemleri | null>;
  xIcerigiBaslik: string;
  noIcerikBaslik: string;
  /**
   * Checked at a press on a row; ids set through `islemRef` are not held to it. Left out, there is
   * no upper bound.
   */
  maxSecili?: number;
  isActive?: boolean;
};

type SatirProps = {
  children?: ReactNode;
  duzenleModu: boolean;
  secili: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * The same wrappers stand around `children` in both modes, and the mark before them leaves an
 * empty slot when it is not drawn, so React keeps the contents mounted. In edit mode a transparent
 * layer lies over the contents, so that a press reaches the row and not a link or button inside
 * it.
 */
function SecilirSatir({ children, duzenleModu, secili, disabled, onPress }: SatirProps) {
  const classlar = [
    'w-full flex-row items-center',
    duzenleModu && !secili && 'active:bg-button-selected hover:bg-button-hover',
    'text-siyah',
    duzenleModu && secili && 'bg-mavi-silik',
  ];
  const Isaret = secili ? IkonMtRadioCheckedBos : IkonMtRadioNoCheckedBos;
  return (
    <Dugme
      className={classlar.filter(Boolean).join(' ')}
      // Another kind of view, or in the preview another role, would build the row anew.
      noButtonRole
      disabled={disabled || !duzenleModu}
      onPress={duzenleModu ? onPress : undefined}
    >
      {duzenleModu && (
        <Kap className="flex-center pl-4">
          <Isaret fontSize={20} />
        </Kap>
      )}
      <Kap className="flex-1">
        {children}
        {duzenleModu && <Kap className="bg-transparent z-index-1 absolute left top wh-full" />}
      </Kap>
    </Dugme>
  );
}

/**
 * Up to this many ticks are dropped without a question: with 2 the mode closes at once, with 3 an
 * alert asks first.
 */
const SORMADAN_KAPANAN = 2;
/**
 * One shared array, so that emptying a choice that is already empty sets the same value and causes
 * no new state. It must not be changed in place.
 */
const bos: Id[] = [];

/** Lets the reader tick rows of a list and act on all of them at once. */
export function useListeDuzenle({
  islemler,
  islemRef,
  xIcerigiBaslik,
  noIcerikBaslik,
  maxSecili,
  isActive = false,
}: Istek) {
  const { liste } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const setAlertModal = useSetAlertModal();
  const [duzenleModu, setDuzenleModu] = useState(false);
  const [secililer, setSecililer] = useState(bos);
  // The hook only hands out the setter; the action or the list turns it on and off. While it is
  // true the menu is disabled, but rows can still be ticked.
  const [calisiyor, setCalisiyor] = useState(false);

  // The getters answer with the values of the render that made them, so the handle is rebuilt when
  // either changes. Right after a setter call they still give the old value.
  useImperativeHandle(
    islemRef,
    () => ({
      setSecililer,
      setDuzenleModu,
      getDuzenleModu: () => duzenleModu,
      getSecililer: () => secililer,
    }),
    [duzenleModu, secililer],
  );

  const bitir = () => {
    setSecililer(bos);
    setDuzenleModu(false);
  };
  // A list that is no longer active loses its ticks without the question, and comes back outside
  // edit mode.
  useEffect(() => {
    if (isActive) return;
    setSecililer(bos);
    setDuzenleModu(false);
  }, [isActive]);

  const bittiBasildi = () => {
    if (secililer.length <= SORMADAN_KAPANAN) return bitir();
    setAlertModal({
      baslik: liste.dKapat,
      bilgi: liste.dKapatBilgi,
      tamamYazisi: liste.kapat,
      onTamam: bitir,
    });
  };

  const onPressItem = (id: Id) => {
    // Removal is tested before the limit, so a full choice can still be reduced: with a limit of 3
    // and three ticked, a fourth row brings the message, while a ticked one is taken off. Ids are
    // compared strictly, so 7 and `'7'` count as two different rows.
    if (secililer.includes(id)) setSecililer(secililer.filter((biri) => biri !== id));
    else if (maxSecili !== undefined && secililer.length >= maxSecili) {
      mesajHata(liste.enfazla(maxSecili, noIcerikBaslik));
    } else setSecililer([...secililer, id]);
  };
  const isActiveItem = (id: Id) => secililer.includes(id);

  const sayi = secililer.length;
  const secildi = liste.secildi(sayi, xIcerigiBaslik);
  const butonlar = duzenleModu ? (
    <>
      <AcilirMenu
        baslik={secildi}
        disabled={calisiyor || !sayi}
        hitSlop={6}
        icerik={({ setHiddenVisible }) =>
          islemler({
            setHiddenVisible,
            ids: secililer.join(','),
            isLoading: calisiyor,
            setIsLoading: setCalisiyor,
            // What was ticked while the action ran stays ticked.
            secililerBosalt: () =>
              setSecililer((simdi) => simdi.filter((id) => !secililer.includes(id))),
          })
        }
      >
        <Buton size="small" variant="text" loading={calisiyor}>
          {sayi ? secildi : liste.secildi0(noIcerikBaslik)}
        </Buton>
      </AcilirMenu>
      <Buton size="small" variant="text" onPress={bittiBasildi}>
        {liste.bitti}
      </Buton>
    </>
  ) : (
    <Buton size="small" variant="text" onPress={() => setDuzenleModu(true)}>
      {liste.duzenle}
    </Buton>
  );

  return {
    butonlar: isActive ? butonlar : null,
    duzenleModu,
    onPressItem,
    isActiveItem,
    // Carries the mode and the choice of the current render, so a list has to draw its rows again
    // with the new function after a tick.
    renderItem: ({
      children,
      id,
      disabled,
    }: {
      children?: ReactNode;
      id: Id;
      disabled?: boolean;
    }) => (
      <SecilirSatir
        duzenleModu={duzenleModu}
        secili={isActiveItem(id)}
        disabled={disabled}
        onPress={() => onPressItem(id)}
      >
        {children}
      </SecilirSatir>
    ),
    topluIslemLoading: calisiyor,
    setTopluIslemLoading: setCalisiyor,
  };
}
