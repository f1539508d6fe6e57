/** What the preview's address says about the phone that it shows. */
export type Onizleme = {
  os?: 'ios' | 'android';
  osVersion?: string;
  locale?: string;
  scheme?: 'dark' | 'light';
  insets?: { top: number; bottom: number };
  service?: string;
  beta?: boolean;
  sayfa?: string;
};
