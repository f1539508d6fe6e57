/*
 * Shows the body of the private note's sheet: a heading, a line about who can see the note, the
 * text field and a row of buttons under it. The text, its changes and its deletion belong to the
 * not object that the caller passes in, so no copy of the text is kept here. A deletion goes
 * through a confirmation first and closes the sheet afterwards.
 */
import { useRef } from 'react';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import { InputField } from '../../../forms/InputField';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonKilitBos, IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { Yazi } from '../../../ui/Yazi';
import type { useOzelNot } from './useOzelNot';

type Props = { not: ReturnType<typeof useOzelNot>; setHiddenVisible: () => void };

export function OzelNotIcerik({ not, setHiddenVisible }: Props) {
  const ek = useEkMetin();
  const setAlertModal = useSetAlertModal();
  // Shared by InputField and InputAltButonV2, so that the buttons below can act on the field
  // above. The type is Partial: any of its methods may be absent.
  const alanRef = useRef<Partial<InputIslemleri>>(null);
  // Runs as onTamam of the confirmation. The sheet closes only if not.sil() resolves to a truthy
  // value, otherwise it stays open.
  const sil = async () => {
    if (await not.sil()) setHiddenVisible();
  };
  // An empty note has nothing to delete, so the heading then comes without the bin.
  return (
    <AcilirMenuView>
      <AcilirMenuBaslik
        sagEkstra={
          !!not.yazi && (
            <ButonIkon
              variant="text-siyah"
              Ikon={IkonMtCopKutusuBos}
              ikonFontSize={20}
              accessTitle={ek('notuSil')}
              loading={not.mesgulMu}
              onPress={() =>
                setAlertModal({ baslik: ek('notuSil'), bilgi: ek('notuSilSorusu'), onTamam: sil })
              }
            />
          )
        }
      >
        {ek('ozelNotunuz')}
      </AcilirMenuBaslik>
      <Kap className="flex-row items-center gap-2 bg-gri ph-4 pv-2">
        <IkonKilitBos silik fontSize={14} />
        <Yazi silik fontSize={14}>
          {ek('sadeceSizGorursunuz')}
        </Yazi>
      </Kap>
      <Kap className="ph-4 pv-3">
        <InputField
          value={not.yazi}
          onChangeText={not.yaz}
          placeholder={ek('notunuz')}
          accessTitle={ek('notunuz')}
          cokluSatir
          autoFocus
          // Leaves the tag buttons in sight in a small phone's sheet.
          className="min-h-18 max-h-45"
          islemRef={alanRef}
        />
      </Kap>
      <Kap className="border-t border-cizgi-thin pt-1">
        <InputAltButonV2 inputIslemRef={alanRef} />
      </Kap>
    </AcilirMenuView>
  );
}
