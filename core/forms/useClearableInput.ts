import { type ComponentPropsWithRef, type ReactElement, useRef, useState } from "react";

/** An input or a text area that a component is handed to add its own controls to. */
export type WrappedInput = ReactElement<ComponentPropsWithRef<"input">>;

/** What hosts can do with the input through a reference to its wrapper. */
export interface ClearableInput {
  getValue(): string;
  setValue(text: string): string;
  setFocus(): void;
  blur(): void;
}

/** Follows whether an input holds text, and empties it. */
export function useClearableInput({ props: { value, defaultValue } }: WrappedInput) {
  const element = useRef<HTMLInputElement>(null);
  const [cleared, setCleared] = useState(!value && !defaultValue);

  const operations: ClearableInput = {
    getValue: () => element.current?.value ?? "",
    setValue(text) {
      if (element.current) element.current.value = text;
      return text;
    },
    setFocus: () => element.current?.focus(),
    blur: () => element.current?.blur(),
  };

  return {
    element,
    cleared,
    operations,
    showHideClearIcon: () => setCleared(!element.current?.value),
    empty() {
      operations.setValue("");
      operations.setFocus();
      setCleared(true);
    },
  };
}
