import { ToolbarLogo } from "@app/components/header/ToolbarLogo";
import { Maintenance } from "./Maintenance";

/** What is left of the shop after an error that nobody caught. */
export function RootErrorFallback() {
  return (
    <>
      <header id="header" className="header">
        <div className="toolbar">
          <ToolbarLogo />
        </div>
      </header>
      <Maintenance />
    </>
  );
}
