/*
 * Checks which width is asked for when a picture is drawn, and which sources are left untouched.
 */
import { resimCek, resimOptimize } from './resimAdresleri';

const kapak = resimCek('/resimler/kitaplar/1.jpg');

// The margin of 30 sets the bounds: 34 + 30 just fits 64, 35 + 30 needs 96, and 400 + 30 is beyond
// the list.
test.each([
  [34, 64],
  [35, 96],
  [120, 256],
  [400, 640],
  [undefined, 640],
])('a picture drawn %p points wide comes %i wide', (width, genislik) => {
  expect(resimOptimize({ width, src: kapak })).toMatch(
    new RegExp(`/size:${genislik}/plain/${encodeURIComponent(kapak)}$`),
  );
});

test('pictures of others, and those packed with the app, come as they are', () => {
  for (const src of ['https://baska.example/a.jpg', 12, null]) {
    expect(resimOptimize({ width: 40, src })).toBe(src);
  }
});
