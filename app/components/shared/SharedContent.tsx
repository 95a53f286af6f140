import { Footer } from "@app/components/footer/Footer";
import { useAppContext } from "@core/react/AppContext";
import { getRootClassNames } from "@shared/utils/classes";
import type { ReactNode } from "react";

/** A screen of the shared package as its style sheet wants it, and the app's footer. */
export function SharedContent({ children }: { children: ReactNode }) {
  const { config } = useAppContext();
  return (
    <>
      <div className={`${getRootClassNames()} --border-bottom`} data-country={config.get("countryCode")}>
        {children}
      </div>
      <Footer />
    </>
  );
}
