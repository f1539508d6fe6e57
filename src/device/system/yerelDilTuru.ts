/**
 * One preferred language; its code may be missing or null, so readers must allow for both.
 */
export type YerelDil = { languageCode?: string | null };
