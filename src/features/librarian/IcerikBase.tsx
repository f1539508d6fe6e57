/*
 * Draws a box whose spacing and direction are switched on by boolean props. The names of those
 * props are the keys of the style table, so a new style there becomes a new prop, in the types and
 * when drawing.
 */
import type { ReactNode } from 'react';
import { RNSS, View } from '../../ui/hamGorunumler';
import { uiDegiskenler } from '../../ui/uiDegiskenler';

const { bosluk, icBosluk } = uiDegiskenler.icerikList;
/**
 * Order counts, as later styles win: `noYanBosluk` must stay after `kutu` to take its side padding
 * away.
 */
const stiller = RNSS.create({
  kutu: { paddingHorizontal: bosluk },
  row: { flexDirection: 'row' },
  justifyContentEnd: { justifyContent: 'flex-end' },
  wrap: { flexWrap: 'wrap' },
  altBosluk: { paddingBottom: bosluk },
  ustBosluk: { paddingTop: bosluk },
  ustYarimBosluk: { paddingTop: icBosluk },
  noYanBosluk: { paddingHorizontal: 0 },
});

type Secenek = Exclude<keyof typeof stiller, 'kutu'>;
const secenekler = Object.keys(stiller).filter((ad): ad is Secenek => ad !== 'kutu');

/** A box with the side margins of a list's rows. */
export const IcerikBase = ({
  children,
  ...p
}: { children?: ReactNode } & { [Ad in Secenek]?: boolean }) => (
  <View style={[stiller.kutu, ...secenekler.map((ad) => !!p[ad] && stiller[ad])]}>{children}</View>
);
