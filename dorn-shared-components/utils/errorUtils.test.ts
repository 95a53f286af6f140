/*
 * Checks how a caught error becomes the record that a slice keeps. createError stamps the shared
 * context on its fields; createReducerError takes only errors so stamped, fills in defaults and
 * unpacks a failed response.
 */
import { expect, it } from "vitest";
import { createError, createReducerError } from "./errorUtils";

it("keeps what the creator of an error has said", () => {
  const error = createError({ code: "shared.error.geolocation.wrongCountry", display: true });
  expect(createReducerError(error, { field: "postalCode" })).toEqual({
    code: "shared.error.geolocation.wrongCountry",
    display: true,
    field: "postalCode",
    context: "SHARED",
  });
});

it("names an error without code, and a failed request by its status", () => {
  expect(createReducerError(createError({}))).toMatchObject({
    code: "shared.error.unknown.catched",
    display: false,
  });
  // Without a code of its own the error is named by its status, and its url is read out of
  // response.error.
  const originalError = { url: "/api/v3/stores", message: "Not Found" };
  expect(createReducerError(createError({ status: 404, response: { error: originalError } }))).toMatchObject({
    code: "shared.error.api.404",
    status: 404,
    url: "/api/v3/stores",
    originalError,
  });
});

it("throws on what the shared package has not made", () => {
  const bug = new TypeError("x is undefined");
  expect(() => createReducerError(bug)).toThrow(bug);
});
