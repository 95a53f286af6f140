/** A product whose label the customer has scanned in a store. */
export interface ScannedProductEntry {
  /** As the label has it. */
  code: string;
  name: string;
  imageHash?: string;
  /** ISO 8601, in UTC. */
  scanDate: string;
}
