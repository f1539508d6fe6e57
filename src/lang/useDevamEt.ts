import { useEkMetin } from './useEkMetin';

/** The title of the question before a step that can't simply be taken back. */
export const useDevamEt = () => useEkMetin()('devamEt');
