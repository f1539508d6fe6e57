/*
 * Lets the phone's and the browser's status bar take the same props.
 */
import type { ReactNode } from 'react';

export type DurumCubugu = (props: { hidden: boolean; style: 'light' | 'dark' }) => ReactNode;
