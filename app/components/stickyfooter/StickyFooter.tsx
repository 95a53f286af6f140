import { useAppSelector } from "@app/store/hooks";

/** What a screen keeps below its content. A page that is left stands still, so its footer stays as it was. */
export function StickyFooter() {
  const { content } = useAppSelector(({ stickyfooter }) => stickyfooter.stickyfooterConfig);
  return content && <div className="stickyfooter">{content}</div>;
}
