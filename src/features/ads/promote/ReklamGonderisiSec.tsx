/*
 * Shows the field for a post's link, a short guide to finding that link, the current message and a
 * button that moves on. It keeps neither text nor result itself: the field displays kontrol.yazi
 * and hands changes to kontrol.yaz, while the keyboard's submit and the button both call
 * kontrol.hemenKontrolEt. A post that is found reaches the parent through the same kontrol object,
 * and the parent then puts the budget in place of this step.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { ayarlar } from '../../../base/config/ayarlar';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useIlkEffect } from '../../../base/etkiler';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Buton } from '../../../ui/button/Buton';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { useGonderiKontrol } from './useGonderiKontrol';

// A field that has the focus before its sheet has risen pulls the screen along.
const SAYFA_YUKSELIRKEN = 500;

type Props = { kontrol: ReturnType<typeof useGonderiKontrol> };

/** The first step of an ad: which post it shows. */
export function ReklamGonderisiSec({ kontrol }: Props) {
  const { ileri } = useCeviri('ortak');
  const ek = useEkMetin();
  const alanRef = useRef<TextInput>(null);
  // With a post's id the next step is about to come.
  useIlkEffect(() => {
    // Text at mount means that an id came with the form, so no keyboard rises for a step that may
    // be gone in a moment.
    if (kontrol.yazi) return;
    // The optional call covers a field that is not mounted when the 500 ms are over.
    const odak = setTimeout(() => alanRef.current?.focus(), SAYFA_YUKSELIRKEN);
    // Leaving this step within the 500 ms cancels the focus.
    return () => clearTimeout(odak);
  });
  return (
    <>
      {derlemeBilgileri.beta && (
        <Buton variant="text" onPress={() => kontrol.yaz(ayarlar.testGonderiUrl)}>
          Test Gönderi
        </Buton>
      )}
      <Input
        baslik={ek('gonderiBaglantisi')}
        placeholder={ek('ornek')(`${ayarlar.siteUrl}/gonderi/123456`)}
        value={kontrol.yazi}
        onChangeText={kontrol.yaz}
        inputFieldRef={alanRef}
        autoCapitalize="none"
        returnKeyType="next"
        onSubmitEditing={kontrol.hemenKontrolEt}
      />
      <Kap className="gap-2">
        <Yazi fm fontSize={14}>
          {ek('baglantiKopyalayin')}
        </Yazi>
        <Yazi fontSize={14}>
          {`${ek('baglantiNerede')} `}
          <IkonMtNoktalarYatay fontSize={14} />
          {` ${ek('baglantiUcNokta')}`}
        </Yazi>
        <Yazi silik fontSize={14}>
          {ek('istatistiktenReklam')}
        </Yazi>
      </Kap>
      {!!kontrol.mesaj && (
        <Yazi fb activeKirmizi>
          {kontrol.mesaj}
        </Yazi>
      )}
      <Buton size="large" loading={kontrol.kontrolEdiliyor} onPress={kontrol.hemenKontrolEt}>
        {ileri}
      </Buton>
    </>
  );
}
