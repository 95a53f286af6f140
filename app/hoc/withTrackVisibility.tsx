import { TrackVisibility, type VisibilitySettings } from "@core/react/TrackVisibility";
import { type ComponentType, type HTMLAttributes, useState } from "react";

/** Remembers, for the rest of the run, that one of its instances has been in view. */
type TrackedComponent<Properties> = ComponentType<Properties> & { wasVisible?: boolean };

/**
 * Tells a component by `isVisible` when it comes into view. Once that has happened, instances that appear later
 * are not watched any more, unless `trackInstances` asks for each.
 */
export function withTrackVisibility<Properties extends object>(
  component: TrackedComponent<Properties & { isVisible?: boolean }>,
  settings: VisibilitySettings & HTMLAttributes<HTMLDivElement> = {},
  trackInstances = false,
): ComponentType<Properties> {
  const Component = component;
  const { once, throttleInterval, offset, partialVisibility, checkInterval, nodeRef, ...attributes } =
    settings;

  return function WithTrackVisibility(properties: Properties) {
    // Decided when the instance appears: a later change would mount the component anew.
    const [isWatched] = useState(() => trackInstances || !component.wasVisible);
    if (!isWatched) {
      return (
        <div {...attributes}>
          <Component {...properties} />
        </div>
      );
    }
    return (
      <TrackVisibility {...settings}>
        {(childProperties) => {
          if (childProperties.isVisible && !trackInstances) component.wasVisible = true;
          return <Component {...childProperties} {...properties} />;
        }}
      </TrackVisibility>
    );
  };
}
