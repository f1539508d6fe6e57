/** The kinds whose value is picked, and what is searched for them. */
export const secilebilirler = { kitap: 'kitap', yazar: 'yazar', lirevo: 'okur' } as const;
