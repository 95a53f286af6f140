/** The back end's delivery flags, by the way in which the goods reach the customer. */
export const deliveryflagValues = {
  delivery: "03 05 06 0A 0B 0D 0E 0F 0L 0M 0N 0Q 0U 0X 0Y 17 5D".split(" "),
  deliveryandassembly: "01 02 07 08 09 0K 0S 0W 0Z".split(" "),
  selfservice: "51 52 53 54 57 58 59 5R".split(" "),
  postaldelivery: "0P 5P".split(" "),
};

/** The message code that says how a position is delivered; some flags say nothing of it. */
export function getDeliveryFlag(flag = ""): string | undefined {
  const [way] = Object.entries(deliveryflagValues).find(([, flags]) => flags.includes(flag)) ?? [];
  return way && `shared.order.${way}.text`;
}
