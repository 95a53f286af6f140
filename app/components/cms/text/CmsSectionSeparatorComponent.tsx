/** A line between two parts of a page. */
export function CmsSectionSeparatorComponent() {
  return <hr />;
}
