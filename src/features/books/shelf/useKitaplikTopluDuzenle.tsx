/*
 * Gives a library shelf its multi-select mode, in which one request removes the chosen books or
 * sets their date. The list hook hands over the selected ids, a loading flag and a way to clear
 * the selection, and both actions go through the same sender. On success that sender empties the
 * selection, resets the cache and reloads the list through the ref it was given.
 */
import { useCacheSifirla } from '../../../api/useCacheSil';
import { useIstekPost } from '../../../api/useIstekPost';
import { useSetKitapDegisim } from '../../../api/useSetKitapDegisim';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ListIslemRef } from '../../../lists/listeTurleri';
import { useListeDuzenle } from '../../../lists/useListeDuzenle';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { TopluIslemler } from './TopluIslemler';

const EN_COK = 100;
/**
 * This set is spread into the next one, so a shelf added here becomes editable as well as dated.
 */
const tarihliler = new Set(['okuduklari', 'okuyacaklari']);
const duzenlenenler = new Set([
  ...tarihliler,
  'okuyorOlduklari',
  'yarimBiraktiklari',
  'kutuphanesi',
]);

type Istek = { isBen: boolean; raf: string; listIslemRef: ListIslemRef };

/** Lets members act on many books of their library at once. */
export function useKitaplikTopluDuzenle({ isBen, raf, listIslemRef }: Istek) {
  const ek = useEkMetin();
  const setAlertModal = useSetAlertModal();
  const istekPost = useIstekPost();
  const cacheSifirla = useCacheSifirla();
  const kitapDegisti = useSetKitapDegisim();
  const { ekle: yazi } = useCeviri('ortak');

  return useListeDuzenle({
    isActive: isBen && duzenlenenler.has(raf),
    maxSecili: EN_COK,
    xIcerigiBaslik: ek('secilenKitap'),
    noIcerikBaslik: ek('kitapSozu'),
    islemler: ({ ids, isLoading, setIsLoading, secililerBosalt, setHiddenVisible }) => {
      const gonder = async (islem: string, alanlar?: object) => {
        // The ids are one comma-separated text, so an empty selection is falsy and sends nothing.
        if (isLoading || !ids) return false;
        setIsLoading(true);
        const { bilgi } = await istekPost(`v2/uyeler/okumalar/${islem}`, { ids, ...alanlar });
        setIsLoading(false);
        // Without bilgi the request counts as failed: the selection is kept for another try and
        // the caller gets false.
        if (!bilgi) return false;
        secililerBosalt();
        cacheSifirla('topluDuzenle');
        if (islem === 'topluSil') {
          // Their buttons show on other pages too.
          for (const id of ids.split(',')) {
            // For ids "12,15" this announces two changes, each setting the state back to '0'.
            kitapDegisti({ id, okumaDurumuButon: { durum: '0', yazi } });
          }
        }
        listIslemRef.current?.yenile?.();
        return true;
      };
      return (
        <TopluIslemler
          setHiddenVisible={setHiddenVisible}
          isLoading={isLoading}
          tarihliMi={tarihliler.has(raf)}
          kaldir={() => {
            if (isLoading) return;
            setAlertModal({
              baslik: ek('profilimdenKaldir'),
              bilgi: ek('profilimdenKaldirSorusu'),
              // Only topluSil announces button changes, so removal from kutuphanesi goes without
              // them.
              onTamam: () =>
                void gonder(raf === 'kutuphanesi' ? 'topluKutuphanedenSil' : 'topluSil'),
            });
          }}
          tarihiAyarla={async (tarihsaat) => {
            // A failed request leaves the menu as it was.
            if (await gonder('topluTarihGuncelle', { tarihsaat })) setHiddenVisible();
          }}
        />
      );
    },
  });
}
