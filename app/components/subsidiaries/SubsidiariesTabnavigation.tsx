/*
 * Shows the list and map tabs of the store finder and calls the given handler when one is
 * selected.
 */
import { TabNavigation } from "@app/components/common/TabNavigation";

interface SubsidiariesTabnavigationProps {
  /**
   * Position in the tabs below: 0 is the list, 1 the map.
   */
  activeTab?: number;
  /**
   * Each page passes only the handler that leads to the other one.
   */
  navigateToList?: () => void;
  navigateToMap?: () => void;
}

export function SubsidiariesTabnavigation({
  activeTab = 0,
  navigateToList,
  navigateToMap,
}: SubsidiariesTabnavigationProps) {
  const tabs = [
    { title: "subsidiaries.common.list", onTabSelect: navigateToList, trackingScope: "listview" },
    { title: "subsidiaries.common.map", onTabSelect: navigateToMap, trackingScope: "mapview" },
  ];
  return (
    <div className="tabnavigation">
      <TabNavigation tabs={tabs} initialActiveTab={activeTab} />
    </div>
  );
}
