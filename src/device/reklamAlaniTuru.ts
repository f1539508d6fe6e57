export type ReklamAlaniProps = {
  /** The ad unit. */
  id?: string | number;
  width: number;
  height: number;
};
