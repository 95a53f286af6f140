import { createWrites } from "@core/requests/createWrites";
import type { SharedState } from "@shared/reducers/reducers";
import { showErrors } from "./errors";
import { openNotice } from "./openNotice";

/** How the shared package's actions change something at the back end. */
export const { write } = createWrites<SharedState>(
  ({ errors }) =>
    // The list leaves out what names a field, and here no form shows it.
    showErrors({ errors: errors.map(({ field: _field, ...error }) => error) }),
  openNotice,
);
