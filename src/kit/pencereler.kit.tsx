/*
 * Opens sheets, questions, toasts and a phone dialog from a row of buttons. Pencere supplies the
 * opening button for most of the sheets, and their content receives setHiddenVisible to close
 * itself. Questions go through the single function sor, and their answers mostly end in a toast.
 * Several cases concern timing: a question asked from a sheet, after another question, or just
 * after everything was closed.
 */
import { useState } from 'react';
import { Input } from '../forms/Input';
import { useMesaj } from '../state/message/useMesaj';
import { useSetAlertModal } from '../state/message/useSetAlertModal';
import { Buton } from '../ui/button/Buton';
import {
  IkonMtCopKutusuBos,
  IkonMtKaydetBos,
  IkonMtPaylasIos,
  IkonMtSagOk,
} from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { modalDelayAlert } from '../ui/message/modalDelayAlert';
import { Uyari } from '../ui/message/Uyari';
import { MesajYaz } from '../ui/page/MesajYaz';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';
import { AcilirMenuBaslik } from '../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuItem } from '../ui/sheet/AcilirMenuItem';
import { AcilirMenuKareButon } from '../ui/sheet/AcilirMenuKareButon';
import { AcilirMenuListe } from '../ui/sheet/AcilirMenuListe';
import { AcilirMenuScroll } from '../ui/sheet/AcilirMenuScroll';
import { AcilirMenuView } from '../ui/sheet/AcilirMenuView';
import type { AcilirMenuProps } from '../ui/sheet/acilirMenuProps';
import { Popover } from '../ui/sheet/Popover';
import { useModalKapatHepsi } from '../ui/sheet/useModalKapatHepsi';

export const baslik = 'Sheets, questions and toasts';

/**
 * Forty titles, '1. kitap' to '40. kitap', enough to make the sheet scroll. The number keeps them
 * unique, as they are also the keys.
 */
const kitaplar = Array.from({ length: 40 }, (_, sira) => `${sira + 1}. kitap`);
const UZUN =
  'Taslağı silerseniz yazdıklarınız geri gelmez. İsterseniz önce bir kopyasını saklayabilir, sonra yeniden düzenleyebilirsiniz.';

/**
 * Takes ad for the button and forwards all other props to AcilirMenu. children is left out of the
 * type because the button made here fills that place, so a caller cannot pass its own.
 */
function Pencere({ ad, ...menu }: Omit<AcilirMenuProps, 'children'> & { ad: string }) {
  return (
    <AcilirMenu {...menu}>
      <Buton variant="cizgi">{ad}</Buton>
    </AcilirMenu>
  );
}

