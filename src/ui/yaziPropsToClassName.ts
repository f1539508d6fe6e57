import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { RenkAdi } from './icon/ikonProps';

export type YaziProps = {
  children?: ReactNode;
  baslik?: string;
  title?: string;
  b?: string;
  /** A run of an enclosing text: keeps the size and colour around it. */
  noTextClass?: boolean;
  active?: boolean;
  activeKirmizi?: boolean;
  fl?: boolean;
  fm?: boolean;
  fb?: boolean;
  silik?: boolean;
  silikLight?: boolean;
  silikV2?: boolean;
  tekSatir?: boolean;
  textCenter?: boolean;
  fontSize?: number;
  color?: RenkAdi;
  className?: string;
  style2?: StyleProp<TextStyle>;
  satirSayisi?: number;
  nativeSelectable?: boolean;
  /** How many times larger the phone's own setting may make it, where its room can't grow. */
  nativeEnCokKat?: number;
  accessTitle?: string;
  noAccess?: boolean;
  // Heading marks of the web site.
  h1?: boolean;
  h2?: boolean;
  h3?: boolean;
  hLevel?: number;
  webTitle?: string;
};

export function yaziPropsToClassName(p: YaziProps): string {
  return [
    p.noTextClass || p.className?.includes('text-alt') ? 'text-alt' : 'text',
    p.active && 'text-mavi',
    p.activeKirmizi && 'text-kirmizi',
    p.fl && 'font-light',
    p.fm && 'font-medium',
    p.fb && 'font-bold',
    p.silik && 'text-silik',
    p.silikLight && 'text-silik-v3',
    p.silikV2 && 'text-silik-v2',
    p.tekSatir && 'truncate',
    p.textCenter && 'text-center',
    p.fontSize && `text-${p.fontSize}`,
    p.color && `text-${p.color}`,
    p.className,
  ]
    .filter(Boolean)
    .join(' ');
}
