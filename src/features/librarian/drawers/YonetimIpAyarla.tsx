/*
 * Draws a small button that sends one request and shows that it is running until the answer
 * arrives.
 */
import { memo, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Buton } from '../../../ui/button/Buton';

/** Lets the service know the address that the administrator works from. */
export const YonetimIpAyarla = memo(() => {
  const istekGet = useIstekGet();
  const [loading, setLoading] = useState(false);
  const ayarla = useNonReactiveCallback(async () => {
    // A press during a running request is dropped, so one request is under way at a time.
    if (loading) return;
    setLoading(true);
    await istekGet('v2/yonetim/genel/ipAyarla');
    setLoading(false);
  });
  return (
    <Buton size="small" variant="cizgi" loading={loading} onPress={() => void ayarla()}>
      IP Ayarla
    </Buton>
  );
});
