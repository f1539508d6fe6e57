import { Component, type ErrorInfo, type ReactNode } from 'react';
import { cokmeBildirici } from '../device/cokmeBildirici';

type Props = { kayit: unknown; children: ReactNode };
type Durum = { kayit: unknown; cizilemezMi: boolean };

/** Leaves a record out that cannot be drawn, and the rest of the list in place. */
export class SatirSiniri extends Component<Props, Durum> {
  override state: Durum = { kayit: this.props.kayit, cizilemezMi: false };

  static getDerivedStateFromError = () => ({ cizilemezMi: true });

  // The list reuses the view for its next record.
  static getDerivedStateFromProps = ({ kayit }: Props, eski: Durum) =>
    kayit === eski.kayit ? null : { kayit, cizilemezMi: false };

  override componentDidCatch(hata: unknown, bilgi: ErrorInfo) {
    cokmeBildirici.bildir(hata, bilgi.componentStack ?? undefined);
  }

  override render() {
    return this.state.cizilemezMi ? null : this.props.children;
  }
}
