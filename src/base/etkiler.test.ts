/*
 * Draws one view with five records in turn and counts how often each deep hook runs.
 */
import { renderHook } from '@testing-library/react';
import { useDeepEffect, useDeepEffectOnlyUpdate } from './etkiler';
import { useDeepMemo } from './useDeepMemo';

/**
 * The second equals the first, and each function is a new one, so the content is new in drawings
 * 1, 3, 4 and 5.
 */
const cizimler = [{ id: 1 }, { id: 1 }, { id: 2 }, { f: () => {} }, { f: () => {} }];

test('deep dependencies count by content; one that is always new only runs each time', () => {
  const izler = { memo: 0, etki: [] as string[], guncelleme: 0 };
  const { rerender, unmount } = renderHook(
    (kayit: object) => {
      useDeepMemo(() => izler.memo++, [kayit]);
      useDeepEffectOnlyUpdate(() => void izler.guncelleme++, [kayit]);
      useDeepEffect(() => {
        izler.etki.push('+');
        return () => void izler.etki.push('-');
      }, [kayit]);
    },
    { initialProps: cizimler[0] },
  );
  for (const kayit of cizimler.slice(1)) rerender(kayit);
  unmount();
  // The update effect leaves out the first drawing, 4 - 1 = 3; the last '-' comes from the
  // unmount.
  expect(izler).toEqual({ memo: 4, guncelleme: 3, etki: [...'+-+-+-+-'] });
});
