/** A node of the side menu: the root holds the groups, and these hold the links. */
export interface MenuEntry {
  title?: string;
  children?: MenuEntry[];
  /** A path of the shop or an address outside; "wishlist" marks the link that counts the wish list. */
  url?: string;
  /** Address of a picture. */
  icon?: string;
}
