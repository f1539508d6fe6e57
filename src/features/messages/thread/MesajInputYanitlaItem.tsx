/*
 * Shows the message being answered as a strip with name, summary and, if there is one, a small
 * picture. The close button clears the choice. It holds nothing itself, so it stays for as long as
 * its owner goes on drawing it with a message.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Mesaj } from '../../../records/konusma';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { KapAnimasyon } from '../../../ui/KapAnimasyon';
import { Resim } from '../../../ui/picture/Resim';
import { Yazi } from '../../../ui/Yazi';
import { useYanitOzeti } from './useYanitOzeti';

/**
 * Calling setSeciliMesaj without a message means that nothing is being answered.
 */
type Props = { mesaj: Mesaj; setSeciliMesaj: (mesaj?: Mesaj) => void };

/** What is being answered, above the text. */
export function MesajInputYanitlaItem({ mesaj, setSeciliMesaj }: Props) {
  const { kapat } = useCeviri('ortak');
  // The kind of the message isn't looked at here: the summary has already settled which text
  // stands for it and whether there is a picture.
  const { adi, yazi, resim } = useYanitOzeti(mesaj);
  return (
    <KapAnimasyon
      girisAnimasyon="fadeIn"
      className="flex-row items-center gap-3 border-t border-cizgi ph-4 pv-2"
    >
      <Kap className="flex-1">
        <Yazi fb fontSize={14}>
          {adi}
        </Yazi>
        <Yazi silik tekSatir fontSize={14}>
          {yazi}
        </Yazi>
      </Kap>
      {resim && (
        <Resim src={resim} width={40} style={{ width: 40, height: 40 }} contentFit="cover" />
      )}
      <Dugme
        className="wh-11 flex-center"
        accessTitle={kapat}
        onPress={() => setSeciliMesaj(undefined)}
      >
        <IkonMtCarpi fontSize={18} />
      </Dugme>
    </KapAnimasyon>
  );
}
