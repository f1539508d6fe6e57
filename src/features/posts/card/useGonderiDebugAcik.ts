import { gonderiDebugBox, gonderiPuan5DebugBox } from '../../../base/log/gonderiDebugBox';

/** Which debug panels cards show. A switch is seen at a card's next drawing: it doesn't redraw them all. */
export function useGonderiDebugAcik() {
  // The compiler would read the switches once for the life of the card.
  'use no memo';
  return { gonderi: gonderiDebugBox.get(), puan: gonderiPuan5DebugBox.get() };
}
