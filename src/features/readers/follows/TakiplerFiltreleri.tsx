/*
 * Draws the filter bar above the follows: a settings button that is always there and, in channel
 * mode, one button for each kind. Tapping a kind writes it to the page's 'tur' parameter; the list
 * reads it from there and hands it back as tur, which marks the active button.
 */
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';

type Props = { kanalMi: boolean; tur: string; ayarAc: () => void };

/** Above the follows: how they are shown and, of the channels, which. */
export function TakiplerFiltreleri({ kanalMi, tur, ayarAc }: Props) {
  const { takiplerHepsi, ayarlar } = useCeviri('ortak');
  const m = useCeviri('bolumler');
  const link = useLinkDynamic();
  // Pairs of parameter value and label. The value is also the React key, so it has to be unique.
  const turler = [
    ['', takiplerHepsi],
    ['okurlar', m.okurlar],
    ['konular', m.konular],
    ['yazarlar', m.yazarlar],
    ['kitaplar', m.kitaplar],
  ] as const;
  return (
    <FiltrelerBase>
      <Filtre
        Ikon={IkonMtAyarlarBos}
        ikonArtiFontSize={3}
        onPress={ayarAc}
        accessTitle={ayarlar.baslik}
      />
      {kanalMi &&
        turler.map(([deger, baslik]) => (
          <Filtre
            key={deger}
            baslik={baslik}
            active={deger === tur}
            onPress={link('takipler', { tur: deger }, null, { nativeIsSetParams: true })}
          />
        ))}
    </FiltrelerBase>
  );
}
