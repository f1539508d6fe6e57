import { memo, type RefObject, useImperativeHandle, useSyncExternalStore } from 'react';
import { metni } from '../../base/metni';
import { BilgiKutusuV2 } from '../../ui/page/BilgiKutusuV2';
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

function CevapsizNotu({ taslak, yazi }: { taslak: Taslak<FormDegerleri>; yazi: string }) {
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const varMi = Object.values(durum.yazilan).some((deger) => ulasmisOlabilir(durum, metni(deger)));
  return (
    varMi && (
      <BilgiKutusuV2 small className="rounded-2">
        {yazi}
      </BilgiKutusuV2>
    )
  );
}

function FormOzuHam({ config, className, islemRef }: Props) {
  const form = useFormOzu(config);
  const { inputlar, buton } = useFormRender(config, form);
  const { changeInitialValues, getData, submit, taslak } = form;
  const cevapsizNotu = config.taslak?.cevapsizNotu;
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
          {!!cevapsizNotu && taslak && <CevapsizNotu taslak={taslak} yazi={cevapsizNotu} />}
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
