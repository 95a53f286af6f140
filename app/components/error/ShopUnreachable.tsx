import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useRouter } from "@core/router/RouterContext";
import { UnreachableMessage } from "./Maintenance";

/** Takes the place of a screen whose request got no answer at all: what it was to show may well exist. */
export function ShopUnreachable() {
  const { staticContext } = useRouter();
  if (staticContext) staticContext.status = 503;

  return (
    <TitleBarContainer metaData={{ bodyScope: "Error500" }}>
      <UnreachableMessage />
    </TitleBarContainer>
  );
}
