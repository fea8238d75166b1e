export { MyQuarvelIconByName, MyQuarvelPictogramByName, type ThemeIconByNameProps } from "./byName";
export { MyQuarvelIcons, type ThemeIconName } from "./icons";
export { MyQuarvelPictograms, type ThemePictogramName } from "./pictograms";