function Yorum({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  // The draft belongs to this component, so it lasts as long as the sheet's content stays mounted.
  // An empty draft disables the send button, while a single space is enough to enable it.
  const [yazi, setYazi] = useState('');
  const { mesajBilgi } = useMesaj();
  return (
    <AcilirMenuScroll contentClassName="ph-4 gap-4">
      <Input baslik="Yorumunuz" cokluSatir value={yazi} onChangeText={setYazi} maxUzunluk={140} />
      <Buton
        disabled={!yazi}
        onPress={() => {
          // Asks the sheet to close before showing the toast. yazi is still the text from this
          // render, so closing cannot change what the toast says.
          setHiddenVisible();
          mesajBilgi(yazi);
        }}
      >
        Gönder
      </Buton>
    </AcilirMenuScroll>
  );
}

export default function Pencereler() {
  const { mesajBilgi, mesajHata } = useMesaj();
  const sor = useSetAlertModal();
  // Shared by the Question button and the delete item in the first sheet, so both ask with the
  // same words and report either answer with a toast.
  const silmeyiSor = () =>
    sor({
      baslik: 'Emin misiniz?',
      bilgi: UZUN,
      tamamYazisi: 'Sil',
      onTamam: () => mesajBilgi('Silindi'),
      onVazgec: () => mesajBilgi('Vazgeçildi'),
    });
  // Takes no particular sheet as its argument; kapanirkenSor uses it to close what is open without
  // holding a setHiddenVisible.
  const hepsiniKapat = useModalKapatHepsi();
  // Also serves as both onTamam and onVazgec in 'Question after question', so either answer to the
  // first question leads to this one.
  const ikinciyiSor = () => sor({ bilgi: 'İkinci soru', onTamam: () => mesajBilgi('İkinci') });
  // Runs on a fixed timeline: the first question at 0 ms, the closing call at 1000 ms and the
  // second question at 1100 ms. The gap of 100 ms puts the new question close behind the closing
  // of the old one. Raising 1000 above 1100 would reverse the order and close the second question
  // instead. The timers do not depend on an answer, so both calls happen even if the first
  // question was answered earlier.
  const kapanirkenSor = () => {
    sor({ bilgi: 'İlk soru', onVazgec: () => mesajBilgi('İlk') });
    setTimeout(hepsiniKapat, 1000);
    setTimeout(ikinciyiSor, 1100);
  };
  // The sheets differ in what closes them. Book rows and the 'Paylaş' tile are handed
  // setHiddenVisible, whereas the other two tiles are not. In 'Sheet in a sheet' both header
  // buttons close the outer sheet, and the inner Pencere has its own. The long note repeats UZUN
  // 16 times so that its text outgrows a small screen.
  return (
    <Kap className="flex-row flex-wrap items-center gap-2">
      <AcilirMenuListe
        baslik="İleti"
        liste={[
          { title: 'Kaydet', IkonR: IkonMtKaydetBos, onPress: () => mesajBilgi('Kaydedildi') },
          { title: 'Raflar', bilgi: 'Okudu, Okuyor', SagIkon: IkonMtSagOk, sayi: 3 },
          {
            title: 'Sil',
            IkonR: IkonMtCopKutusuBos,
            kirmizi: true,
            bilgi: 'Geri alınamaz',
            // The question is put off by modalDelayAlert milliseconds instead of being asked
            // within the press, which gives the sheet time to get out of the way. Asking at once
            // would bring up the question while the sheet is still there.
            onPress: () => setTimeout(silmeyiSor, modalDelayAlert),
          },
        ]}
      >
        <Buton variant="cizgi">Sheet</Buton>
      </AcilirMenuListe>
      <Pencere
        ad="Long sheet"
        baslik="Kitaplar"
        icerik={({ setHiddenVisible }) => (
          <AcilirMenuScroll contentClassName="ph-4">
            {kitaplar.map((title) => (
              <AcilirMenuItem
                key={title}
                title={title}
                onPress={() => mesajBilgi(title)}
                setHiddenVisible={setHiddenVisible}
              />
            ))}
          </AcilirMenuScroll>
        )}
      />
      <Pencere ad="Input" baslik="Yorum" nativeIsHasInput icerik={(menu) => <Yorum {...menu} />} />
      <Pencere
        ad="Tiles"
        icerik={(menu) => (
          <AcilirMenuView contentClassName="ph-4 pv-4">
            <Kap className="flex-row gap-2">
              <AcilirMenuKareButon
                {...menu}
                title="Paylaş"
                IkonR={IkonMtPaylasIos}
                onPress={() => mesajBilgi('Paylaş')}
              />
              <AcilirMenuKareButon active title="Kaydet" IkonR={IkonMtKaydetBos} nokta />
              <AcilirMenuKareButon kirmizi title="Sil" IkonR={IkonMtCopKutusuBos} />
            </Kap>
          </AcilirMenuView>
        )}
      />
      <Pencere
        ad="Sheet in a sheet"
        nativeNoCloseOnSwipe
        icerik={({ setHiddenVisible }) => (
          <AcilirMenuView contentClassName="pb-10">
            <AcilirMenuBaslik
              onGeriIkonPress={setHiddenVisible}
              sagButonBaslik="Bitti"
              sagButonOnPress={setHiddenVisible}
            >
              Raflar
            </AcilirMenuBaslik>
            <Kap className="p-4 items-center">
              <Pencere ad="Open another" baslik="Üstteki" icerik={() => <MesajYaz />} />
            </Kap>
          </AcilirMenuView>
        )}
      />
      <Pencere
        ad="Dark"
        renkTuru="forceSiyah"
        baskinBg
        icerik={() => (
          <AcilirMenuView contentClassName="pb-10">
            <MesajYaz siyah noMenuIci bilgi="Bağlantınızı kontrol ediniz." />
          </AcilirMenuView>
        )}
      />
      <Popover baslik="Okur puanı" bilgi="Okurların verdiği puanların ortalaması." isButonVar />
      <Buton variant="cizgi" onPress={silmeyiSor}>
        Question
      </Buton>
      <Buton
        variant="cizgi"
        onPress={() => sor({ baslik: 'Kurallar', bilgi: `${UZUN} `.repeat(16) })}
      >
        Long note
      </Buton>
      <Buton
        variant="cizgi"
        onPress={() => sor({ bilgi: 'Hesabınız onaylandı.', noCloseOnPressBackground: true })}
      >
        Note
      </Buton>
      <Buton
        variant="cizgi"
        onPress={() => sor({ bilgi: 'İlk soru', onTamam: ikinciyiSor, onVazgec: ikinciyiSor })}
      >
        Question after question
      </Buton>
      <Buton variant="cizgi" onPress={kapanirkenSor}>
        Question while closing
      </Buton>
      <Buton variant="cizgi" onPress={() => mesajBilgi('Kitaplığınıza eklendi')}>
        Toast
      </Buton>
      <Buton variant="cizgi" onPress={() => mesajHata({ mesaj: UZUN, uzun: true })}>
        Error toast
      </Buton>
      <Buton variant="cizgi" onPress={() => Uyari('Bu sürüm artık desteklenmiyor.', 'Güncelleme')}>
        Phone dialog
      </Buton>
    </Kap>
  );
}
