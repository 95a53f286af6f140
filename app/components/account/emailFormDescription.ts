import type { FormDescription } from "@app/forms/createForm";
import valdra from "@valdra/valdra";

/** For the forms that ask for an e-mail address and nothing else. */
export const emailFormDescription: FormDescription<"email"> = {
  fields: ["email"],
  validationSchema: () => ({ email: valdra.string().email().required() }),
};
