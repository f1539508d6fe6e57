/*
 * Opens the kit's gallery as a beta build on each system and gathers console messages about
 * missing styles, listening before the page loads so that early ones count too.
 */
import { expect, test } from '../temel';

for (const os of ['ios', 'android']) {
  test(`every view of the kit names styles that exist on ${os}`, async ({ ac, page }) => {
    const hatalar: string[] = [];
    // Beta builds say so: "... bulunamadı, className: ...".
    page.on(
      'console',
      (mesaj) => mesaj.text().includes('className:') && hatalar.push(mesaj.text()),
    );
    await ac({ sayfa: 'kit', member: 'ayse', beta: '1', os });
    await expect(page.getByText('Buttons', { exact: true })).toBeVisible();
    expect(hatalar).toEqual([]);
  });
}
