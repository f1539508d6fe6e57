/*
 * Shows the member's note on a book as a row that opens a sheet for writing it. The draft comes
 * from useTaslak under a name made of the book's id; until it is there, the row shows the stored
 * note and opens nothing. After that useOzelNot joins draft and stored note, and its text feeds
 * both the row and the sheet.
 */
import { metni } from '../../../base/metni';
import { useTaslak } from '../../../forms/useTaslak';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { IkonKilitBos } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { NotSatiri } from './NotSatiri';
import { OzelNotIcerik } from './OzelNotIcerik';
import { type NotMetni, type OzelNotProps, useOzelNot } from './useOzelNot';

function Satir({ yazi }: { yazi: string }) {
  const ek = useEkMetin();
  return <NotSatiri Ikon={IkonKilitBos} yazi={yazi} baslik={ek('notum')} bos={ek('ozelNotEkle')} />;
}

/**
 * A component of its own, because useOzelNot needs a draft and a hook may not follow the early
 * return below.
 */
function AcilirNot(props: OzelNotProps) {
  const not = useOzelNot(props);
  return (
    <AcilirMenu
      className="w-full"
      nativeIsHasInput
      nativeNoCloseKeyboardOnOpen
      onClose={not.kaydet}
      icerik={({ setHiddenVisible }) => (
        <OzelNotIcerik not={not} setHiddenVisible={setHiddenVisible} />
      )}
    >
      <Satir yazi={not.yazi} />
    </AcilirMenu>
  );
}

type Props = { kitapId: Sayi; notYazi?: string; soruldu?: number };

/** The member's own note on a book, which saves itself. */
export function UyeKitapOzelNot({ kitapId, notYazi, soruldu = 0 }: Props) {
  const taslak = useTaslak<NotMetni>(`kitapNotu-${kitapId}`);
  const gelen = metni(notYazi);
  if (!taslak) return <Satir yazi={gelen} />;
  // The key makes React start afresh for another book, so no hook state passes from one note to
  // the next.
  return (
    <AcilirNot key={kitapId} kitapId={kitapId} taslak={taslak} gelen={gelen} soruldu={soruldu} />
  );
}
