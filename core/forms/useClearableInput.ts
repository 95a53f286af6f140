import { type ComponentPropsWithRef, type ReactElement, useLayoutEffect, useRef, useState } from "react";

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
export function useClearableInput({ props: { type, value, defaultValue } }: WrappedInput) {
  const element = useRef<HTMLInputElement>(null);
  const [cleared, setCleared] = useState(!value && !defaultValue);

  // React copies the value of an input into its attribute, where markup, styles and tags can read it.
  const password = type === "password" && typeof value === "string" ? value : undefined;
  const given = useRef("");
  useLayoutEffect(() => {
    const input = element.current;
    // Over the server's markup a password manager may have been quicker than the script.
    if (!input || password === undefined || password === given.current) return;
    given.current = password;
    if (input.value !== password) input.value = password;
  }, [password]);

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
    /** For the input, over its own properties. */
    binding: { ref: element, ...(password !== undefined && { value: undefined }) },
    // A form can also fill or empty its fields by itself.
    cleared: typeof value === "string" ? !value : cleared,
    operations,
    showHideClearIcon: () => setCleared(!element.current?.value),
    empty() {
      operations.setValue("");
      operations.setFocus();
      setCleared(true);
    },
  };
}
