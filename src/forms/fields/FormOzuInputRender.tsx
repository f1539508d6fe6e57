import { memo, type ReactNode } from 'react';
import { Kap } from '../../ui/Kap';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import type { FormReturn } from './useFormOzu';

type Props = {
  inputlar: ReactNode;
  /** Stands under the rows. */
  ekstra?: ReactNode;
  formOzu: Pick<FormReturn, 'initialDataAsyncLoading' | 'submiting'>;
  className?: string;
};

const FormOzuInputRenderHam = ({ inputlar, ekstra, formOzu, className = '' }: Props) => (
  <Kap className={`gap-4 w-full ${className}`}>
    {inputlar}
    {ekstra}
    {(formOzu.initialDataAsyncLoading || formOzu.submiting) && (
      <Kap className="absolute wh-full z-index-10 flex-center bg-ana opacity-75">
        <Yukleniyor />
      </Kap>
    )}
  </Kap>
);

/** The rows of a form, out of reach while it is busy. */
export const FormOzuInputRender = memo(FormOzuInputRenderHam);
