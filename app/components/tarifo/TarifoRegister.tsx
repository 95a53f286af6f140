import { RegistrationScreen } from "./RegistrationScreen";

/** Gets a card and an account in one step. */
export function TarifoRegister() {
  return <RegistrationScreen texts="tarifo.tarifoRegister" bodyScope="BonusCardRegister" />;
}
