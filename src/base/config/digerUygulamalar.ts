/** Apps that get pictures straight from this one. Phones tell whether they are there because `app.config.ts` names them. */
export const digerUygulamalar = {
  instagram: { paket: 'com.instagram.android', sema: 'instagram-stories' },
  twitter: { paket: 'com.twitter.android', sema: 'twitter' },
} as const;
