import { type Customer, sampleCustomers } from "@sandbox/data/customers";
import { features } from "@sandbox/data/features";

/** One browser or phone, known by its cookie. */
export interface Visitor {
  id: string;
  customer?: Customer;
}

/** What an access or refresh token stands for; the anonymous ones have no customer. */
export interface Grant {
  customer?: Customer;
  expiresAt: number;
}

/** A back end in trouble, as people and tests ask for it. */
export interface Trouble {
  /** HTTP status of every answer; 0 answers as usual. */
  status: number;
  /** Milliseconds before each answer. */
  delay: number;
  /** Only addresses that hold this text; the empty text means all. */
  match: string;
}

/** What all families share. Each keeps the rest in a memory of its own. */
export interface Shop {
  customers: Customer[];
  visitors: Map<string, Visitor>;
  csrfTokens: Set<string>;
  accessTokens: Map<string, Grant>;
  refreshTokens: Map<string, Grant>;
  features: Record<string, boolean>;
  trouble?: Trouble;
}

/** Holds the shop that is open now; a reset puts a new one in its place. */
export interface Premises {
  shop: Shop;
  reopen(): void;
}

export function openPremises(): Premises {
  const premises: Premises = {
    shop: openShop(),
    reopen() {
      premises.shop = openShop();
    },
  };
  return premises;
}

/** The shop as it is at every start. */
export function openShop(): Shop {
  return {
    customers: sampleCustomers(),
    visitors: new Map(),
    csrfTokens: new Set(),
    accessTokens: new Map(),
    refreshTokens: new Map(),
    features: { ...features },
  };
}

export function findCustomer(shop: Shop, email: string): Customer | undefined {
  return shop.customers.find((customer) => customer.email === email.trim().toLowerCase());
}
