import type { ReactNode } from 'react';

/** Will hold the uploads that go on while the reader does something else. */
export const KuyrukProvider = ({ children }: { children: ReactNode }) => children;
