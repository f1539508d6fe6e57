/*
 * Puts a dotted button on the page that opens a sheet with one red entry, which in turn opens the
 * report form in a second sheet. A report that went through runs the outer `setHiddenVisible` as
 * `onTamam`, so both sheets go. The button itself is `noPress`, which leaves the press to the
 * `AcilirMenu` around it.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtNoktalarDikey } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { HikayeSikayetEt } from './HikayeSikayetEt';

/**
 * `baslik` is the text of the red entry only; the form's sheet takes its title from
 * `HikayeSikayetEt`.
 */
type Props = { baslik: string; hikayeId?: Sayi; bolumId?: Sayi };

/** The "more" button of a story's and a chapter's page. */
export function SikayetMenusu({ baslik, hikayeId, bolumId }: Props) {
  const ek = useEkMetin();
  return (
    <AcilirMenu
      accessTitle={ek('menu')}
      hitSlop={6}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView contentClassName="ph-4 pt-2">
          <HikayeSikayetEt hikayeId={hikayeId} bolumId={bolumId} onTamam={setHiddenVisible}>
            <AcilirMenuItem title={baslik} kirmizi />
          </HikayeSikayetEt>
        </AcilirMenuView>
      )}
    >
      <ButonIkon variant="gri" size="small" Ikon={IkonMtNoktalarDikey} ikonFontSize={20} noPress />
    </AcilirMenu>
  );
}
