import { useState } from 'react';
import { ResimGorucu } from '../../../media/ResimGorucu';
import type { Gonderi, GonderiResmi } from '../../../records/gonderi';
import type { UxTuru } from '../gonderiStyleBul';
import { GonderiResimlerIc } from './GonderiResimlerIc';
import { useFotografaBasildi } from './useFotografaBasildi';

type Props = {
  resimler: GonderiResmi[];
  gonderi: Gonderi;
  onCiftTiklandi?: () => void;
  uxTuru: UxTuru;
};

/** The photos of a post, and the viewer that they open in. */
export function GonderiResimler({ resimler, gonderi, onCiftTiklandi, uxTuru }: Props) {
  const [acik, setAcik] = useState<{ gonderiId: Gonderi['id']; sira: number }>();
  const onBasildi = useFotografaBasildi({
    resimler,
    gonderi,
    ac: (sira) => setAcik({ gonderiId: gonderi.id, sira }),
  });
  return (
    <>
      <GonderiResimlerIc
        // Another post's photos start at the first one, also in a reused row.
        key={resimler.length > 1 ? gonderi.id : undefined}
        resimler={resimler}
        gonderi={gonderi}
        uxTuru={uxTuru}
        onBasildi={onBasildi}
        onCiftTiklandi={onCiftTiklandi}
      />
      {acik && acik.gonderiId === gonderi.id && (
        <ResimGorucu
          resimler={resimler.map(({ resim }) => resim)}
          sira={acik.sira}
          onKapat={() => setAcik(undefined)}
        />
      )}
    </>
  );
}
