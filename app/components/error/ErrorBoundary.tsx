import { closeModal } from "@app/actions/modal";
import { updateTrackingData } from "@app/actions/tracking";
import { useAppDispatch } from "@app/store/hooks";
import { useLocation } from "@core/router/RouterContext";
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from "react";
import { RootErrorFallback } from "./RootErrorFallback";

interface ErrorBoundaryProps {
  children: ReactNode;
  FallbackComponent?: ComponentType;
}

/** Reports an error that broke a screen and shows the fallback until the address changes. */
export function ErrorBoundary({ children, FallbackComponent = RootErrorFallback }: ErrorBoundaryProps) {
  const dispatch = useAppDispatch();
  const { pathname, search } = useLocation();
  const report = (error: Error, { componentStack }: ErrorInfo) => {
    const trackingData = { title: "Script error", level0: "Error caught by the ErrorBoundary" };
    dispatch(updateTrackingData(trackingData, { message: error, source: componentStack ?? "" }));
    // It may be what has broken, and would break the next screen too.
    dispatch(closeModal());
  };
  return (
    <Boundary address={pathname + search} onError={report} fallback={<FallbackComponent />}>
      {children}
    </Boundary>
  );
}

interface BoundaryProps {
  address: string;
  onError: (error: Error, info: ErrorInfo) => void;
  fallback: ReactNode;
  children: ReactNode;
}

class Boundary extends Component<BoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.onError(error, info);
  }

  /** Not when it is the new address whose screen has broken. */
  override componentDidUpdate({ address }: BoundaryProps, { hasError }: { hasError: boolean }) {
    if (hasError && address !== this.props.address) this.setState({ hasError: false });
  }

  override render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
