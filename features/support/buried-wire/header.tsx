import { getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { flatBackground, HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderBuilder } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";

const Background = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

export const bdrHeaderOptions: HeaderBuilder<"supportBuriedWireDetails"> = ({ route }) => {
  const linkClickData = {
    linkName: "Close_X",
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl: route.params?.destination ?? getPageUrl(PageName.ACCOUNT_OVERVIEW_PAGE),
  };
  return {
    title: "",
    headerShown: true,
    headerRightShown: false,
    headerBackground: Background,
    headerLeft: () => <HeaderCloseButton onPress={() => rootNavigation.goBack({ linkClickData })} />,
  };
};
