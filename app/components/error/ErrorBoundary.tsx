import { updateTrackingData } from "@app/actions/tracking";
import { useAppDispatch } from "@app/store/hooks";
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from "react";
import { RootErrorFallback } from "./RootErrorFallback";

interface ErrorBoundaryProps {
  children: ReactNode;
  FallbackComponent?: ComponentType;
}

/** Reports an error that broke a screen and shows the fallback until the page is loaded again. */
export function ErrorBoundary({ children, FallbackComponent = RootErrorFallback }: ErrorBoundaryProps) {
  const dispatch = useAppDispatch();
  const report = (error: Error, { componentStack }: ErrorInfo) => {
    const trackingData = { title: "Script error", level0: "Error caught by the ErrorBoundary" };
    dispatch(updateTrackingData(trackingData, { message: error, source: componentStack ?? "" }));
  };
  return (
    <Boundary onError={report} fallback={<FallbackComponent />}>
      {children}
    </Boundary>
  );
}

interface BoundaryProps {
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

  override render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
