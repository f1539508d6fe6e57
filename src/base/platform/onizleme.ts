/*
 * An empty record: without a preview every field is simply absent.
 */
import type { Onizleme } from './onizlemeTuru';

export const onizleme: Onizleme = {};
