import { randomUUID } from "node:crypto";

/** What a provider knows of one checkout. The back end asks for it when the order is placed. */
export interface ProviderSession {
  /** The network whose account the customer has given. */
  network?: string;
  /** What the customer has chosen in the wallet's widgets. */
  address?: number;
  instrument?: number;
}

const sessions = new Map<string, ProviderSession>();

export function openSession(): string {
  const id = randomUUID();
  sessions.set(id, {});
  return id;
}

export const findSession = (id?: string) => sessions.get(id ?? "");
