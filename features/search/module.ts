/*
 * Announces the search feature to the app's frame: its header button, two root stacks and the
 * header options of their screens. `init` just registers; the button and the stacks are loaded
 * through dynamic imports when the frame calls the loaders.
 */
import { HeaderButtonsMap, type HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { SEARCH_STACK_NAME, SearchScreenName, ZidaruduSearchScreenName } from "./names";

const withoutHeader = (): HeaderOptions => ({ headerShown: false });

/** The page beneath stays in view. */
const searchPanelOptionsBuilder = (): HeaderOptions => ({
  headerShown: false,
  presentation: "transparentModal",
  cardStyle: { backgroundColor: "transparent" },
});

/**
 * Both stacks live in one module, so whichever is opened second finds it already loaded.
 */
const stacks = () => import("./screens/searchStacks");

export const searchModule = {
  init() {
    register.headerButton(HeaderButtonsMap.SEARCH, () => import("./SearchButton"));
    register.screen(SEARCH_STACK_NAME, {
      at: "root",
      load: () => stacks().then((file) => file.SearchStackScreen),
      holds: [SearchScreenName.SEARCH_BOX],
    });
    register.screen(ZidaruduSearchScreenName.SEARCH_NAVIGATOR, {
      at: "root",
      load: () => stacks().then((file) => file.ZidaruduSearchStackScreen),
      header: searchPanelOptionsBuilder,
      holds: [ZidaruduSearchScreenName.SEARCH_BOX],
    });
    // The inner screens hide their headers as well; the panel's search box also repeats the
    // transparent options of its navigator.
    register.headers({
      [SearchScreenName.SEARCH_BOX]: withoutHeader,
      [ZidaruduSearchScreenName.SEARCH_BOX]: searchPanelOptionsBuilder,
    });
  },
};
