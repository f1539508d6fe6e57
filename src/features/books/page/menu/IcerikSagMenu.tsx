import { Kap } from '../../../../ui/Kap';
import { IcerikMenu } from './IcerikMenu';
import { type IcerikMenuProps, icerikId } from './icerikMenusu';

/** The right end of a content page's top bar. */
export const IcerikSagMenu = (props: IcerikMenuProps) =>
  icerikId(props) ? (
    <Kap className="flex-row mr-2">
      <IcerikMenu {...props} />
    </Kap>
  ) : null;
