/** One rule that a chain asks of a value. */
interface Assert {
  args: readonly unknown[];
  /** The root name, or the root name, "." and the rule name. */
  name: string;
  rule: Rule;
}

/**
 * A chain is changed in place: each rule method adds to _asserts and returns the same object. A
 * chain kept for reuse therefore grows with every further rule call, while validate only reads it.
 */
export interface ValidationChain {
  _asserts: Assert[];
  /**
   * Decides whether validate asks the required rules alone.
   */
  _isEmpty(value: unknown): boolean;
}

interface CommonRules {
  required(): this;
  /** Equal to another field of the same form. */
  sameAs(fieldName: string): this;
  oneOf(values: readonly unknown[]): this;
}

/** Chains for texts, records and any value; registered rules join them by declaration merging. */
export interface StringChain extends ValidationChain, CommonRules {
  length(bounds: { min?: number; max?: number }): this;
  email(): this;
}
export interface ObjectChain extends ValidationChain, CommonRules {
  keys(members: Record<string, ValidationChain>): this;
}
export interface CustomChain extends ValidationChain, CommonRules {}

/**
 * Called with the arguments of the chain method, then the value, the options and the report function: a falsy
 * report passes, `true` fails, any other truthy report fails and becomes the failure's detail.
 */
export type Rule = (this: ValidationChain, ...parameters: never[]) => void;
export type RuleReport = (result?: unknown) => void;

export type Message =
  string | ((value: unknown, args: readonly unknown[], fieldName: string | null) => string);
export type Messages = Record<string, Message>;

export interface ValidationOptions {
  messages?: Messages;
  /**
   * Selects a message made for one field, such as "string.required@email", ahead of the general
   * one.
   */
  fieldName?: string | null;
  /** The values of all fields of the form. */
  parentValue?: unknown;
  /** What the fields held before the customer changed them. */
  givenValues?: unknown;
  /**
   * Turns failures into plain messages, also inside nested records, because validateMembers passes
   * the options on.
   */
  errorStyle?: "flat";
  [furtherOption: string]: unknown;
}

export interface ValidationFailure {
  name: string;
  value: unknown;
  msg: string;
  /**
   * Present only when a rule reported something other than true; for object.keys it lists the
   * failing members.
   */
  err?: unknown;
}

/**
 * A plain message, or for a failed keys rule a record such as { email: ["your e-mail"] }.
 */
export type FlatFailure = string | { [fieldName: string]: FlatFailure[] };
export type ValidationCallback = (failures?: (ValidationFailure | FlatFailure)[]) => void;

type Group = Record<string, Rule>;
type MethodSet = { _isEmpty(value: unknown): boolean } & Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;
/**
 * Turns the sense around, since a truthy report means failure.
 */
const passWhen = (report: RuleReport, passes: boolean) => report(!passes);

const isMissingText = (value: unknown) => isMissing(value) || value === "";

const builtInRules = {
  Any: {
    // Goes by truthiness, so false, 0 and "" fail in custom chains.
    required: (value: unknown, _: ValidationOptions, report: RuleReport) => passWhen(report, Boolean(value)),
    sameAs: (fieldName: string, value: unknown, { parentValue }: ValidationOptions, report: RuleReport) =>
      passWhen(report, value === memberAt(parentValue, fieldName)),
    oneOf: (values: readonly unknown[], value: unknown, _: ValidationOptions, report: RuleReport) =>
      passWhen(report, values.includes(value)),
  },
  Object: { keys: validateMembers },
  String: {
    // Blanks do not count as empty for _isEmpty, so the other rules still run on them, but
    // trimming makes them fail here.
    required: (value: unknown, _: ValidationOptions, report: RuleReport) =>
      passWhen(report, Boolean(value) && String(value).trim().length > 0),
    length: (
      bounds: { min?: number; max?: number },
      value: unknown,
      _: ValidationOptions,
      report: RuleReport,
    ) => {
      // Anything but a text measures 0: undefined fails { min: 2 } but passes when there is no
      // min.
      const length = typeof value === "string" ? value.length : 0;
      passWhen(report, length >= (bounds.min ?? 0) && length <= (bounds.max ?? Number.POSITIVE_INFINITY));
    },
    // An empty value passes, which leaves its absence to required. Otherwise there must be an @
    // with something on both sides and no white space.
    email: (value: unknown, _: ValidationOptions, report: RuleReport) =>
      passWhen(report, !value || /^\S+@\S+$/.test(String(value))),
  },
  Custom: {},
} satisfies Record<string, Group>;

