import { type ReactNode, useState } from "react";

/** Controls, and how often they have called back. */
export function Presses({ children }: { children: (count: () => void) => ReactNode }) {
  const [presses, setPresses] = useState(0);
  return (
    <div className="showcase__buttons">
      {children(() => setPresses((before) => before + 1))}
      <output aria-label="Presses">{presses}</output>
    </div>
  );
}
