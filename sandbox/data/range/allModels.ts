/*
 * Joins the models of all groups into one list and finds one by its code.
 */
import type { Model } from "./model";
import { accessories } from "./models/accessories";
import { bedsAndKitchens } from "./models/bedsAndKitchens";
import { seating } from "./models/seating";
import { tablesAndStorage } from "./models/tablesAndStorage";

export const allModels: Model[] = [...seating, ...tablesAndStorage, ...bedsAndKitchens, ...accessories];

/**
 * Undefined for an unknown code.
 */
export const findModel = (code: string) => allModels.find((model) => model.code === code);
