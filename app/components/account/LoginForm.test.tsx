/*
 * Tests the login form through its buttons and inputs, as a visitor would use it. One helper
 * renders the form with mock handlers and returns ways to type and to press; the tests then look
 * at what the handlers were given and at what the page shows. They cover incomplete entries, the
 * collapsed state and the brand-dependent rule.
 */
import { showInShop } from "@app/testing/showInShop";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ComponentProps } from "react";
import { expect, it, vi } from "vitest";
import { LoginForm } from "./LoginForm";

/**
 * The props are spread last, so a test can override what the helper sets, such as registration or
 * collapsed. The brand switch is a separate argument because it goes into the configuration and
 * not to the form.
 */
function openLogin(props: Partial<ComponentProps<typeof LoginForm>> = {}, isVok = true) {
  const handleLogin = vi.fn();
  const handleRegister = vi.fn();
  const { page } = showInShop(
    <LoginForm
      formName="accountLogin"
      handleLogin={handleLogin}
      handleRegister={handleRegister}
      {...props}
    />,
    { config: { ...testConfig(), isVok } },
  );
  const press = (selector: string) => update(() => page.querySelector<HTMLElement>(selector)?.click());
  return {
    page,
    handleLogin,
    handleRegister,
    pressLogin: () => press(".btn--action"),
    pressRegister: () => press(".btn--secondary"),
    enter(email: string, password: string) {
      fill(page.querySelector<HTMLInputElement>("[name=email]"), email);
      fill(page.querySelector<HTMLInputElement>("[name=password]"), password);
    },
  };
}

// Runs through three stages in one form: nothing entered, a malformed address, then complete
// entries. The later counts build on the earlier presses, so the order matters.
it("hands on complete entries only, each press once", () => {
  const { page, handleLogin, handleRegister, pressLogin, pressRegister, enter } = openLogin({
    registration: true,
  });
  pressLogin();
  enter("anna", "secret");
  pressLogin();
  // By now the password is filled in and only "anna" fails as an e-mail address, hence one invalid
  // field and not two.
  expect(page.querySelectorAll(".localizable-field.invalid")).toHaveLength(1);
  expect(handleLogin).not.toHaveBeenCalled();

  enter("anna@shop.test", "secret");
  pressLogin();
  const values = { email: "anna@shop.test", password: "secret", showpassword: "", stayloggedin: "" };
  // Compares just the first argument of each call, and the list of one entry also proves that a
  // single press calls the handler once. The checkboxes, never ticked, arrive as empty strings.
  expect(handleLogin.mock.calls.map(([entered]) => entered)).toEqual([values]);
  expect(handleRegister).not.toHaveBeenCalled();
  pressRegister();
  expect(handleRegister.mock.calls.map(([entered]) => entered)).toEqual([values]);
  expect(handleLogin).toHaveBeenCalledOnce();
});

it("only asks its host to open it while it is collapsed", () => {
  const { page, handleLogin, pressLogin } = openLogin({ collapsed: true });
  pressLogin();
  // One call with an empty argument list: the host can tell this from a login by the missing
  // values.
  expect(handleLogin.mock.calls).toEqual([[]]);
  expect(page.querySelector(".invalid")).toBeNull();
  expect(page.querySelector<HTMLElement>("form > div")?.style.display).toBe("none");
});

it.each([
  [true, 0],
  [false, 1],
])("for Dornvale (%s) draws %i rules", (isVok, rules) => {
  const { page } = openLogin({}, isVok);
  expect(page.querySelectorAll("hr")).toHaveLength(rules);
  expect(page.querySelector(".register-btn-container")).toBeNull();
});
