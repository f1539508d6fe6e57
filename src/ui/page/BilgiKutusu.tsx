/*
 * Draws a red note: an icon in a column at the left, a title and text beside it, and optionally a
 * confirming button and a cross. The icon column and the cross are placed absolutely, so the
 * paddings of the box and of the text make the room for them. The ground colour follows the
 * current theme.
 */
import type { ViewStyle } from 'react-native';
import { useCeviri } from '../../lang/useCeviri';
import { useMevcutTema } from '../../style/temaContext';
import { Buton } from '../button/Buton';
import { RNSS, View } from '../hamGorunumler';
import { IkonBilgiC, IkonMtCarpi } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { Press } from '../Press';
import { styleTema } from '../styleTema';
import { uiDegiskenler } from '../uiDegiskenler';
import { Yazi } from '../Yazi';

const { icerikList, borderRadius } = uiDegiskenler;
const { bosluk, icBosluk } = icerikList;
/**
 * Width of the icon column and, with icBosluk twice, the least height of the box.
 */
const IKON = 48;
/**
 * The paddingLeft of the box adds up the column's offset, its width of 48 and a gap, so these must
 * change together. The column stretches from top to bottom but stops at 100 points, so beside a
 * long text the icon stays near the top instead of sinking to the middle. The two Zemin styles are
 * reached through styleTema by their suffix.
 */
const stiller = RNSS.create({
  kutu: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: 8,
    padding: bosluk,
    paddingLeft: bosluk + IKON + icBosluk,
    borderRadius,
    minHeight: IKON + 2 * icBosluk,
  },
  geceZemin: { backgroundColor: 'rgba(200,0,0,0.4)' },
  gunduzZemin: { backgroundColor: 'rgba(200,0,0,0.1)' },
  yansiz: { marginHorizontal: 0 },
  ust: { marginTop: 8 },
  alt: { marginBottom: 8 },
  ikonSutunu: {
    position: 'absolute',
    left: bosluk,
    top: 0,
    bottom: 0,
    width: IKON,
    maxHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ikon: { backgroundColor: 'rgba(200,0,0,0.9)', borderRadius: IKON, padding: 5, paddingTop: 4 },
  yazi: { width: '100%' },
  yaziDar: { paddingRight: 20 },
  tamam: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: icBosluk },
  kapat: { position: 'absolute', top: 0, right: 0, width: 40, height: 35 },
  kapatDugme: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

type Props = {
  /**
   * Its line is drawn even without a text, unlike the title's.
   */
  bilgi?: string;
  baslik?: string;
  Ikon?: IkonTuru;
  onTamam?: () => void;
  /**
   * Shown as given, while the default word goes through yaziBuyut first. An empty string counts as
   * absent.
   */
  tamamYazisi?: string;
  /**
   * Brings the cross and 20 points of right padding on the text to keep it clear.
   */
  onKapat?: () => void;
  noYanBosluk?: boolean;
  ustBosluk?: boolean;
  altBosluk?: boolean;
};

/** The older note, on red. */
export function BilgiKutusu(p: Props) {
  const { Ikon = IkonBilgiC, onTamam, onKapat } = p;
  const tema = useMevcutTema();
  const { tamam, yaziBuyut, kapat } = useCeviri('ortak');
  // Later entries win in a style array, so yansiz has to follow kutu to turn its side margins of 8
  // into 0. Flags that are off leave falsy entries, which React Native skips.
  return (
    <View
      style={[
        stiller.kutu,
        styleTema<ViewStyle, 'Zemin'>(tema, stiller, 'Zemin'),
        p.noYanBosluk && stiller.yansiz,
        p.ustBosluk && stiller.ust,
        p.altBosluk && stiller.alt,
      ]}
    >
      <View style={stiller.ikonSutunu}>
        <View style={stiller.ikon}>
          {/* As high as wide, for a round disk. */}
          <Ikon fontSize={24} fontSizeForHeight={18} color="beyaz-gunduz" />
        </View>
      </View>
      <View style={[stiller.yazi, !!onKapat && stiller.yaziDar]}>
        {!!p.baslik && (
          <Yazi fb className="leading-20">
            {p.baslik}
          </Yazi>
        )}
        <Yazi className="leading-20">{p.bilgi}</Yazi>
        {onTamam && (
          <View style={stiller.tamam}>
            <Buton variant="text" onPress={onTamam}>
              {p.tamamYazisi || yaziBuyut(tamam)}
            </Buton>
          </View>
        )}
      </View>
      {onKapat && (
        <View style={stiller.kapat}>
          <Press style={stiller.kapatDugme} onPress={onKapat} accessTitle={kapat}>
            <IkonMtCarpi silik />
          </Press>
        </View>
      )}
    </View>
  );
}
