import { dialogContainer } from "@core/react/Dialog";

/** The page's element for the shared package's dialogs. */
export const getModalContainer = () => dialogContainer("modal-container-shared");
