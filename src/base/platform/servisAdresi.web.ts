/*
 * The address's own `service` wins; otherwise the page's origin is used.
 */
import { onizleme } from './onizleme';

export const servisAdresi = (): string | undefined => onizleme.service ?? window.location.origin;
