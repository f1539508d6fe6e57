import { useState } from 'react';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum, YanitSayisi } from '../../../records/hikayeBolumYorum';
import { Kap } from '../../../ui/Kap';
import { BolumYanitButonu, type YanitCiz } from './BolumYanitButonu';
import { BolumYorumYazMenu } from './BolumYorumYazMenu';

type Props = {
  ustYorumItem: HikayeBolumYorum;
  bolumItem: Partial<HikayeBolum>;
  /** Written on this screen. */
  yeniYanitlar: HikayeBolumYorum[];
  yeniYanitBasarili: (yanit: HikayeBolumYorum) => void;
  yanitCiz: YanitCiz;
};

/** The replies to a comment: one at first, the others in pages. */
export function BolumYorumYanitlar(p: Props) {
  const { ustYorumItem, yanitCiz } = p;
  const { yanit, oncekiSayi, sonrakiSayi } = ustYorumItem;
  // The service may have sent it along already.
  const yeniYanitlar = p.yeniYanitlar.filter(({ id }) => id !== yanit?.id);
  const [yorumYazIsOpen, setYorumYazIsOpen] = useState(false);
  const buton = (item: YanitSayisi | null | undefined, turu: 'onceki' | 'sonraki') =>
    item && (
      <BolumYanitButonu
        // A reload that brings other replies folds those that it has loaded.
        key={`${turu}${item.yanitId}-${item.sayi}`}
        item={item}
        turu={turu}
        maxId={yeniYanitlar[0]?.id ?? '0'}
        yanitCiz={yanitCiz}
        setYorumYazIsOpen={setYorumYazIsOpen}
      />
    );
  return (
    <>
      {buton(oncekiSayi, 'onceki')}
      {!!yanit?.id && yanitCiz(yanit, !!sonrakiSayi)}
      {buton(sonrakiSayi, 'sonraki')}
      {yeniYanitlar.map((yeni) => yanitCiz(yeni, true))}
      {(yorumYazIsOpen || yeniYanitlar.length > 0) && (
        <Kap className="pl-1 pb-3">
          <BolumYorumYazMenu
            bolumItem={p.bolumItem}
            ustYorumItem={ustYorumItem}
            onBasarili={p.yeniYanitBasarili}
          />
        </Kap>
      )}
    </>
  );
}
