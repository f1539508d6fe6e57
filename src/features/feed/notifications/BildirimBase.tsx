/*
 * Lays out a notification as one pressable row, tinted while it is unread.
 */
import type { ReactNode } from 'react';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';

type Props = {
  noPress?: boolean;
  onPress?: BasmaEylemi;
  /**
   * An unread row leaves out the bg-ana class and takes the tint as a style, so the two
   * backgrounds do not compete. Left undefined, the row counts as read.
   */
  isOkunmadi?: boolean;
  children: ReactNode;
  className?: string;
};

const okunmadi = { backgroundColor: 'rgba(250, 216, 216, 0.27)' };

/** The frame of a notification. */
export const BildirimBase = ({ noPress, onPress, isOkunmadi, children, className = '' }: Props) => (
  <Dugme
    noButtonRole
    className={`flex-row gap-3 pv-3 ph-4 active:bg-button-selected ${isOkunmadi ? '' : 'bg-ana'} ${className}`}
    style2={isOkunmadi ? okunmadi : undefined}
    onPress={onPress}
    noPress={noPress}
  >
    {children}
  </Dugme>
);
