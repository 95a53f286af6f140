import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";

const deviceClasses = { PHONE: "sc__mobile", TABLET: "sc__tablet", DESKTOP: "sc__desktop" };

/** The classes of the element that hosts this package's components: their styles hold only inside it. */
export function getRootClassNames(): string {
  const device = environment().isMobile ? "PHONE" : osUtils.getDeviceType();
  return `sc__app sc__shared-components sc__all ${deviceClasses[device]}`;
}
