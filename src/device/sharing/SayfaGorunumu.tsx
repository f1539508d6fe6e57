import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import type { SayfaGorunumuProps } from './sayfaGorunumuTuru';

const herYer = ['*'];
const saydam = { backgroundColor: 'transparent' };

/** A page of our own in a web view, which exchanges texts with it. */
export function SayfaGorunumu(p: SayfaGorunumuProps) {
  const { html, adres, kalsin, onMesaj, onYuklendi, islemRef } = p;
  const ref = useRef<WebView>(null);
  const [acilis, setAcilis] = useState(0);
  useImperativeHandle(
    islemRef,
    () => ({
      gonder: (metin) => ref.current?.postMessage(metin),
      odakla: () => ref.current?.requestFocus(),
    }),
    [],
  );
  const yenidenAc = () => setAcilis((onceki) => onceki + 1);
  return (
    <WebView
      key={acilis}
      ref={ref}
      source={{ html, baseUrl: adres }}
      style={saydam}
      originWhitelist={herYer}
      onShouldStartLoadWithRequest={({ url, navigationType }) =>
        adres ? navigationType === 'other' : url === 'about:blank'
      }
      onNavigationStateChange={kalsin ? () => ref.current?.stopLoading() : undefined}
      onMessage={({ nativeEvent }) => onMesaj(nativeEvent.data)}
      onLoadEnd={onYuklendi}
      onContentProcessDidTerminate={yenidenAc}
      onRenderProcessGone={yenidenAc}
      // A page that loads things of its own may get taller than a small phone.
      scrollEnabled={!!adres}
      bounces={false}
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      domStorageEnabled={!!adres}
    />
  );
}
