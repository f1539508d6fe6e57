/*
 * Draws a form from its config: `useFormOzu` gives the form, `useFormRender` turns config and form
 * into the inputs and the button, and `FormOzuInputRender` receives them all. The draft note
 * stands before the button and follows the draft through its own subscription.
 */
import { memo, type RefObject, useImperativeHandle, useSyncExternalStore } from 'react';
import { metni } from '../../base/metni';
import { CevapsizNotu, type CevapsizNotuProps } from '../CevapsizNotu';
import type { Taslak } from '../taslak';
import { ulasmisOlabilir } from '../ulasmisOlabilir';
import { FormOzuInputRender } from './FormOzuInputRender';
import type { FormConfig, FormDegerleri } from './formConfig';
import { type FormReturn, useFormOzu } from './useFormOzu';
import { useFormRender } from './useFormRender';

type Props = {
  config: FormConfig;
  className?: string;
  /** Fills, reads and sends the form from outside. */
  islemRef?: RefObject<Pick<FormReturn, 'changeInitialValues' | 'getData' | 'submit'> | null>;
};

type NotProps = CevapsizNotuProps & { taslak: Taslak<FormDegerleri> };

/**
 * A component of its own, because its hook needs a draft and a form may have none.
 */
function TaslakNotu({ taslak, metin }: NotProps) {
  // React compares what `oku` returns by identity, so it must give the same object until the draft
  // changes.
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const varMi = Object.values(durum.yazilan).some((deger) => ulasmisOlabilir(durum, metni(deger)));
  return varMi && <CevapsizNotu metin={metin} />;
}

function FormOzuHam({ config, className, islemRef }: Props) {
  const form = useFormOzu(config);
  const { inputlar, buton } = useFormRender(config, form);
  const { changeInitialValues, getData, submit, taslak } = form;
  const cevapsizNotu = config.taslak?.cevapsizNotu;
  // The owner gets these three functions and not the whole form, in a new object when one of them
  // changes.
  useImperativeHandle(islemRef, () => ({ changeInitialValues, getData, submit }), [
    changeInitialValues,
    getData,
    submit,
  ]);
  return (
    <FormOzuInputRender
      inputlar={inputlar}
      ekstra={
        <>
          {!!cevapsizNotu && taslak && <TaslakNotu taslak={taslak} metin={cevapsizNotu} />}
          {buton}
        </>
      }
      formOzu={form}
      className={className}
    />
  );
}

/** A whole form from one record of fields. */
export const FormOzu = memo(FormOzuHam);
