import { type Action, payloadOf, type Reducer } from "./action";

/** The actions of one asynchronous operation; a name that its table lacks is never answered. */
interface RequestFamily {
  request?: string;
  success?: string;
  failure?: string;
  reset?: string;
}

type ActionTable = Readonly<Record<string, string>>;

/** The factories for the fields that follow the requests of one action table. */
export function requestReducers(table: ActionTable, answersReset: boolean) {
  const familyOf = (name: string): RequestFamily => ({
    request: table[name],
    success: table[`${name}_SUCCESS`],
    failure: table[`${name}_FAILURE`],
    reset: answersReset ? table[`${name}_RESET`] : undefined,
  });

  function successFactory(name: string): Reducer<boolean>;
  function successFactory<Data>(name: string, options: { data: true }): Reducer<Data | null>;
  function successFactory<Data>(
    name: string,
    options: { data?: boolean } = {},
  ): Reducer<boolean> | Reducer<Data | null> {
    return options.data ? answerReducer<Data>(familyOf(name)) : successReducer(familyOf(name));
  }

  return {
    familyOf,
    lastAnswerFactory: <Answer>(name: string) => lastAnswerReducer<Answer>(familyOf(name)),
    loadingFactory: (...names: string[]) => loadingReducer(names.map(familyOf)),
    successFactory,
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

/** True while any of the requests runs; the end of one ends it for all. */
function loadingReducer(families: RequestFamily[]): Reducer<boolean> {
  return (state = false, action) => {
    const steps = families.map((family) => stepOf(family, action)).filter(Boolean);
    return steps.length > 0 ? steps.includes("request") : state;
  };
}

function successReducer(family: RequestFamily): Reducer<boolean> {
  return (state = false, action) => {
    const step = stepOf(family, action);
    return step ? step === "success" : state;
  };
}

/** Holds the answer of the last success instead of a flag. */
function answerReducer<Data>(family: RequestFamily): Reducer<Data | null> {
  return (state = null, action) => {
    const step = stepOf(family, action);
    if (step === "success") return payloadOf<Data>(action);
    return step ? null : state;
  };
}

/** Keeps the last answer also while a new one is on its way. */
function lastAnswerReducer<Answer>(family: RequestFamily): Reducer<Answer | null> {
  return (state = null, action) => {
    const step = stepOf(family, action);
    if (step === "success") return payloadOf<Answer>(action);
    return step === "failure" ? null : state;
  };
}

function stepOf(family: RequestFamily, { type }: Action): keyof RequestFamily | undefined {
  if (type === family.request) return "request";
  if (type === family.success) return "success";
  if (type === family.failure) return "failure";
  if (type === family.reset) return "reset";
}
