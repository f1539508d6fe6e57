import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

const EN_AZ = 300;
const EN_COK = 3000;
const bekle = (ms: number) => new Promise((gecti) => setTimeout(gecti, ms));

/** Tries again with what the service says now: a kept reply may be the very thing that failed. */
export function useTazeDene(dene: () => void): [suruyorMu: boolean, tazeDene: () => Promise<void>] {
  const istemci = useQueryClient();
  const [suruyorMu, setSuruyorMu] = useState(false);
  const tazeDene = async () => {
    setSuruyorMu(true);
    istemci.removeQueries({ type: 'inactive' });
    // A service that is away must not keep the reader waiting.
    const tazelendi = Promise.race([istemci.invalidateQueries(), bekle(EN_COK)]);
    await Promise.all([tazelendi, bekle(EN_AZ)]);
    setSuruyorMu(false);
    dene();
  };
  return [suruyorMu, tazeDene];
}
