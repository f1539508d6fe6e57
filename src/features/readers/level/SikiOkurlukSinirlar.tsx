/*
 * Draws a table of limits with one row for each limit and one column for each of three levels. The
 * same list of columns builds the head and the rows, so titles and values stay in line. The
 * reader's own column is marked by colour and picture in the head and by bold values below.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';
import type { OkurlukVerileri, SeviyeAdi } from './okurlukVerileri';

type Props = { veriler: OkurlukVerileri };

/**
 * The flags are tried from the top: `isSiki` wins even if `isYeni` is set too, and a reader with
 * neither is `okur`. For example, `isSiki` false and `isYeni` true gives `yeni`.
 */
function seviyesi({ isSiki, isYeni }: OkurlukVerileri): SeviyeAdi {
  if (isSiki) return 'siki';
  return isYeni ? 'yeni' : 'okur';
}

/** The head of a level's column; the reader stands in their own. */
export function SikiBaslik({ baslik, turu, veriler }: Props & { baslik: string; turu: SeviyeAdi }) {
  const kendisiMi = seviyesi(veriler) === turu;
  return (
    <Kap className="w-yuzde-20 items-center gap-1">
      <Yazi fb fontSize={14} color={kendisiMi ? 'yesil' : 'siyah'} className="text-center">
        {baslik}
      </Yazi>
      {kendisiMi && <OkurResmi r={veriler.okur?.resim} w={18} alt={veriler.okur?.adi} />}
    </Kap>
  );
}

/** How much readers of each level may do. */
export function SikiOkurlukSinirlar({ veriler }: Props) {
  const { yeniOkur, sikiOkur, okurBaslik } = useCeviri('okurlar');
  const ek = useEkMetin();
  // The first entry of each tuple is also the key into a row's `sinirlar`, so it must stay a
  // `SeviyeAdi`; a limit without that key leaves its cell empty. The order here sets the order of
  // the columns.
  const sutunlar = [
    ['yeni', yeniOkur, veriler.isYeni],
    ['okur', okurBaslik, veriler.isOkur],
    ['siki', sikiOkur, veriler.isSiki],
  ] as const;
  // The widths must add up in the head and the rows alike: 40 for the title and three times 20 for
  // the levels make 100, so a fourth column would need new widths. Rows 0, 2, 4 get the grey
  // ground and the odd ones none.
  return (
    <Kap className="mt-4">
      <Kap className="flex-row pv-2">
        <Yazi fb fontSize={18} className="w-yuzde-40">
          {ek('sinirlar')}
        </Yazi>
        {sutunlar.map(([turu, baslik]) => (
          <SikiBaslik key={turu} turu={turu} baslik={baslik} veriler={veriler} />
        ))}
      </Kap>
      {doluOgeler(veriler.sinirlar).map(({ baslik, sinirlar }, sira) => (
        <Kap
          key={baslik}
          className={`flex-row items-center pv-2 rounded-2 ${sira % 2 ? '' : 'bg-gri'}`}
        >
          <Yazi fontSize={14} className="w-yuzde-40 ph-2">
            {baslik}
          </Yazi>
          {sutunlar.map(([turu, , kendisiMi]) => (
            <Yazi key={turu} fb={kendisiMi} fontSize={14} className="w-yuzde-20 text-center">
              {sinirlar?.[turu]}
            </Yazi>
          ))}
        </Kap>
      ))}
    </Kap>
  );
}
