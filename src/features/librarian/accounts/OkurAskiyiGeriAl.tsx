import type { Okur } from '../../../api/kayit/okur';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { HesapIslemFormu } from './HesapIslemFormu';

type Props = { okur?: Okur; silinme?: boolean };

/** Lifts a suspension, or undoes a deletion. */
export function OkurAskiyiGeriAl(props: Props) {
  const { okurAskiyiGeriAl: m } = useCeviri('ortak');
  const param = useGetNavParam();
  const silinme = param('silinme', props.silinme);
  return (
    <HesapIslemFormu
      okur={param('okur', props.okur)}
      baslik={m.baslik}
      butonYazisi={silinme ? m.silinmeyiGeriAl : m.yayinaAl}
      url={silinme ? 'okurlar/hesap/silGeriAl' : 'okurlar/hesap/aktifEt'}
      nedenler={Object.values(m.nedenler)}
    />
  );
}
