import type { CSSProperties, SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import { paketResmi } from './paketResmi';
import type { ResimGorunumu as Tur } from './resimGorunumuTuru';

const renkler =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAwAAAAMCAIAAADZF8uwAAABx0lEQVR42gG8AUP+AKW+06rB1KvB0qm/0K7C06vB06TB0afG06TF0p7BzaPE0aLE0gCmvNCpvdCrvs+pv8+pwc+mv82ivsyjwcygwcugwcyiws6WuscAssDPssDOssLPssXRr8XOr8XNscbNrsbKrcfLrcfOpMHJkbW+AMfM1sfN1cfP1cfQ2MfT2MrW2MrW2MfW1sLU1rnN0qvFyabBxgDQ0dbR0tXT09bU1tnU2NrR1tfN1NbH09O5ycytv8esv8ipvMUAyczNysvMy8rMysrNwsXJu8DFtr3FqrW+l6i0kqW1lqe4jJ6xALe/wre9wbS5vauyuqOst52otpKhsYOTp3qNpHaOpW6JoGGAmgCZpbOapbOSna2GmKiInat/laVngZZge5JbeZJKcI1CbYshZIUAeYagdYKca3qVZnmTZn6QU3CBPF11P2N3Kl11AEluAEpuADxnAF5lh1Zgf09ZeFBXd0VOaTNAWDA/WSNEXAA5WgAhVAAFRwAARgBHO2ZKPmRLO2FIOF1IPVRBNUsuH0YAGkEAADkAADMAAC8AACkARxZUSxhTSRdPQx9LQyhGOBY9IAA2AQAxAAAYAAAAAAAAAAAAsm/wDqOm5QUAAAAASUVORK5CYII=';
const zemin = { background: `url("${renkler}") center/cover`, display: 'block' };

const gelmedi = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.src = renkler;
};

// What a whole picture leaves free of its frame is the frame's, as on a phone.
const geldi = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  if (currentTarget.src !== renkler) currentTarget.style.background = 'none';
};

/** The browser's own picture: the phone's image view, rebuilt for browsers, drops frames in long lists. */
export const ResimGorunumu: Tur = ({
  source,
  contentFit,
  accessibilityLabel = '',
  blurRadius,
  style,
}) => {
  const src = (typeof source === 'string' ? source : paketResmi(source)?.uri) || renkler;
  const stil = {
    ...zemin,
    objectFit: contentFit,
    ...(blurRadius && { filter: `blur(${blurRadius}px)`, scale: '1.5' }),
    ...StyleSheet.flatten(style),
  } as CSSProperties;
  // With another source it is another picture: the old one must not linger in a reused row.
  return (
    <img
      key={src}
      src={src}
      alt={accessibilityLabel}
      onError={gelmedi}
      onLoad={contentFit === 'contain' ? geldi : undefined}
      decoding="async"
      style={stil}
    />
  );
};
