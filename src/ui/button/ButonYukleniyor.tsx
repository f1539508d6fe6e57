import { Kap } from '../Kap';

const yanlar: Record<string, string> = { small: '7', 'small-medium': '8', large: '10' };

type Props = { size?: string; className?: string; ikon?: boolean };

/** A grey block in the place of a button. */
export function ButonYukleniyor({ size = '', className = '', ikon }: Props) {
  const yan = yanlar[size] ?? '8_5';
  return (
    <Kap className={`bg-gri rounded-4 h-${yan} ${ikon ? `w-${yan}` : 'min-w-4'} ${className}`} />
  );
}
