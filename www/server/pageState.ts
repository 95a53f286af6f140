import type { RootState } from "@app/reducer/reducers";
import type { Failure } from "@core/requests/outcome";
import { stateWithoutSecrets } from "@core/utils/withoutSecrets";

/** The store as JSON, for the browser to go on with. */
export function pageState(state: RootState): string {
  return JSON.stringify(stateWithoutSecrets(state), (_name, value) =>
    isFailure(value) ? shownFailure(value) : value,
  );
}

const isFailure = (value: unknown): value is Failure =>
  value instanceof Object && "errors" in value && Array.isArray(value.errors);

/** What the screens read. The rest is between server and back end: headers with cookies, inner addresses, traces. */
const shownFailure = ({ errors, unanswered }: Failure): Failure => ({
  errors: errors.map(({ message }) => ({ message })),
  unanswered,
});
