/*
 * Shows the membership on one scrolling page: picture, accounts, perks and terms. The content
 * comes from useBenefitsHub and fades in once it is there; until then WithoutContent takes its
 * place. The close button is drawn last, over the scrolling content.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { Durations, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { BenefitsHubData } from "../hubData";
import { BenefitsHubBenefits } from "../parts/BenefitsHubBenefits";
import { BenefitsModalAccountDetails, PICTURE_HEIGHT } from "../parts/BenefitsModalAccountDetails";
import { BenefitsModalAccountsList } from "../parts/BenefitsModalAccountsList";
import { BenefitsModalTermsAndConditions } from "../parts/BenefitsModalTermsAndConditions";
import { CloseButton } from "../parts/CloseButton";
import { WithoutContent } from "../parts/WithoutContent";
import { useBenefitsHub } from "../useBenefitsHub";
import { sponsorshipText } from "../wording";

/** The membership at a glance, from the header's button. */
export default function BenefitsModal() {
  const styles = useStyles();
  // Without params, the accounts are those of the signed-in customer's own membership.
  const { hub, state, refetch } = useBenefitsHub();
  useReportedWindow(hub?.adb_reporting?.pageLoad);

  // The skeleton holds the picture's place only while loading, above the indicator that
  // WithoutContent shows; a failure or a missing membership appears without it.
  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.scroll}>
        {!hub && state === "loading" && (
          <LoaderSkeletonElement fixedHeight={PICTURE_HEIGHT} cornerRadius={0} />
        )}
        {hub ? <Membership hub={hub} /> : <WithoutContent state={state} onRetry={refetch} />}
      </ScrollView>
      <CloseButton />
    </View>
  );
}

/**
 * Mounted when the hub arrives, so the fade runs from 0 to 1 then, and does not run again when a
 * refetch merely updates the hub.
 */
function Membership({ hub }: { hub: BenefitsHubData }) {
  const styles = useStyles();
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(1, { duration: Durations.S, easing: Easing.inOut(Easing.ease) });
  }, [opacity]);
  const fadingIn = useAnimatedStyle(() => ({ opacity: opacity.value }));

  // The two texts must come after the spread, because the hub has a title and subHeader of its own
  // that would otherwise win. A Kindrel member thus reads the hub's subHeader, and others the text
  // from sponsorshipText.
  return (
    <Animated.View style={fadingIn}>
      <BenefitsModalAccountDetails {...hub} title={hub.subHeader} subHeader={sponsorshipText(hub)} />
      <View style={styles.content}>
        {hub.accounts && <BenefitsModalAccountsList {...hub.accounts} />}
        {hub.perks && <BenefitsHubBenefits {...hub.perks} />}
        <BenefitsModalTermsAndConditions termsAndConditions={hub.termsAndConditions} />
      </View>
    </Animated.View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.FLOATING_CARD },
  scroll: { flexGrow: 1 },
  content: { gap: Spacing.XL, padding: Spacing.L, paddingBottom: Spacing["7XL"] },
}));
