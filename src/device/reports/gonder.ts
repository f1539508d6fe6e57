/** Sends a report. Its failure concerns nobody. */
export async function gonder(adres: string, govde: unknown) {
  try {
    await fetch(adres, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(govde),
    });
  } catch {
    // There is nobody to tell.
  }
}
