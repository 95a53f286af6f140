import { createContext } from "react";

/** The content page that a component stands in. */
export const CmsPageCode = createContext("none");
