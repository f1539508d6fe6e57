/*
 * Shows filter controls and section menus that work on local state alone. useSecenekler turns a
 * list of names into options that know whether they are active and how to select themselves.
 * Filtreler calls it for language, order and section, then feeds the results to several controls,
 * so controls that share a result stay in step.
 */
import { useState } from 'react';
import { Filtre } from '../forms/filter/Filtre';
import { FiltreCarpi } from '../forms/filter/FiltreCarpi';
import { FiltreListe } from '../forms/filter/FiltreListe';
import { FiltreListeYatay } from '../forms/filter/FiltreListeYatay';
import { FiltrelerBase } from '../forms/filter/FiltrelerBase';
import { FiltreParamInput } from '../forms/filter/FiltreParamInput';
import { FiltreYukleniyor } from '../forms/filter/FiltreYukleniyor';
import { IkonFiltre, IkonMtAraBos, IkonMtKaydetBos } from '../ui/icon/ikonlar';
import { Menu } from '../ui/page/Menu';

export const baslik = 'Filters and sections';

/**
 * Splitting on spaces works because these names are single words; siralamalar is a written-out
 * array since 'Puanı yüksek' holds a space.
 */
const diller = 'Türkçe İngilizce Almanca Fransızca Rusça İspanyolca Farsça Azerbaycanca'.split(' ');
const siralamalar = ['Yeni', 'Popüler', 'Puanı yüksek', 'Çok okunan'];
const bolumler = 'Genel İncelemeler Alıntılar İletiler Okurlar Baskılar Benzer'.split(' ');

function useSecenekler(adlar: string[], ilk = '') {
  const [secili, setSecili] = useState(ilk);
  // The options are rebuilt on each render, so active follows secili. Titles act as identity and
  // must be unique: two equal titles would both light up. Pressing the active one keeps it
  // selected.
  const liste = adlar.map((title) => ({
    title,
    active: title === secili,
    onPress: () => setSecili(title),
  }));
  return { secili, setSecili, liste };
}

export default function Filtreler() {
  // While dil.secili is falsy, the heading falls back to 'Dil' and the clearing cross is not
  // rendered.
  const dil = useSecenekler(diller);
  const siralama = useSecenekler(siralamalar, 'Yeni');
  // Both menus read this state. The second lists the first three sections, so choosing 'Okurlar'
  // above matches none of its entries.
  const bolum = useSecenekler(bolumler, 'Genel');
  return (
    <>
      <FiltrelerBase>
        <FiltreListe
          baslik={dil.secili || 'Dil'}
          listeBaslik="Dil"
          active={!!dil.secili}
          liste={dil.liste}
        />
        {!!dil.secili && <FiltreCarpi onPress={() => dil.setSecili('')} />}
        <FiltreListe Ikon={IkonFiltre} listeBaslik="Sıralama" liste={siralama.liste} />
        <FiltreParamInput paramKey="q" baslik="Yayınevi" placeholder="Adı" Ikon={IkonMtAraBos} />
        <Filtre baslik="Kaydedilenler" Ikon={IkonMtKaydetBos} onPress={() => {}} />
        <FiltreYukleniyor />
      </FiltrelerBase>
      <FiltrelerBase>
        <FiltreListeYatay liste={siralama.liste} />
      </FiltrelerBase>
      <Menu
        seo={bolum.secili}
        menu={bolumler.map((ad) => ({ seo: ad, baslik: ad, nokta: ad === 'İletiler' }))}
        itemOnPress={(ad) => () => bolum.setSecili(ad)}
      />
      <Menu
        noScrollMenu
        seo={bolum.secili}
        menu={bolumler.slice(0, 3).map((ad) => ({ seo: ad, baslik: ad }))}
        itemOnPress={(ad) => () => bolum.setSecili(ad)}
      />
    </>
  );
}
