/*
 * Keeps the chosen comment in state and shows its replies in a sheet that the parent opens through
 * islemRef. Calling ac stores the comment and then makes the sheet visible; closing clears it, so
 * the content is empty until the next choice.
 */
import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { YorumDetay } from '../comments/YorumDetay';

export type YanitlarIslemleri = { ac: (yorum: Yorum) => void };

type Props = { islemRef: RefObject<YanitlarIslemleri | null>; gonderi?: Gonderi };

/** The replies of a comment, in a sheet over the sheet that shows the comment. */
export function YanitlarMenusu({ islemRef, gonderi }: Props) {
  const { detayYanitlarBaslik } = useCeviri('gonderiler');
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const [yorum, setYorum] = useState<Yorum>();
  useImperativeHandle(
    islemRef,
    () => ({
      // Uses just a state setter and a ref, both stable, so the empty dependency list leaves no
      // old value behind.
      ac: (acilan) => {
        setYorum(acilan);
        menuRef.current?.setVisible();
      },
    }),
    [],
  );
  return (
    <AcilirMenu
      islemRef={menuRef}
      baslik={detayYanitlarBaslik}
      nativeIsNoDynamic
      onClose={() => setYorum(undefined)}
      icerik={() => yorum && <YorumDetay ustYorumId={yorum.id} yorum={yorum} gonderi={gonderi} />}
    />
  );
}
