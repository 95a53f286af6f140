import { useEffect, useState, useSyncExternalStore } from "react";
import type { FormModel } from "./FormModel";

/** Keeps one form for the life of a component and draws it when one of its fields changes. */
export function useFormModel<Name extends string>(create: () => FormModel<Name>) {
  const [model] = useState(create);
  const fields = useSyncExternalStore(model.subscribe, model.getFields, model.getFields);
  useEffect(model.runFollowUps);
  return { model, fields };
}
