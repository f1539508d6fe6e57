import type { ReklamAlaniProps } from './reklamAlaniTuru';

/** Stays empty as long as the app has no ad network. */
export const ReklamAlani = (_props: ReklamAlaniProps) => null;
