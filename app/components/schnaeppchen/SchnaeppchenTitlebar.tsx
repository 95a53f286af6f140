import { TabNavigation } from "@app/components/common/TabNavigation";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import type { ComponentProps } from "react";

interface SchnaeppchenTitlebarProps
  extends Pick<
    ComponentProps<typeof PostalCodeSearch>,
    "postalCode" | "onPostalCodeSet" | "onPositionReceived"
  > {
  initialActiveTab: number;
  setGeoListSelected: (isNear: boolean) => void;
  /** The near tab searches for its postal code as soon as it is shown. */
  shouldRequestPosition: boolean;
}

/** The two tabs above the bargains: all of them, or those near a place. */
export function SchnaeppchenTitlebar({
  initialActiveTab,
  setGeoListSelected,
  shouldRequestPosition,
  ...search
}: SchnaeppchenTitlebarProps) {
  const onTabSelectAll = () => setGeoListSelected(false);
  const onTabSelectClose = () => setGeoListSelected(true);
  return (
    <TabNavigation
      initialActiveTab={initialActiveTab}
      tabs={[
        { title: "schnaeppchen.showallbutton", onTabSelect: onTabSelectAll },
        {
          title: "schnaeppchen.closetobutton",
          content: <PostalCodeSearch {...search} callImmediately={shouldRequestPosition} />,
          onTabSelect: onTabSelectClose,
        },
      ]}
    />
  );
}
