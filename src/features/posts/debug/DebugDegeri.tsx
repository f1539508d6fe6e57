/*
 * Displays one value in either of two ways: what emptyObject accepts becomes short inline text,
 * and the rest becomes a "Json" label that opens the whole structure in a scrolling sheet.
 */
import { emptyObject } from '../../../base/emptyObject';
import { JsonView } from '../../../ui/JsonView';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';

/** A debug fact as text; a record opens in a sheet. */
export function DebugDegeri({ deger, active }: { deger: unknown; active: boolean }) {
  if (emptyObject(deger)) {
    // Here undefined, null and objects become '', while 0 and false pass through and read '0' and
    // 'false'.
    const yazi = deger === undefined || deger === null || typeof deger === 'object' ? '' : deger;
    return (
      <Yazi fontSize={12} active={active}>
        {String(yazi)}
      </Yazi>
    );
  }
  return (
    <AcilirMenu
      icerik={() => (
        <AcilirMenuScroll contentClassName="ph-4">
          <JsonView json={deger} noKucultme />
        </AcilirMenuScroll>
      )}
    >
      <Yazi fb active fontSize={12}>
        Json
      </Yazi>
    </AcilirMenu>
  );
}
