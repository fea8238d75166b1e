export { GroupTemplate, type GroupTemplateProps } from "./GroupTemplate";
export { GroupTemplateFactory, groupTemplateFactory } from "./groupTemplateFactory";
export {
  getInitialSelectedIndexes,
  getOneValueSelectedArray,
  onLayout,
  setSelectedIndexesArray,
} from "./selection";
