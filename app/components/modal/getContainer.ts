import { dialogContainer } from "@core/react/Dialog";

/** The page's element for the app's dialogs. */
export const getContainer = () => dialogContainer("modal-container");
