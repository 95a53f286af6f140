/** A way to pay as the orchestration service lists it. */
export interface PaymentNetwork {
  code?: string;
  /** "CREDIT_CARD" for every card. */
  grouping?: string;
  links?: { operation?: string; validation?: string; localizedForm?: string; iFrame?: string };
}

export interface NetworkListAnswer {
  networks?: { applicable?: PaymentNetwork[] };
}

export interface ValidationAnswer {
  valid?: boolean;
}

export interface OperationAnswer {
  interaction?: { code?: string; reason?: string };
}
