/*
 * Draws the cancelling button first and the approving one after it, and hands presses straight to
 * `onClose` and `onApprove`. It holds no state, so ignoring a second press is up to the caller.
 */
import { Button } from "@shared/components/link/Button";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

interface DecisionButtonsProps {
  /** Style words of the buttons, such as "outlined". */
  approvalButtonType?: string;
  cancelButtonType?: string;
  /**
   * Null or undefined ends up as an empty code for Button.
   */
  approvalButtonMessageCode?: string | null;
  cancelButtonMessageCode?: string | null;
  onApprove?: () => void;
  onClose?: () => void;
}

/**
 * A style word becomes a class with a dash before it: "outlined" is written as "-outlined".
 */
export const DecisionButtons = ClassNamePrefix(function DecisionButtons({
  approvalButtonType,
  cancelButtonType,
  approvalButtonMessageCode,
  cancelButtonMessageCode,
  onApprove,
  onClose,
}: DecisionButtonsProps) {
  return (
    <div className="decision-buttons">
      <Button
        code={cancelButtonMessageCode ?? ""}
        className={`button -default -${cancelButtonType}`}
        onClick={onClose}
      />
      <Button
        code={approvalButtonMessageCode ?? ""}
        className={`button -default -${approvalButtonType} _m-s1-l`}
        onClick={onApprove}
      />
    </div>
  );
});
