/*
 * Lists features with a label for each of three reader levels, marked as having the feature or
 * not. OkurlukOzellikleri compares each feature's seviye with the position of the label, and
 * SeviyeEtiketi turns the result into icon, colour and opacity.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtCarpi, IkonMtTamam } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { OkurlukVerileri } from './okurlukVerileri';

/**
 * Position of the last label. A higher seviye is cut down to it, so the top level has each
 * feature: 5 becomes 2, which gives no, no, yes.
 */
const EN_UST_SEVIYE = 2;

function SeviyeEtiketi({ baslik, varMi }: { baslik: string; varMi: boolean }) {
  const Ikon = varMi ? IkonMtTamam : IkonMtCarpi;
  return (
    <Kap
      className={`flex-row items-center gap-1 bg-gri rounded-full ph-3 pv-1 ${varMi ? '' : 'opacity-65'}`}
    >
      <Yazi fontSize={13} color={varMi ? 'yesil' : 'siyah'}>
        {baslik}
      </Yazi>
      <Ikon fontSize={14} color={varMi ? 'yesil' : 'kirmizi'} />
    </Kap>
  );
}

/** What the app offers, and to readers of which levels. */
export function OkurlukOzellikleri({
  ozellikler,
}: {
  ozellikler: OkurlukVerileri['okurlukOzellikler'];
}) {
  // Their order below carries meaning, from lowest to highest level: with seviye 1 the positions
  // 0, 1 and 2 give no, yes, yes.
  const { yeniOkurlar, okurlar, sikiOkurlar } = useCeviri('okurlar');
  // The title serves as the key, so two features must not share one.
  return doluOgeler(ozellikler).map(({ baslik, seviye }) => (
    <Kap key={baslik} className="border-t border-cizgi pv-3 gap-2">
      <Yazi fm>{baslik}</Yazi>
      <Kap className="flex-row flex-wrap gap-2">
        {[yeniOkurlar, okurlar, sikiOkurlar].map((ad, sira) => (
          <SeviyeEtiketi key={ad} baslik={ad} varMi={Math.min(nu(seviye), EN_UST_SEVIYE) <= sira} />
        ))}
      </Kap>
    </Kap>
  ));
}
