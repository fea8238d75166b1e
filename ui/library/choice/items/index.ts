export { CollapsibleItemTemplate, type CollapsibleItemTemplateProps } from "./CollapsibleItemTemplate";
export { DefaultItemTemplate, type DefaultItemTemplateProps } from "./DefaultItemTemplate";
export { ItemBody, ItemBodyFS } from "./ItemBody";
export { ItemLegalBlock } from "./ItemLegalBlock";
export { ItemInfo, ItemInput, ItemSide } from "./ItemSide";
export { type ItemBodyRecord, type ItemRecord, Side, type SideContent, SideContentType } from "./itemRecord";
export { type ItemContainerStyles, useMenuItemIsSelectedStyle } from "./itemStyle";
