/*
 * Offers a button that throws on purpose and, under it, a line telling whether the crash reporter
 * is on. That state is read while drawing, so the line shows it as of the last drawing.
 */
import { cokmeBildirici } from '../../../device/reports/cokmeBildirici';
import { Widget } from '../../../lists/Widget';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

const COKME_TOPLAYICI = 'Lirevo Crash';

/**
 * Throws from the press handler, not while drawing, so the panel itself can still be shown.
 */
const cok = () => {
  throw new Error('Test crash');
};

/** Shows that crashes are reported, by a crash. */
export const CrashDebug = () => (
  <Widget baslik={COKME_TOPLAYICI}>
    <Kap className="ph-4 gap-2">
      <Buton className="self-start" onPress={cok}>
        Crash
      </Buton>
      <Yazi>{`${COKME_TOPLAYICI} ${cokmeBildirici.acikMi() ? 'açık' : 'kapalı'}`}</Yazi>
    </Kap>
  </Widget>
);
