import { Button } from "@app/components/common/Button";

interface WideButtonProps {
  /** Message code. */
  text: string;
  look?: "action" | "secondary" | "tertiary";
  onClick: () => void;
}

/** A way on that sends no form. */
export function WideButton({ text, look = "action", onClick }: WideButtonProps) {
  return <Button className={`btn btn--full btn--${look}`} text={text} useATag={false} onClick={onClick} />;
}
