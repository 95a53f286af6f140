import { core } from "./core";
import type { Texts } from "./text";

/** All texts that the shop shows, each under its message code. */
export const messageTexts: Texts = { ...core };
