import { memo, type RefObject, useImperativeHandle } from 'react';
import { FormOzuInputRender } from './FormOzuInputRender';
import type { FormConfig } from './formConfig';
import { type FormReturn, useFormOzu } from './useFormOzu';
import { useFormRender } from './useFormRender';

type Props = {
  config: FormConfig;
  className?: string;
  /** Fills, reads and sends the form from outside. */
  islemRef?: RefObject<Pick<FormReturn, 'changeInitialValues' | 'getData' | 'submit'> | null>;
};

function FormOzuHam({ config, className, islemRef }: Props) {
  const form = useFormOzu(config);
  const { inputlar, buton } = useFormRender(config, form);
  const { changeInitialValues, getData, submit } = form;
  useImperativeHandle(islemRef, () => ({ changeInitialValues, getData, submit }), [
    changeInitialValues,
    getData,
    submit,
  ]);
  return (
    <FormOzuInputRender inputlar={inputlar} ekstra={buton} formOzu={form} className={className} />
  );
}

/** A whole form from one record of fields. */
export const FormOzu = memo(FormOzuHam);
