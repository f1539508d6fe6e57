import { type Context, type ReactNode, useState } from 'react';

type Props<T> = {
  Deger: Context<T | undefined>;
  Ayarla: Context<((deger: T) => void) | undefined>;
  ilk: T;
  children: ReactNode;
};

/** A small shared value with one context to read it and one to set it: who only sets is never redrawn. */
export function DurumSaglayici<T>({ Deger, Ayarla, ilk, children }: Props<T>) {
  const [deger, setDeger] = useState(ilk);
  return (
    <Ayarla value={setDeger}>
      <Deger value={deger}>{children}</Deger>
    </Ayarla>
  );
}
