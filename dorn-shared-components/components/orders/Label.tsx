import { useAppContext } from "@core/react/AppContext";
import { Text } from "@shared/components/text/Text";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { ReactNode } from "react";

/** The small text that names a value. */
export const Label = ClassNamePrefix(function Label({ code }: { code?: string }) {
  const { config } = useAppContext();
  return <Text code={code} type="B" variant="label" className={clsx(config.isPllr && "text-uppercase")} />;
});

/** The same beside a product, where more brands write it in capitals. */
export const ProductLabel = ClassNamePrefix(function ProductLabel({
  code,
  className,
}: {
  code: string;
  className?: string;
}) {
  const { config } = useAppContext();
  return (
    <Text code={code} type="B" variant="label" className={clsx(className, !config.isSndr && "-uppercase")} />
  );
});

/** A value under its label. */
export const Fact = ClassNamePrefix(function Fact({
  label,
  children,
}: {
  label: string;
  children?: ReactNode;
}) {
  return (
    <div className="order-fact">
      <Label code={label} />
      <div className="order-fact-value">{children}</div>
    </div>
  );
});
