/*
 * A memoised link to a post's quotations, renewed when the id changes.
 */
import { useLink } from './useLink';

export const useLinkGonderiAlintilar = (id: string | number | undefined) =>
  useLink('gonderi/[id]/alintilamalar', { id });
