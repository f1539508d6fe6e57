/*
 * Merges the screen tables of the features into one and looks up a page name in it. An entry is a
 * function that returns the component, and ekranBul hands out that function uncalled, which is the
 * form a navigator's getComponent takes. Where two tables share a name the later spread wins, so a
 * feature with '[id]' would replace the profile entry.
 */
import { ekranlar as ads } from '../../features/ads/ekranlar';
import { ekranlar as books } from '../../features/books/ekranlar';
import { ekranlar as feed } from '../../features/feed/ekranlar';
import { ekranlar as goals } from '../../features/goals/ekranlar';
import { ekranlar as librarian } from '../../features/librarian/ekranlar';
import { ekranlar as messages } from '../../features/messages/ekranlar';
import { ekranlar as posts } from '../../features/posts/ekranlar';
import { ekranlar as readers } from '../../features/readers/ekranlar';
import { ekranlar as settings } from '../../features/settings/ekranlar';
import { ekranlar as stories } from '../../features/stories/ekranlar';
import type { EkranAdi, EkranTablosu } from '../../links/routes/EkranTablosu';
import { ekranlar as media } from '../../media/ekranlar';
import { ProfilPageComponent } from './ProfilPageComponent';
import { YerTutucuEkran } from './YerTutucuEkran';

/**
 * The fallback for a name without an entry, which keeps ekranBul from returning undefined.
 */
const henuzYok = () => YerTutucuEkran;

// Each feature lists its own screens; here stand those that join several features.
const ekranlar: EkranTablosu = {
  '[id]': () => ProfilPageComponent,
  ...ads,
  ...books,
  ...feed,
  ...goals,
  ...librarian,
  ...media,
  ...messages,
  ...posts,
  ...readers,
  ...settings,
  ...stories,
};

/** Only the navigators ask: from here every screen can be reached. */
export const ekranBul = (ad: string) => ekranlar[ad as EkranAdi] ?? henuzYok;
