/** Raw colours, the same in both schemes. Two alpha digits are appended to `colorBlack` for shadows. */
export const BaseColor = {
  colorBlack: "#13232D",
  colorWhite: "#FFFFFF",
  colorBrandCobalt: "#0B4A6E",
  colorFuncBlue600: "#007BB5",
  colorFuncGreen600: "#0F7A4D",
  fixedBrandBlue: "#009FDB",
  fixedBrandBlue000: "#E9F6FC",
  fixedBrandBlue200: "#A6DCF4",
  iconInverseNeutral: "#FFFFFF",
  iconNeutral: "#263843",
  textLink: "#007BB5",
} as const;
