import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const CIFT_DOKUNUS = 300;
// Phones leave out a view in which there is nothing to see, and touches go through it.
const engel = { ...StyleSheet.absoluteFill, backgroundColor: '#00000002' };

/** Over what has just come: the second tap of a double tap would press what lies under the finger now. */
export function CiftDokunusEngeli() {
  const [gectiMi, setGectiMi] = useState(false);
  useEffect(() => {
    const zamanlayici = setTimeout(() => setGectiMi(true), CIFT_DOKUNUS);
    return () => clearTimeout(zamanlayici);
  }, []);
  return gectiMi ? null : <View style={engel} />;
}
