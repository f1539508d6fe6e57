import type { Ref } from 'react';
import type { View } from 'react-native';
import type { Olcu } from './Kap';

/** On the web site this one measures; the phone's views report their own layout. */
export const useOnResize = ({
  baseRef,
}: {
  onResize?: (olcu: Olcu) => void;
  baseRef?: Ref<View>;
}) => ({ baseRef });
