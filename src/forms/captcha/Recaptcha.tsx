import { useEffect, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useMevcutTema } from '../../style/temaContext';
import { Dugme } from '../../ui/Dugme';
import { Yazi } from '../../ui/Yazi';
import { Check } from '../Check';
import { useTriger } from '../useTriger';
import { RecaptchaNative } from './RecaptchaNative';

/** The widget's service takes a token for two minutes. */
const JETON_OMRU = 120_000;

type Props = { onChangeText: (jeton: string) => void; disabled?: boolean; loading?: boolean };

/** A tick that only a person gets. Each sending of the form needs a new one. */
export function Recaptcha({ onChangeText, disabled = false, loading = false }: Props) {
  const { robotOlmadiginizOnaylayin } = useCeviri('ortak');
  const gece = useMevcutTema() === 'gece';
  const [isaretli, setIsaretli] = useState(false);
  const [acik, setAcik] = useState(false);
  const [omruBaslat, omruBitir] = useTriger(JETON_OMRU);

  const ayarla = useNonReactiveCallback((jeton: string) => {
    setIsaretli(!!jeton);
    onChangeText(jeton);
    // The page that would tell has gone by then.
    if (jeton) omruBaslat(() => ayarla(''));
    else omruBitir();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that turns busy or free has used its token
  useEffect(() => ayarla(''), [loading, disabled, ayarla]);

  const sil = () => ayarla('');
  const kapat = () => setAcik(false);
  return (
    <>
      <Dugme
        className="flex-row items-center gap-3 min-h-11"
        disabled={disabled}
        onPress={() => setAcik(true)}
      >
        <Check active={isaretli} disabled={disabled} />
        <Yazi silik={disabled} className="shrink-1">
          {robotOlmadiginizOnaylayin}
        </Yazi>
      </Dugme>
      {acik && (
        <RecaptchaNative
          theme={gece ? 'dark' : 'light'}
          onVerify={ayarla}
          onExpire={sil}
          onError={sil}
          onClose={kapat}
          kapat={kapat}
        />
      )}
    </>
  );
}
