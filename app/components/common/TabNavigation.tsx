/*
 * Shows a row of buttons and, below it, the content of the active tab. The active index is the
 * component's own state; callers set its start value and hear of presses through onTabSelect.
 */
import { memo, type ReactNode, useState } from "react";
import { Button } from "./Button";

/**
 * The title is also the React key, so it must differ between the tabs of one navigation.
 */
export interface Tab {
  /** Message code of the tab's button. */
  title: string;
  /** Shown while the tab is active. */
  content?: ReactNode;
  onTabSelect?: (index: number) => void;
  trackingScope?: string;
}

interface TabNavigationProps {
  tabs: Tab[];
  /**
   * Counted from 0 and read only on mounting; later changes don't switch the tab. An index without
   * a tab shows no content.
   */
  initialActiveTab?: number;
}

export const TabNavigation = memo(function TabNavigation({ tabs, initialActiveTab = 0 }: TabNavigationProps) {
  const [activeTab, setActiveTab] = useState(initialActiveTab);
  return (
    <div className="tabnavigation__content">
      <div className="buttons">
        {tabs.map(({ title, onTabSelect, trackingScope }, index) => (
          <Button
            key={title}
            useATag={false}
            text={title}
            className={index === activeTab ? "active" : ""}
            ariaPressed={index === activeTab}
            dataTrackingScope={trackingScope}
            onClick={() => {
              setActiveTab(index);
              // Runs on every press, also when the tab is already active.
              onTabSelect?.(index);
            }}
          />
        ))}
      </div>
      <div className="tabcontent">{tabs[activeTab]?.content}</div>
    </div>
  );
});