/**
 * Each group is copied as well, because registerRules writes into the groups and restoreRules
 * needs the built-in ones unchanged.
 */
const copyOfBuiltInRules = (): Record<string, Group> => ({
  Any: { ...builtInRules.Any },
  Object: { ...builtInRules.Object },
  String: { ...builtInRules.String },
  Custom: {},
});

let roots = copyOfBuiltInRules();
/** The prepared methods of each root, made on first use. */
const _cachedRoots = new Map<string, MethodSet>();

const defaultMessages: Messages = {
  "string.required": "This field is required.",
  "string.length": "Your string has not the correct length.",
  "object.required": "This field is required.",
};
/**
 * These override the default messages and are overridden by those in the options of a single call.
 * Restoring the rules leaves them in place.
 */
const globalMessages: Messages = {};

/**
 * Missing values are accepted, so that a field without required may be left out.
 */
const rootRules: Record<string, { group: string; accepts: (value: unknown) => boolean }> = {
  object: { group: "Object", accepts: (value) => isMissing(value) || typeof value === "object" },
  string: { group: "String", accepts: (value) => isMissing(value) || typeof value === "string" },
  custom: { group: "Custom", accepts: () => true },
};

// The methods of a chain are its registered rules, which only the types of the callers can name.
const valdra = {
  string: () => createChain("string") as StringChain,
  object: () => createChain("object") as ObjectChain,
  custom: () => createChain("custom") as CustomChain,
  validate,
  registerMessages(messages: Messages) {
    Object.assign(globalMessages, messages);
  },
  registerRules,
  // The prepared methods hold the rule functions themselves, so the cache has to go along with the
  // groups. Chains built earlier keep the rules they were given.
  restoreRules() {
    roots = copyOfBuiltInRules();
    _cachedRoots.clear();
  },
};
export default valdra;

/**
 * The type check becomes the first assert of every chain, so _asserts is never empty when validate
 * gets a new chain.
 */
function createChain(rootName: string): ValidationChain {
  const root = rootRules[rootName];
  if (!root) throw new Error(`Unknown root "${rootName}"`);
  const rule: Rule = (value: unknown, _: ValidationOptions, report: RuleReport) =>
    passWhen(report, root.accepts(value));
  // Chains of one root share their methods, so each needs an array of its own for its asserts.
  return { ...methodSetOf(rootName, root.group), _asserts: [{ args: [], name: rootName, rule }] };
}

function methodSetOf(rootName: string, group: string): MethodSet {
  const prepared = _cachedRoots.get(rootName);
  if (prepared) return prepared;

  const methods: MethodSet = { _isEmpty: group === "String" ? isMissingText : isMissing };
  // The group's own rules come last and win: a string chain gets the required that trims, not the
  // general one.
  for (const [name, rule] of Object.entries({ ...roots.Any, ...roots[group] })) {
    // Not an arrow function, because this must be the chain on which the method is called.
    methods[name] = function append(this: ValidationChain, ...args: unknown[]) {
      this._asserts.push({ args, name: `${rootName}.${name}`, rule });
      return this;
    };
  }
  _cachedRoots.set(rootName, methods);
  return methods;
}

/** "phone" is a custom rule, "string.phone" a rule for texts. */
function registerRules(rules: Record<string, Rule>) {
  for (const [fullName, rule] of Object.entries(rules)) {
    // "string.phone" gives the group "String" and the rule "phone"; "phone" alone gives "Custom"
    // and "phone".
    const [first = "", second] = fullName.split(".");
    const rootName = second === undefined ? "custom" : first;
    const group = rootName.charAt(0).toUpperCase() + rootName.slice(1).toLowerCase();
    const rulesOfGroup = roots[group];
    if (!rulesOfGroup) throw new Error(`No rule group for "${fullName}"`);
    rulesOfGroup[second ?? first] = rule;
    // Rules of Any are part of every root's methods, so all prepared sets are outdated; otherwise
    // only one is.
    if (group === "Any") _cachedRoots.clear();
    else _cachedRoots.delete(rootName.toLowerCase());
  }
}

