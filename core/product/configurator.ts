/** The back end has prepared the outside configurator for a product. */
export interface ConfiguratorStart {
  /** Where it opens. */
  url: string;
}
