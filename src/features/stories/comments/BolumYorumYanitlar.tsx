import { useState } from 'react';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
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
  const sayfalama = { maxId: yeniYanitlar[0]?.id ?? '0', yanitCiz, setYorumYazIsOpen };
  return (
    <>
      {!!oncekiSayi && <BolumYanitButonu {...sayfalama} item={oncekiSayi} turu="onceki" />}
      {!!yanit?.id && yanitCiz(yanit, !!sonrakiSayi)}
      {!!sonrakiSayi && <BolumYanitButonu {...sayfalama} item={sonrakiSayi} turu="sonraki" />}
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
