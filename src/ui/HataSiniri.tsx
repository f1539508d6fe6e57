import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { cokmeBildirici } from '../device/reports/cokmeBildirici';

export type YerineProps = { yenidenCiz: () => void };

type Props = {
  children: ReactNode;
  /** Stands where the children could not be drawn. Without it nothing does. */
  Yerine?: ComponentType<YerineProps>;
  /** Another record draws the children again: lists reuse their rows. */
  kayit?: unknown;
};
type Durum = { kayit: unknown; cizilemezMi: boolean };

/** Keeps what cannot be drawn from taking down the views around it. */
export class HataSiniri extends Component<Props, Durum> {
  override state: Durum = { kayit: this.props.kayit, cizilemezMi: false };

  static getDerivedStateFromError = () => ({ cizilemezMi: true });

  static getDerivedStateFromProps = ({ kayit }: Props, eski: Durum) =>
    kayit === eski.kayit ? null : { kayit, cizilemezMi: false };

  yenidenCiz = () => this.setState({ cizilemezMi: false });

  override componentDidCatch(hata: unknown, bilgi: ErrorInfo) {
    cokmeBildirici.bildir(hata, bilgi.componentStack ?? undefined);
  }

  override render() {
    const { children, Yerine } = this.props;
    if (!this.state.cizilemezMi) return children;
    return Yerine ? <Yerine yenidenCiz={this.yenidenCiz} /> : null;
  }
}
