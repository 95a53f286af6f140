import { type Action, payloadOf, type Reducer } from "./action";

/** The actions of one asynchronous operation; a name that its table lacks is never answered. */
export interface RequestFamily {
  request?: string;
  success?: string;
  failure?: string;
  reset?: string;
}

type ActionTable = Readonly<Record<string, string>>;

export function requestFamily(table: ActionTable, name: string, answersReset: boolean): RequestFamily {
  return {
    request: table[name],
    success: table[`${name}_SUCCESS`],
    failure: table[`${name}_FAILURE`],
    reset: answersReset ? table[`${name}_RESET`] : undefined,
  };
}

type Step = "request" | "success" | "failure" | "reset";

function stepOf(family: RequestFamily, { type }: Action): Step | undefined {
  if (type === family.request) return "request";
  if (type === family.success) return "success";
  if (type === family.failure) return "failure";
  if (type === family.reset) return "reset";
}

export function loadingReducer(family: RequestFamily): Reducer<boolean> {
  return (state = false, action) => {
    const step = stepOf(family, action);
    return step ? step === "request" : state;
  };
}

export function errorReducer<Failure>(
  family: RequestFamily,
  readError: (action: Action) => Failure | null,
  clearedBy?: string,
): Reducer<Failure | null> {
  return (state = null, action) => {
    const step = stepOf(family, action);
    if (step === "failure") return readError(action);
    return step || (clearedBy && action.type === clearedBy) ? null : state;
  };
}

export function successReducer(family: RequestFamily): Reducer<boolean> {
  return (state = false, action) => {
    const step = stepOf(family, action);
    return step ? step === "success" : state;
  };
}

/** Holds the answer of the last success instead of a flag. */
export function answerReducer<Data>(family: RequestFamily): Reducer<Data | null> {
  return (state = null, action) => {
    const step = stepOf(family, action);
    if (step === "success") return payloadOf<Data>(action);
    return step ? null : state;
  };
}
