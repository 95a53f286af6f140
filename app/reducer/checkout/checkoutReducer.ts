/*
 * Merges the three groups of fields into one flat slice; if two groups used the same name, the
 * later one would win.
 */
import { combineReducers } from "redux";
import { orderFields } from "./orderFields";
import { providerFields } from "./providerFields";
import { stepFields } from "./stepFields";

export const checkoutReducer = combineReducers({ ...stepFields, ...orderFields, ...providerFields });
