/*
 * Builds what a screen needs to show a form: one row for each configured column, and a submit
 * button tied to the form's state. Both come back as separate elements, so the caller decides
 * where each goes. Beta builds get a further button that prints the form's values.
 */
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { consoleLog } from '../../base/log/consoleLog';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { AcilirMenuListe } from '../../ui/sheet/AcilirMenuListe';
import { FormOzuSatir } from './FormOzuSatir';
import type { FormConfig } from './formConfig';
import { yazdirilabilenler } from './formDegerleri';
import type { FormReturn } from './useFormOzu';

function DebugButonu({
  formConfig,
  formReturn,
}: {
  formConfig: FormConfig;
  formReturn: FormReturn;
}) {
  // Values are read when an entry is pressed, so the current ones are printed; columns with
  // tipSifre are left out.
  const yazdir = () =>
    consoleLog('form', yazdirilabilenler(formConfig.sutunlar, formReturn.getData()));
  return (
    <AcilirMenuListe liste={['MevcutState', 'data'].map((title) => ({ title, onPress: yazdir }))}>
      <Buton variant="text" noPress>
        Debug
      </Buton>
    </AcilirMenuListe>
  );
}

/** The rows of a form and its button, which may stand in a top bar. */
export function useFormRender(formConfig: FormConfig, formReturn: FormReturn, ustMenudeMi = false) {
  const { formRender } = useCeviri('ortak');
  const { submit, submiting, renderKeySayi } = formReturn;
  // The counter is part of the key: when all values are replaced, adi0 becomes adi1 and React
  // mounts the row anew. Hidden columns get a row as well, which draws nothing.
  const inputlar = Object.entries(formConfig.sutunlar).map(([sutun, sutunConfig]) => (
    <FormOzuSatir
      key={`${sutun}${renderKeySayi}`}
      sutun={sutun}
      sutunConfig={sutunConfig}
      formConfig={formConfig}
      formReturn={formReturn}
    />
  ));
  const buton = (
    <Kap className={`flex-row gap-2 ${ustMenudeMi ? 'pr-4' : 'justify-between'}`}>
      <Buton
        className={ustMenudeMi ? '' : 'flex-1'}
        onPress={() => void submit()}
        loading={submiting}
      >
        {formConfig.submitText ?? formRender.gonder}
      </Buton>
      {derlemeBilgileri.beta && <DebugButonu formConfig={formConfig} formReturn={formReturn} />}
    </Kap>
  );
  return { inputlar, buton };
}
