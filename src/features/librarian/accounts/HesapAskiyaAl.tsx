import type { Okur } from '../../../api/kayit/okur';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { HesapIslemFormu } from './HesapIslemFormu';

type Props = { okur?: Okur; silinme?: boolean };

/** Suspends an account, or deletes it. */
export function HesapAskiyaAl(props: Props) {
  const { okurAskiyaAl: m } = useCeviri('ortak');
  const param = useGetNavParam();
  const silinme = param('silinme', props.silinme);
  return (
    <HesapIslemFormu
      okur={param('okur', props.okur)}
      baslik={m.baslik}
      butonYazisi={silinme ? m.hesabiSil : m.askiyaAl}
      url={silinme ? 'okurlar/hesap/sil' : 'okurlar/hesap/askiyaAl'}
      nedenler={Object.values(m.nedenler)}
    />
  );
}
