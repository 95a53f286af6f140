import { environment } from "@core/environment";
import { type ReactNode, useState } from "react";

/** Screens and dialogs of the shared package are drawn in the phone app only. */
export const drawsSharedScreens = () => environment().isNative;

export function SharedGate({ children }: { children: ReactNode }) {
  const [isOpen] = useState(drawsSharedScreens);
  return isOpen && children;
}
