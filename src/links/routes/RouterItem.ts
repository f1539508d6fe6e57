export type RouterTuru = 'stack' | 'liste-tab-ana' | 'liste-tab' | 'modal' | 'yonlendir';

export type RouterItem = {
  turu: RouterTuru;
  /** The key that a redirect leads to. */
  sayfa?: string;
  /** The key whose screen holds this top tab. */
  ustSayfa?: string;
  tabKey?: string;
  initialTabKey?: string;
  noSwipe?: boolean;
  replaceOnSameRoute?: boolean;
  iosContainedModal?: boolean;
};
