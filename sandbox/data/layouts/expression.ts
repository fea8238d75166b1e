/** What the app is to work out when it draws a layout. */
export const valueOfData = (expression: string) => `\${${expression}}$`;
