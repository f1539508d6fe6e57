/*
 * Renders a value tree as nested bordered boxes, one row per key. JsonView lists the entries,
 * Satir places key and value, and Deger prints a primitive or hands an object back to JsonView, so
 * the boxes nest as deep as the data. The data must therefore hold no cycles.
 */
import { emptyObject } from '../base/emptyObject';
import { lightBorderWidth } from '../style/cihazOlculeri';
import { gunduzTemasi } from '../style/temaPaletleri';
import { Kap } from './Kap';
import { Yazi } from './Yazi';

const cerceve = {
  marginHorizontal: 5,
  paddingHorizontal: 5,
  paddingVertical: 7,
  marginBottom: 7,
  borderWidth: lightBorderWidth,
  borderColor: gunduzTemasi.borderColor,
  borderRadius: 20,
};
const sutunAnahtari = { marginBottom: 5, paddingLeft: 5 };
const satirAnahtari = { marginRight: 10, paddingLeft: 10 };

function Deger({ deger }: { deger: unknown }) {
  // typeof null is 'object', so null has to leave before the next test.
  if (deger === null) return null;
  if (typeof deger === 'object') return <JsonView json={deger} />;
  if (typeof deger === 'function') {
    return (
      <Yazi fontSize={12} active>
        func
      </Yazi>
    );
  }
  // Picked by typeof: the number 5 reads int: "5", the string 5 reads "5".
  const yazi: Record<string, string> = {
    string: `"${deger}"`,
    number: `int: "${deger}"`,
    boolean: `${deger}`,
    undefined: 'undefined: "undefined"',
  };
  return <Yazi fontSize={12}>{yazi[typeof deger]}</Yazi>;
}

function Satir({ anahtar, deger }: { anahtar: string; deger: unknown }) {
  // Objects and arrays go below their key, other values beside it.
  const sutunMu = typeof deger === 'object';
  // Numeric keys such as array indexes are not printed. '0' needs its own test because Number('0')
  // is falsy; '12' is hidden too, while 'ad' gives NaN and is shown.
  const siraMi = !anahtar || anahtar === '0' || !!Number(anahtar);
  return (
    <Kap className={sutunMu ? 'flex-column' : 'flex-row'}>
      {!siraMi && (
        <Kap
          className={`min-w-12 ${sutunMu ? 'items-start' : 'items-end'}`}
          style2={sutunMu ? sutunAnahtari : satirAnahtari}
        >
          <Yazi fontSize={12} active>
            {anahtar}
          </Yazi>
        </Kap>
      )}
      <Kap className={sutunMu ? 'w-full' : 'flex-1'}>
        <Deger deger={deger} />
      </Kap>
    </Kap>
  );
}

/** Lays a record out as lines, for looking into it. */
export function JsonView({ json }: { json?: unknown; noKucultme?: boolean }) {
  return (
    <Kap style2={cerceve}>
      {emptyObject(json) ? (
        <Yazi fontSize={12}>Json Boş</Yazi>
      ) : (
        Object.entries(json as object).map(([anahtar, deger]) => (
          <Satir key={anahtar} anahtar={anahtar} deger={deger} />
        ))
      )}
    </Kap>
  );
}
