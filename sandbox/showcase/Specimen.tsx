import type { ReactNode } from "react";

interface SpecimenProps {
  name: string;
  children: ReactNode;
}

/** One part in one state, with its name above it. */
export function Specimen({ name, children }: SpecimenProps) {
  return (
    <div className="showcase__specimen">
      <h3>{name}</h3>
      {children}
    </div>
  );
}