function validate(value: unknown, chain: ValidationChain, callback: ValidationCallback): void;
function validate(
  value: unknown,
  chain: ValidationChain,
  options: ValidationOptions,
  callback: ValidationCallback,
): void;
function validate(
  value: unknown,
  chain: ValidationChain,
  optionsOrCallback: ValidationOptions | ValidationCallback,
  givenCallback?: ValidationCallback,
) {
  const [options, callback] =
    typeof optionsOrCallback === "function" ? [{}, optionsOrCallback] : [optionsOrCallback, givenCallback];
  const settings: ValidationOptions = { fieldName: null, ...options };
  // Later tables win: defaults, then registered messages, then those of this call.
  const messages = { ...defaultMessages, ...globalMessages, ...settings.messages };

  const isRequired = ({ name }: Assert) => name.endsWith(".required");
  // An empty value is reported as missing and nothing else: "" in string().length({ min: 2
  // }).required() fails once, not twice. Without required all rules run, and each decides for
  // itself what a missing value means.
  const onlyRequired = chain._isEmpty(value) && chain._asserts.some(isRequired);
  const asserts = onlyRequired ? chain._asserts.filter(isRequired) : [...chain._asserts];

  // Kept by position, so that failures follow the order of the chain even when rules report late
  // or out of turn.
  const failures: (ValidationFailure | undefined)[] = [];
  // Counts the rules still to answer. Each must report exactly once: one that stays silent keeps
  // the callback from being called.
  let open = asserts.length;
  asserts.forEach((assert, position) => {
    const report: RuleReport = (result) => {
      if (result) {
        const msg = messageOf(assert, value, settings.fieldName ?? null, messages);
        failures[position] = { name: assert.name, value, msg, ...(result === true ? {} : { err: result }) };
      }
      open -= 1;
      if (open === 0) finish();
    };
    Reflect.apply(assert.rule, chain, [...assert.args, value, settings, report]);
  });

  function finish() {
    const failed = failures.filter((failure) => failure !== undefined);
    if (failed.length === 0) callback?.();
    else callback?.(settings.errorStyle === "flat" ? failed.map(flatten) : failed);
  }
}

function messageOf(
  { name, args }: Assert,
  value: unknown,
  fieldName: string | null,
  messages: Messages,
): string {
  // For the field "email", "string.required@email" is tried before "string.required".
  const candidates = [fieldName ? messages[`${name}@${fieldName}`] : undefined, messages[name]];
  const message = candidates.find(
    (candidate) => typeof candidate === "string" || typeof candidate === "function",
  );
  return typeof message === "function" ? message(value, args, fieldName) : (message ?? "ERROR");
}

interface MemberFailure {
  fieldName: string;
  err: (ValidationFailure | FlatFailure)[];
}

/**
 * The rule behind object().keys: validates each member with its own chain and reports once, after
 * the last has answered. A missing record counts as one whose members are all missing, so its
 * required members fail.
 */
function validateMembers(
  members: Record<string, ValidationChain>,
  value: unknown,
  options: ValidationOptions,
  report: RuleReport,
) {
  const names = Object.keys(members);
  const failures: (MemberFailure | undefined)[] = [];
  let open = names.length;
  // Without members no callback would follow, and the outer validate would wait for this rule
  // forever.
  if (open === 0) report();

  Object.entries(members).forEach(([fieldName, chain], position) => {
    // The record becomes parentValue, so sameAs inside a member chain compares with a sibling in
    // this record.
    validate(memberAt(value, fieldName), chain, { ...options, fieldName, parentValue: value }, (err) => {
      if (err) failures[position] = { fieldName, err };
      open -= 1;
      if (open > 0) return;
      const failed = failures.filter((failure) => failure !== undefined);
      // Reports false when all passed, otherwise the list, which validate stores as err.
      report(failed.length > 0 && failed);
    });
  });
}

function flatten(failure: ValidationFailure): FlatFailure {
  if (failure.name !== "object.keys" || !Array.isArray(failure.err)) return failure.msg;
  const flat: { [fieldName: string]: FlatFailure[] } = {};
  for (const { fieldName, err } of failure.err as MemberFailure[]) {
    // Members are validated with the same options, so in flat style their entries arrive flat and
    // pass through.
    const messages = err.map((entry) => (isFailure(entry) ? flatten(entry) : entry));
    flat[fieldName] = [...(flat[fieldName] ?? []), ...messages];
  }
  return flat;
}

const isFailure = (entry: ValidationFailure | FlatFailure): entry is ValidationFailure =>
  typeof entry === "object" && "msg" in entry && "name" in entry;

/** A name with dots reads a nested member. */
function memberAt(record: unknown, name: string): unknown {
  // "home.town" reads home, then town; a missing step makes the result undefined instead of
  // throwing. Object() wraps plain values, since Reflect.get accepts objects only.
  return name
    .split(".")
    .reduce<unknown>(
      (member, key) => (isMissing(member) ? undefined : Reflect.get(Object(member), key)),
      record,
    );
}
