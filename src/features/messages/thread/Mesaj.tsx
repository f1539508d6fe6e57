import { memo, useEffect } from 'react';
import type { Mesaj as MesajKaydi } from '../../../api/kayit/konusma';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { OkurResmi } from '../../../media/OkurResmi';
import { useLinkOkurV2 } from '../../../nav/links/useLinkOkurV2';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { MesajGovdesi } from './MesajGovdesi';

type Props = {
  veri: MesajKaydi;
  /** The rows above and below are of the same sender. */
  ustBitisik: boolean;
  altBitisik: boolean;
  /** The newest of the thread. */
  isSon: boolean;
  isAdiGoster: boolean;
  /** The conversation is a request: its sender isn't told that it was read. */
  diger: boolean;
  /** The reader sees the thread. */
  odakta: boolean;
};

const kose = (buyukMu: boolean) => (buyukMu ? '4' : '1');

function GonderenResmi({ uye }: { uye: MesajKaydi['uye'] }) {
  const link = useLinkOkurV2(uye);
  return (
    <Dugme onPress={link} accessTitle={uye.adi} hitSlop={6}>
      <OkurResmi r={uye.resim} w={28} alt={uye.adi} />
    </Dugme>
  );
}

function MesajHam({ veri, ustBitisik, altBitisik, isSon, isAdiGoster, diger, odakta }: Props) {
  const { goruldu } = useCeviri('ortak').mesajKonusma;
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const { id, konusmaid, uye, emojiler } = veri;
  const baskasininMi = !!uye?.id && `${uye.id}` !== `${uyeId}`;
  const okunacakMi =
    odakta && baskasininMi && `${veri.durum}` === '0' && !nu(veri.diger) && !diger && !!uyeId;
  useEffect(() => {
    if (okunacakMi) soket.current.okudum(konusmaid, id);
  }, [okunacakMi, soket, konusmaid, id]);
  if (nu(veri.silindi)) return null;

  const [yakin, uzak] = baskasininMi ? ['l', 'r'] : ['r', 'l'];
  const koseler = `rounded-t${uzak}-4 rounded-b${uzak}-4 rounded-t${yakin}-${kose(!ustBitisik)} rounded-b${yakin}-${kose(!altBitisik)}`;
  return (
    <Kap className={`ph-3 ${ustBitisik ? 'pt-0_5' : 'pt-3'}`}>
      <Kap className={`flex-row items-end gap-2 ${baskasininMi ? '' : 'justify-end'}`}>
        {baskasininMi && <Kap className="w-7">{!altBitisik && <GonderenResmi uye={uye} />}</Kap>}
        <Kap className={`max-w-yuzde-70 gap-1 ${baskasininMi ? 'items-start' : 'items-end'}`}>
          {isAdiGoster && baskasininMi && !ustBitisik && (
            <Yazi silik tekSatir fontSize={12}>
              {uye.adi}
            </Yazi>
          )}
          <Kap className={`overflow-hidden ${koseler} ${baskasininMi ? 'bg-gri' : 'bg-mavi'}`}>
            <MesajGovdesi mesaj={veri} benimMi={!baskasininMi} gizliMi={diger} />
          </Kap>
          {!!emojiler?.baslik && (
            <Kap className="bg-gri rounded-full ph-2 pv-0_5">
              <Yazi fontSize={12}>
                {`${emojiler.baslik}${nu(emojiler.sayi) > 1 ? ` ${emojiler.sayi}` : ''}`}
              </Yazi>
            </Kap>
          )}
        </Kap>
        {veri.isGonderiliyor && (
          <Kap className="self-center">
            <Kap className="wh-1 rounded-full bg-silik" />
          </Kap>
        )}
      </Kap>
      {isSon && !baskasininMi && `${veri.durum}` === '1' && (
        <Yazi silik fontSize={12} className="text-right pt-1">
          {goruldu}
        </Yazi>
      )}
    </Kap>
  );
}

/** One message of a thread. */
export const Mesaj = memo(MesajHam);
