import { actiontypes } from "@app/actiontypes";
import type { ToolbarConfig } from "@app/reducer/toolbar";

/** Configures the header's toolbar until the next screen does; the default items without a configuration. */
export function setToolbarAction(toolbarConfig?: ToolbarConfig) {
  return { type: actiontypes.SET_TOOLBAR, data: toolbarConfig };
}
