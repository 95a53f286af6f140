import type { Subsidiary } from "@core/stores/Subsidiary";

/** What anyone must know to look an order up. Together they are a secret. */
export interface OrderStatusLookup {
  lastname: string;
  orderCode: string;
}

/** How far a purchase has come, with the two values by which it was found. */
export interface OrderStatusData extends Partial<OrderStatusLookup> {
  referenceNumber?: string;
  /** Without it, or without orders, nothing was found. */
  customerName?: string;
  purchaseType?: string;
  responsibleSubsidiary?: Subsidiary;
  orders?: StatusOrder[];
}

export interface StatusOrder {
  orderCode: string;
  deliveryAppointmentAvailable?: boolean;
  orderStatusEntries?: StatusEntry[];
}

export interface StatusEntry {
  currentState?: string;
  deliveryType?: string;
  /** `status` is a message code, whose text has a place for the date; a step may have none. */
  progressBarStatusList?: { status?: string; date?: string; current?: boolean }[];
  positions?: StatusPosition[];
}

export interface StatusPosition {
  positionNumber?: number;
  productName?: string;
  articleNumber?: string;
  productDescription?: string;
  quantity?: number;
  unitBasedCalculation?: { deliveryAmount: number };
}

/** A time at which the goods could be delivered. */
export interface DeliveryProposal {
  proposalId: string;
  startDate: string;
  endDate: string;
}

export interface DeliveryProposalsAnswer {
  deliveryAppointmentProposalEntries?: DeliveryProposal[];
  noMoreAppointments?: boolean;
}

/** Names the purchase whose delivery is being arranged. */
export type Purchase = OrderStatusLookup & Pick<OrderStatusData, "purchaseType">;
