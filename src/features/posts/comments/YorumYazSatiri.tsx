/*
 * Lays out the writing row: the member's picture, a growing field, the tag menu and, below them,
 * the send button. It keeps no text of its own: `yorum` comes in and each edit goes out through
 * `setYorum`. While `loading` is set, the field, its surrounding box and the tag menu are disabled
 * and the button shows the wait. A notice stands above the row when an earlier sending got no
 * answer.
 */
import type { RefObject } from 'react';
import { focusHooksInput } from '../../../base/odak';
import { AlanKutusu } from '../../../forms/AlanKutusu';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { InputField } from '../../../forms/InputField';
import type { InputIslemRef } from '../../../forms/inputProps';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useUyeBilgileri } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { useGonderiStyle } from '../useGonderiStyle';
import { EtiketMenusu } from './EtiketMenusu';

/**
 * What every user of the row passes on. A wrapper such as `YorumYanitYazInput` takes just these
 * and adds the picture size, placeholder and button title itself.
 */
export type YorumYazSatiriProps = {
  yorum: string;
  setYorum: (yorum: string) => void;
  /**
   * Reached only through the button, which is drawn while `yorum` isn't empty. A text of spaces
   * alone still shows it, so the caller has to decide what counts as empty.
   */
  yorumKaydet: () => void;
  loading: boolean;
  /** It was sent without an answer. */
  ulasmisMi: boolean;
  /**
   * Lets a press anywhere in the box around the field focus it. It goes to the field as
   * `inputRef`, apart from `islemRef`, which the tag menu shares with the field.
   */
  yorumYazRef?: RefObject<unknown>;
  yorumYazIslemRef: InputIslemRef;
};

type Props = YorumYazSatiriProps & { resimBoyu: number; placeholder: string; butonBaslik: string };

/** A field to write a comment or a reply in, along the foot of the page. */
export function YorumYazSatiri(p: Props) {
  const { yorum, loading, placeholder } = p;
  const { fontSize } = useGonderiStyle();
  // In a sheet the row sits at the screen's bottom edge, so its padding there takes in the safe
  // area; on a page the plain `pb-2` is enough.
  const { isMenuIci } = useAcilirMenuIsIc();
  const { resim, adi } = useUyeBilgileri();
  return (
    <Kap
      className={`bg-ana border-t border-cizgi ph-4 pt-2 ${isMenuIci ? 'pb-safe-or-2' : 'pb-2'}`}
    >
      {p.ulasmisMi && <CevapsizNotu metin="yorumCevapsiz" className="mb-2" />}
      <Kap className="flex-row items-end gap-3">
        <OkurResmi r={resim} w={p.resimBoyu} alt={adi} />
        <Kap className="flex-1 flex-row items-end bg-gri rounded-4 pl-4 min-h-10">
          <AlanKutusu
            className="flex-1 pv-2 min-h-10 justify-center"
            odakla={() => focusHooksInput(p.yorumYazRef)}
            disabled={loading}
          >
            <InputField
              value={yorum}
              onChangeText={p.setYorum}
              placeholder={placeholder}
              accessTitle={placeholder}
              fontSize={fontSize.body}
              disabled={loading}
              cokluSatir
              className="max-h-30"
              inputRef={p.yorumYazRef}
              islemRef={p.yorumYazIslemRef}
            />
          </AlanKutusu>
          <EtiketMenusu inputIslemRef={p.yorumYazIslemRef} disabled={loading} />
        </Kap>
      </Kap>
      {!!yorum && (
        <Kap className="items-end pt-2">
          <Buton size="small-medium" loading={loading} onPress={p.yorumKaydet}>
            {p.butonBaslik}
          </Buton>
        </Kap>
      )}
    </Kap>
  );
}
