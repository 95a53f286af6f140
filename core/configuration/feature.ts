/** A feature switch as the back end lists it. */
export interface Feature {
  code: string;
  enabled: boolean;
  restType?: string;
}
