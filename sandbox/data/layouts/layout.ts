/** What the app is to work out when it draws a layout. */
export const valueOfData = (expression: string) => `\${${expression}}$`;

/** A card that stands on the page like its neighbours. */
export const pageCard = (title: string) => ({
  tag: "RoundCard",
  props: {
    title,
    containerCustomStyle: { marginHorizontal: 24, marginVertical: 6 },
    cardContentCustomStyle: { borderRadius: 16 },
  },
});
