/** Sends a report that nobody waits for. */
export function gonder(adres: string, govde: unknown) {
  fetch(adres, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(govde),
  }).catch(() => {});
}
