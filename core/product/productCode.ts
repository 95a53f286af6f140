/** The code in a product's address, which is its name and its code joined by hyphens, or the code alone. */
export function getProductCodeFromUrlParam(urlParam = ""): string | null {
  return urlParam.slice(urlParam.lastIndexOf("-") + 1) || null;
}

/** The code as the labels in the stores mean it. */
export function getFormattedProductCode(code: string, variant?: string): string {
  return code.padStart(10, "0") + (variant ?? "");
}
