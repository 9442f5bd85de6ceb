import { useRoute } from '@react-navigation/native';
import { Component, type ReactNode, useEffect } from 'react';
import { useSelector } from 'react-redux';

import { navigateToBackOrHome, navigateToLogin, navigateToStart } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { hideSplash } from '@/platform/splash';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

/** Where the ways back end: behind these is only a new start. */
const ENDS: string[] = [
  RouteNames.INITIAL,
  RouteNames.LOGIN,
  RouteNames.DASHBOARD,
  RouteNames.HOME,
];

interface Props {
  /** What went wrong, when it is not the connection. */
  message?: string;
  loading?: boolean;
  onRetry: () => void;
}

/** Stands in for a screen that cannot be shown. */
export function ScreenError({ message, loading, onRetry }: Props) {
  const { name } = useRoute();
  const logged = useSelector((state: CoreState) => state.user.logged);
  const wayBack = logged ? navigateToBackOrHome : navigateToLogin;
  const goBack = ENDS.includes(name) ? navigateToStart : wayBack;
  useHardwareBack(goBack);
  useEffect(hideSplash, []);
  return (
    <InnerPage onPressLeft={goBack}>
      <ConnectionErrorView show message={message} loading={loading} action={onRetry} />
    </InnerPage>
  );
}

interface BoundaryProps {
  /** The screen is tried again when it is opened with others. */
  params?: object;
  children: ReactNode;
}

/** Keeps a fault in the drawing of a screen to that screen. */
export class ScreenBoundary extends Component<BoundaryProps, { failed: boolean }> {
  static getDerivedStateFromError = () => ({ failed: true });

  state = { failed: false };

  retry = () => this.setState({ failed: false });

  componentDidUpdate({ params }: BoundaryProps) {
    if (this.state.failed && params !== this.props.params) this.retry();
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return <ScreenError message="No se ha podido mostrar esta página" onRetry={this.retry} />;
  }
}
