/*
 * Sets up the full-screen page of one phone on a gray ground. `SkeletonPage` is given the line
 * from the route as a context param, along with this screen's own placeholder, error and closing
 * band. The band reads the same page state that the cards can write, which is how a card above can
 * decide the way it curves.
 */
import {
  MOBILE_SECURITY_DEVICE_DETAILS_FS_SKELETON_ID,
  MOBILE_SECURITY_PAGE_NAME,
} from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "../texts";

/** All that is known of one phone's protection. */
export function MsdbDeviceDetailsFs({ route }: ScreenProps<"MsdbDeviceDetailsFs">) {
  // The ground lies behind the whole page and fills the screen, so it also shows wherever the
  // cards leave a gap.
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <SkeletonPage
        pageName={MOBILE_SECURITY_PAGE_NAME}
        skeletonId={MOBILE_SECURITY_DEVICE_DETAILS_FS_SKELETON_ID}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        contextParams={{ lineNumber: route.params?.lineNumber }}
        redirectToMainPage={rootNavigation.goBack}
        errorPage={<PageError title={text("phoneProtection.notLoaded")} />}
        CustomSkeletonPage={Placeholder}
        ListFooterComponent={Foot}
      />
    </View>
  );
}

/**
 * The names serve only as keys for React; the three placeholders are alike.
 */
const Placeholder = () => ["calls", "settings", "score"].map((card) => <SlimCardSkeleton key={card} />);

/** The page's last band. A card above it may turn its curve to the other side. */
function Foot() {
  // The margin above the band is the usual gap less `CAP_HEIGHT`, which leaves the ribbon's curved
  // cap its share of that gap. There is no cap at the bottom, as nothing follows.
  const { uiRibbonBackgroundBlue, textBody } = useColors();
  // With `??` a `footerMirror` of false is kept, and only an unset one becomes true. With `||` no
  // card could turn the curve.
  const isMirrored = useSkeletonSelector<boolean>(({ footerMirror }) => footerMirror ?? true);
  return (
    <RibbonContainer
      type="solid"
      backgroundColor={uiRibbonBackgroundBlue}
      mirror={isMirrored}
      hasBottomCap={false}
      style={{ marginTop: Space.lg - CAP_HEIGHT }}
    >
      <View style={{ padding: Space.lg }}>
        <Text
          styleName="bodySmRegular"
          text={text("phoneProtection.footer")}
          customStyle={{ color: textBody }}
        />
      </View>
    </RibbonContainer>
  );
}
