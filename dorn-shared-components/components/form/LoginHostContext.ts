import type { LoginHost } from "@shared/actions/login";
import { createContext } from "react";

/** Whom the package's login form tells of its logins. */
export const LoginHostContext = createContext<LoginHost | undefined>(undefined);
