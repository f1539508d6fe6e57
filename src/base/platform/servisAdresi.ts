/** The service that the preview talks to; phones take theirs from the settings. */
export const servisAdresi = (): string | undefined => undefined;
