export { TabItem } from "./TabItem";
export { ScrollModeOptions, type TabEntry, Tabs, type TabsProps } from "./Tabs";
export { MAX_FIXED_TABS, TabsList, type TabsListProps, TabVariant } from "./TabsList";
export { TabsListTestIds, TabsTestIds } from "./tabsTestIds";
