import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import type { ToolbarConfig } from "@app/reducer/toolbar";

/** Configures the header's toolbar until the next screen does; the default items without a configuration. */
export function setToolbarAction(toolbarConfig?: ToolbarConfig) {
  return { type: actiontypes.SET_TOOLBAR, data: toolbarConfig };
}

/** For who has set this type: gives the default items back, unless the next screen has already chosen its own. */
export function resetToolbar(type: ToolbarConfig["type"]): AppThunk {
  return (dispatch, getState) => {
    if (getState().toolbar.toolbarConfig.type === type) dispatch(setToolbarAction({ type: "default" }));
  };
}
