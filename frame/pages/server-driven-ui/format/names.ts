/** The template under which the server sends a card that brings its own layout. */
export const SERVER_DRIVEN_UI = "server_driven_ui";

/** The components that a layout can be made of. */
const layoutTags = [
  "TextWithStyle",
  "ButtonWithStyle",
  "View",
  "RoundCard",
  "ImageOrSvg",
  "SelectionScrollCards",
  "TouchableOpacity",
  "QuarvelVideo",
  "InView",
  "CheckBox",
  "CollapsibleView",
  "DefaultItemTemplate",
  "CollapsibleItemTemplate",
  "CountdownTimer",
  "HtmlRenderContent",
  "ColorOption",
  "GroupTemplate",
  "Log",
  "BulletList",
  "ScrollWithBordersLines",
] as const;
export type LayoutTag = (typeof layoutTags)[number];

/** What a layout can ask about the app and the device. */
const layoutHooks = [
  "useLoginState",
  "useIsFocused",
  "useIsDarkMode",
  "usePlatform",
  "useFeatureFlagEnabled",
  "useWindowDimensions",
  "useBackHandler",
  "useColors",
  "useScreenReaderEnabled",
  "useBottomTabBarHeight",
] as const;
export type LayoutHook = (typeof layoutHooks)[number];
