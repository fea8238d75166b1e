export { CategoryMenuOption, type CategoryMenuOptionProps } from "./CategoryMenuOption";
export { ColorOption, type ColorOptionProps } from "./ColorOption";
export { MenuOptions, type MenuOptionsProps } from "./MenuOptions";
export { MenuOptionsDefault, type MenuOptionsDefaultProps } from "./MenuOptionsDefault";
export { capacityOptionIds, colorOptionIds, colorPickerIds, getCircleHtmlColorTestId } from "./testIds";
