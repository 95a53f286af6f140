/** A point that sends out rings. */
export function HotspotSvg({ fillColor = "#ccc" }) {
  // Later circles cover earlier ones, so the coloured centre has to come last to lie on the white.
  return (
    <svg width="40" height="40" viewBox="0 0 40 40" aria-hidden="true">
      <circle className="hotspot__pulse" cx="20" cy="20" r="8" fill="#fff" />
      <circle cx="20" cy="20" r="8" fill="#fff" />
      <circle cx="20" cy="20" r="5" fill={fillColor} />
    </svg>
  );
}
