/*
 * Makes two separate state boxes when the module loads, both given false.
 */
import { createStateBox } from '../createStateBox';

export const gonderiDebugBox = createStateBox('gonderi', false);
export const gonderiPuan5DebugBox = createStateBox('gonPuan5', false);
