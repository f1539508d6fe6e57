import { useEkMetin } from '../../../lang/useEkMetin';
import { IkonMtMikrofonBos } from '../../../ui/icon/ikonlar';
import { InputIkonu } from '../thread/InputIkonu';

/** Begins a voice message. */
export const MesajSesGonderButon = ({ onPress }: { onPress: () => void }) => (
  <InputIkonu Ikon={IkonMtMikrofonBos} accessTitle={useEkMetin()('sesKaydet')} onPress={onPress} />
);
