export { CategoryMenuOption } from "./CategoryMenuOption";
export { ColorOption, type ColorOptionProps } from "./ColorOption";
export { MenuOptions, type MenuOptionsProps } from "./MenuOptions";
export { MenuOptionsDefault } from "./MenuOptionsDefault";
export { capacityOptionIds, colorOptionIds, colorPickerIds, getCircleHtmlColorTestId } from "./testIds";
