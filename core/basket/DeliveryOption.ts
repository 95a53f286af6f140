/** A way in which a product can reach the customer. */
export interface DeliveryOption {
  /** "selfservice" (pick-up in a store), "delivery", "deliveryAndAssembly" or another code of the back end. */
  code: string;
  deliveryCost: number;
  /** Markup. */
  deliveryCostText?: string;
  /** Markup. */
  deliveryTimeText?: string;
  /** On "delivery": the code of the option that adds assembly, where that can be booked. */
  assemblyAvailable?: string;
  assemblyCost?: number;
  /** The assembly cost that is shown beside the delivery cost. */
  assemblyCostSingle?: number;
  /** Never sent: the shop writes it into the option with assembly that it derives. */
  assemblyCostText?: string;
}
