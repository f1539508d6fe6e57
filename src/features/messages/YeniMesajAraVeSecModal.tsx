/*
 * Joins two sheets: a quick search for a reader, and the new message to the one chosen. The choice
 * is kept in `okur`, which mounts the second sheet; a short timer opens it through `yeniMesajRef`,
 * and closing it clears `okur` and so unmounts it.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { HizliAramaModal } from '../../forms/search/HizliAramaModal';
import type { AramaEkParams } from '../../forms/search/useApiArama';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import type { Okur } from '../../records/okur';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { YeniMesajModal } from './YeniMesajModal';

type Props = {
  /** The new message starts with it. */
  yeniMesajInitial?: string;
  ekParams?: AramaEkParams;
  /**
   * Controls the search sheet; the message sheet has a ref of its own.
   */
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
  onSecildi?: (okur: Partial<Okur>) => void;
  /** The trigger. */
  children?: ReactNode;
};

/** Asks for a reader and opens a new message to them. */
export function YeniMesajAraVeSecModal({
  yeniMesajInitial,
  ekParams,
  menuRef,
  className,
  onSecildi,
  children,
}: Props) {
  const { mesajAra } = useCeviri('ortak');
  const link = useLinkDynamic();
  const [okur, setOkur] = useState<Partial<Okur>>();
  const yeniMesajRef = useRef<AcilirMenuIslemleri>(null);
  return (
    <>
      <HizliAramaModal
        sadece="okur"
        ustMenuBaslik={mesajAra.yeMeGonder}
        placeholder={mesajAra.kimeMesajGonder}
        accessTitle={mesajAra.yeMeGonder}
        ekParams={ekParams}
        menuRef={menuRef}
        className={className}
        onSecildi={(icerik, turu) => {
          // A new group is not a reader: it leads to its own page, and neither `okur` nor
          // `onSecildi` is touched.
          if (turu === 'yeniGrup') return link('mesajlar/yeni-grup').onPress();
          // On a first choice `yeniMesajRef` is still null here, and `?.` would quietly skip the
          // opening if it were not put off.
          setOkur(icerik as Partial<Okur>);
          onSecildi?.(icerik as Partial<Okur>);
          // Its sheet is drawn with the reader first.
          setTimeout(() => yeniMesajRef.current?.setVisible(), 1);
        }}
      >
        {children}
      </HizliAramaModal>
      {okur && (
        <YeniMesajModal
          okur={okur}
          yeniMesajInitial={yeniMesajInitial}
          menuRef={yeniMesajRef}
          onClose={() => setOkur(undefined)}
        />
      )}
    </>
  );
}
