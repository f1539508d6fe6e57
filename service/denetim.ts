/*
 * Lets a test steer the running service through routes under /_control. The closure holds the
 * recorded requests, the queued faults and the waiting replies; the routes fill or clear them,
 * while the returned functions let request handling take a fault, wait for release and record what
 * came in.
 */
import type { Hono } from 'hono';
import { yayin } from './yayin';

type Kayit = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: [string, string][];
  files: { field: string; name: string; size: number }[];
  time: number;
};

type Ariza = {
  path: string;
  times?: number;
  status?: number;
  body?: unknown;
  text?: string;
  delay?: number;
  /** It waits until all that wait are released. */
  hold?: boolean;
  drop?: boolean;
};

const EN_COK_KAYIT = 5000;

/** What tests and curious developers do to the running service. */
export function denetimYap(sifirla: () => void) {
  let kayitlar: Kayit[] = [];
  let arizalar: Ariza[] = [];
  let bekleyenler: (() => void)[] = [];

  /** The fault that the next reply of a path should have. */
  const arizaAl = (yol: string) => {
    // The oldest matching fault goes first, and a path of * matches every request.
    const ariza = arizalar.find(({ path }) => path === '*' || path === yol);
    if (!ariza) return undefined;
    // Without times a fault serves once; with 3 it serves three requests and is then removed.
    ariza.times = (ariza.times ?? 1) - 1;
    if (ariza.times < 1) arizalar = arizalar.filter((biri) => biri !== ariza);
    return ariza;
  };

  const birakilinca = () =>
    new Promise<void>((devam) => {
      bekleyenler.push(devam);
    });
  const birak = () => {
    // Queued faults lose their hold too, so requests that meet them after a release do not wait
    // again.
    for (const ariza of arizalar) ariza.hold = false;
    for (const devam of bekleyenler) devam();
    bekleyenler = [];
  };

  const yollariEkle = (app: Hono) => {
    app.get('/_control/requests', (c) => c.json(kayitlar));
    app.post('/_control/release', (c) => {
      birak();
      return c.json({ ok: true });
    });
    app.post('/_control/reset', (c) => {
      // Waiting replies are let go before the state is cleared, so none stays stuck across a
      // reset.
      birak();
      kayitlar = [];
      arizalar = [];
      sifirla();
      return c.json({ ok: true });
    });
    app.post('/_control/reply', async (c) => {
      arizalar = [...arizalar, await c.req.json<Ariza>()];
      return c.json({ ok: true });
    });
    app.post('/_control/emit', async (c) => {
      const { event, args = [] } = await c.req.json<{ event: string; args?: unknown[] }>();
      yayin.herkese(event, ...args);
      return c.json({ ok: true });
    });
    app.post('/_control/disconnect', (c) => {
      yayin.kopar();
      return c.json({ ok: true });
    });
  };
  const kaydet = (kayit: Kayit) => {
    kayitlar = [...kayitlar.slice(-EN_COK_KAYIT), kayit];
  };
  return { arizaAl, birakilinca, kaydet, yollariEkle };
}
