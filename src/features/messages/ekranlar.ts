/*
 * Ties the messaging routes to the components that draw them, by way of functions; the list, a
 * single conversation, the archive and the requests share MesajlarBase, the rest have their own.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { MesajlarBilgiler } from './groups/MesajlarBilgiler';
import { MesajlarUyeler } from './groups/MesajlarUyeler';
import { YeniGrup } from './groups/YeniGrup';
import { MesajlarBase } from './list/MesajlarBase';

export const ekranlar: EkranTablosu = {
  mesajlar: () => MesajlarBase,
  'mesajlar/[id]': () => MesajlarBase,
  'mesajlar/[id]/bilgiler': () => MesajlarBilgiler,
  'mesajlar/[id]/uyeler': () => MesajlarUyeler,
  'mesajlar/yeni-grup': () => YeniGrup,
  'mesajlar/arsiv': () => MesajlarBase,
  'mesajlar/istekler': () => MesajlarBase,
};
