/*
 * Reads the app's sources as syntax trees, collects the names in their class strings and asks real
 * style engines whether each is known. sinifAdlari walks a tree and hands down whether it is
 * inside a class string, as sinifYeriMi decides. bilinirMi judges a name by whether an engine
 * wrote a note into the shared list, which it empties first.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { type ParserPlugin, parse } from '@babel/parser';
import { type Node, VISITOR_KEYS } from '@babel/types';
import { stilMotoru } from './stilMotoru';
import { stilSayfasi } from './stilSayfasi';
import { ustMenuOlculeri } from './ustMenuOlculeri';

const ustMenu = ustMenuOlculeri(true, undefined);
const notlar: string[] = [];
const konsol = { log: (not: string) => notlar.push(not), error: () => {} };
/**
 * One engine per system, because a name behind ios: or android: is dropped without a look-up on
 * the other.
 */
const motorlar = [true, false].map((iosP) =>
  stilMotoru({
    sayfa: stilSayfasi({ iosP, inceCizgi: 0.5, ustMenu }),
    iosP,
    ustMenuYuksekligi: ustMenu.yukseklikTahmini,
    kaydet: (stil) => stil,
    konsol,
  }),
);
// A prefix for a width hides its name from the other widths.
const genislikler = ['xs', 'xl'] as const;

/**
 * Pressed and focused are both on, or names behind active: and focus: would be skipped. Ask once
 * per name: the engines remember a string and write no second note, so a repeat could answer true
 * for an unknown name.
 */
function bilinirMi(ad: string) {
  notlar.length = 0;
  for (const motor of motorlar) {
    for (const bp of genislikler) {
      const ortam = motor.ortamBul({ tema: 'gunduz', ust: 0, alt: 0, bp });
      motor.stilBul(ad, ortam, true, true);
    }
  }
  return !notlar.length;
}

const sinifMi = (ad: Node) =>
  (ad.type === 'Identifier' || ad.type === 'JSXIdentifier') && /class/i.test(ad.name);

/** Whether the texts below a node are class strings: those of class attributes, and of what is called "class…". */
function sinifYeriMi(dugum: Node, icinde: boolean) {
  if (dugum.type === 'JSXAttribute') return sinifMi(dugum.name);
  if (dugum.type === 'VariableDeclarator') return sinifMi(dugum.id);
  if (dugum.type === 'AssignmentPattern') return sinifMi(dugum.left);
  if (dugum.type === 'ObjectProperty') return icinde || sinifMi(dugum.key);
  // Calls, functions and binary operators end the class string: in a === 'x' ? 'pt-2' : 'pt-4' the
  // two branches count and 'x' doesn't.
  return icinde && !/Function|CallExpression|BinaryExpression/.test(dugum.type);
}

/**
 * Stands where a template has an expression. It is no blank, so the split leaves it inside the
 * half name, which is then skipped.
 */
const YARIM = '\0';

/** Every class name that stands there whole: half a name (`w-${x}`) is none. */
function* sinifAdlari(dugum: Node, icinde = false): Generator<[ad: string, satir?: number]> {
  const metinler: string[] = [];
  if (dugum.type === 'StringLiteral') metinler.push(dugum.value);
  if (dugum.type === 'TemplateLiteral')
    metinler.push(dugum.quasis.map(({ value }) => value.cooked).join(YARIM));
  if (icinde) {
    for (const ad of metinler.join(' ').split(/\s+/)) {
      if (!ad.includes(YARIM)) yield [ad, dugum.loc?.start.line];
    }
  }
  const ic = sinifYeriMi(dugum, icinde);
  for (const alan of VISITOR_KEYS[dugum.type] ?? []) {
    for (const alt of [dugum[alan as keyof Node]].flat() as unknown as (Node | null)[]) {
      if (alt) yield* sinifAdlari(alt, ic);
    }
  }
}

test('every class name that is written in the app has a style', () => {
  const kaynak = `${__dirname}/..`;
  const dosyalar = readdirSync(kaynak, { recursive: true, encoding: 'utf8' }).filter(
    (ad) => /\.tsx?$/.test(ad) && !/^(lang|style)\/|\.test\./.test(ad),
  );
  const bilinen = new Map<string, boolean>();
  const bilinmeyenler: string[] = [];
  for (const dosya of dosyalar) {
    const metin = readFileSync(`${kaynak}/${dosya}`, 'utf8');
    // JSX syntax clashes with casts in angle brackets, so it is on for .tsx only.
    const plugins: ParserPlugin[] = dosya.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'];
    for (const [ad, satir] of sinifAdlari(
      parse(metin, { sourceType: 'module', plugins }).program,
    )) {
      // ?? keeps a stored false, so an unknown name is listed at each place that uses it.
      const bilinir = bilinen.get(ad) ?? bilinirMi(ad);
      bilinen.set(ad, bilinir);
      if (!bilinir) bilinmeyenler.push(`${dosya}:${satir} ${ad}`);
    }
  }
  // If the walk found no class strings, the list below would be empty and pass.
  expect(bilinen.size).toBeGreaterThan(400);
  expect(bilinmeyenler).toEqual([]);
});
