import { useState } from 'react';

type Islev = (...args: never[]) => unknown;

function sabitIslev(fn: Islev) {
  const kutu = { son: fn, cagir: (...args: never[]) => kutu.son(...args) };
  return kutu;
}

/** A function with one identity for the life of the view, which calls the latest one given. */
export function useNonReactiveCallback<F extends Islev>(fn: F): F {
  // A row of a list holds dozens of these: one slot each, and no effect that runs after every drawing.
  'use no memo';
  const [kutu] = useState(() => sabitIslev(fn));
  kutu.son = fn;
  return kutu.cagir as F;
}
