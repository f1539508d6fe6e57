/*
 * Runs the start script as a process of its own and uses what it serves in a desktop window. The
 * address is read from the script's output, the language is chosen outside the frame and checked
 * inside it, and after an interrupt neither address may answer.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, test } from '@playwright/test';

test.use({
  viewport: { width: 1280, height: 900 },
  isMobile: false,
  hasTouch: false,
  locale: 'tr-TR',
});

test('npm start shows the app in a phone whose switches work, and ends with all that it started', async ({
  page,
}) => {
  test.setTimeout(240_000);
  const islem = spawn(process.execPath, ['--import', 'tsx', 'scripts/baslat.ts'], {
    env: { ...process.env, PORT: '8300' },
  });
  // Listens before the signal is sent, since `once` does not report an exit that has already
  // happened.
  const bitis = once(islem, 'exit');
  try {
    let cikti = '';
    for (const akis of [islem.stdout, islem.stderr]) akis.on('data', (parca) => (cikti += parca));
    const adresi = () => /Lirevo is here: +(\S+)/.exec(cikti)?.[1] ?? '';
    await expect.poll(adresi, { timeout: 180_000 }).not.toBe('');

    await page.goto(adresi());
    const telefon = page.frameLocator('iframe');
    await expect(telefon.getByRole('tab', { name: 'Konular' })).toBeVisible({ timeout: 30_000 });
    await page.getByLabel('Language').selectOption('English');
    await expect(telefon.getByRole('tab', { name: 'Topics' })).toBeVisible({ timeout: 30_000 });
    const appAdresi = page.frames()[1]?.url() ?? '';

    islem.kill('SIGINT');
    await bitis;
    expect(islem.exitCode).toBe(0);
    await expect(fetch(adresi())).rejects.toThrow();
    await expect.poll(() => fetch(appAdresi).then(Boolean, () => false)).toBe(false);
  } finally {
    // Ends the script when a check above has failed; after a normal exit it has no effect.
    islem.kill('SIGTERM');
  }
});
