import { useAppSelector } from "@app/store/hooks";
import { getReplacedUrl } from "@app/utils/urlutils";
import { useRef, useState } from "react";

/** What a screen keeps below its content. It belongs to the address at which it was born and takes no other's. */
export function StickyFooter() {
  const newest = useAppSelector(({ stickyfooter }) => stickyfooter.stickyfooterConfig);
  const [address] = useState(getReplacedUrl);
  const shown = useRef(newest);
  if (getReplacedUrl() === address) shown.current = newest;

  const { content } = shown.current;
  return content && <div className="stickyfooter">{content}</div>;
}
