import type * as Names from "@quarvel/frame/navigation/screen-names";

type Table =
  | typeof Names.AccountOverviewRoute
  | typeof Names.MainStackScreenName
  | typeof Names.NavigationTabs
  | typeof Names.SharedTabsScreensStackScreenName
  | typeof Names.ZidaruduTabScreenName;

type NamesIn<Each> = Each extends object ? Each[keyof Each] : never;

/** Screens that others lead to before their feature has declared them: until then they take any parameters. */
export type AwaitedScreen = NamesIn<Table>;
