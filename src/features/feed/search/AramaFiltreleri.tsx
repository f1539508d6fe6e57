/*
 * Draws the filter and sort menus of one results tab and reports a choice through sec. Both menus
 * write the same value, s, so picking an entry in one replaces whatever the other had set.
 */
import { FiltreListe } from '../../../forms/filter/FiltreListe';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { IkonFiltre, IkonSirala } from '../../../ui/icon/ikonlar';
import {
  type AramaBolumu,
  aramaFiltreleri,
  aramaSirasi,
  aramaSonuclariSiralamalar,
  filtreliMi,
  siralamaMetinleri,
} from './aramaSonuclariSiralamalar';

type Props = { bolum: AramaBolumu; s: string; sec: (s: string) => void };

/** Filter and sort of one tab; they share a place, so that choosing one takes back the other. */
export function AramaFiltreleri({ bolum, s, sec }: Props) {
  const { filtrele, tumu, benimkiler } = useCeviri('bolumler');
  const ek = useEkMetin();
  // No section has a sort with a filter's name, so while this is true no entry of siralar is
  // active and the sort button falls back to its general title.
  const filtreMi = aramaFiltreleri.includes(s);
  // The tumu entry passes its own active: it sends the section's default sort but has to look
  // chosen under every sort, not just that one.
  const secenek = (title: string, deger: string, active = s === deger) => ({
    title,
    active,
    onPress: () => sec(deger),
  });
  const siralar = aramaSonuclariSiralamalar[bolum].map((sira) =>
    secenek(ek(siralamaMetinleri[sira]), sira),
  );
  return (
    <FiltrelerBase>
      {filtreliMi(bolum) && (
        <FiltreListe
          Ikon={IkonFiltre}
          baslik={filtrele}
          active={filtreMi}
          liste={[
            secenek(tumu, aramaSirasi(bolum), !filtreMi),
            secenek(benimkiler, 'benimkiler'),
            secenek(ek('takipEttiklerim'), 'sadece-takip-ettiklerim'),
          ]}
        />
      )}
      <FiltreListe
        Ikon={IkonSirala}
        baslik={siralar.find(({ active }) => active)?.title ?? ek('siralaDugmesi')}
        liste={siralar}
      />
    </FiltrelerBase>
  );
}
