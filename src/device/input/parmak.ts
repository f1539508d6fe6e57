/** On a phone there is a finger. */
export function fareyiParmakYap() {}
