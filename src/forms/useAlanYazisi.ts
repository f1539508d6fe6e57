import { useLayoutEffect, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';

const EN_COK_YANKI = 10;

/**
 * A field's own text, which a new `value` of its owner replaces. The owner's answer to one key may come after the
 * next key, as it does in sheets: what the field itself has said before takes nothing back.
 */
export function useAlanYazisi(value: string | undefined, ilk = value ?? '') {
  const [yazi, setYazi] = useState(ilk);
  const sonValue = useRef(value);
  const yankilar = useRef<string[]>([]);

  useLayoutEffect(() => {
    if (value === sonValue.current) return;
    sonValue.current = value;
    const sira = yankilar.current.lastIndexOf(value ?? '');
    yankilar.current = sira < 0 ? [] : yankilar.current.slice(sira + 1);
    if (sira < 0) setYazi(value ?? '');
  }, [value]);

  const yazildi = useNonReactiveCallback((yeni: string) => {
    yankilar.current = [...yankilar.current, yeni].slice(-EN_COK_YANKI);
    setYazi(yeni);
  });
  return [yazi, yazildi] as const;
}
