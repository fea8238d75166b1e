/** What reporting is told of a card, or of one item on it. */
export const contentOf = (componentName: string, contentFriendlyName: string) => ({
  contentSystem: "Tamrel",
  componentName,
  contentFriendlyName,
});

/** The same as a card's impression in the reporting vendor's products syntax; the app knows its place. */
export const impressionString = (componentName: string, name: string) =>
  `;impression;;;event=1;eVar243=~[[templateIndex]]~~~1~Tamrel~${name}~${componentName}~~`;

/** The reports of something that is seen and pressed; `name` is its English title. */
export function reportsOf(componentName: string, name: string, url: string, slotOrder = 1) {
  const content = { ...contentOf(componentName, name), slotOrder, componentOrder: 1 };
  return {
    impressionView: content,
    linkClick: { ...content, linkName: name, linkPosition: "Body", linkDestinationUrl: url },
  };
}
