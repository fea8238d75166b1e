/*
 * Shows the full benefits hub under a header that follows the scrolling, with a button to the
 * programme's site and one to the terms. The route's params choose the membership, and
 * useBenefitsHub supplies its content or the reason for its absence. Pressing the site button
 * first notes the hub as it was. When the screen is focused again, the hub is fetched anew, and a
 * toast appears if the enrollment status differs from the noted one.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { View } from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type BenefitsHubData, BenefitsVerificationStatus, FanLiabilityType } from "../hubData";
import { BenefitsHubStackScreenName } from "../names";
import { openWebView } from "../openWebView";
import { BenefitsHubAccountDetails } from "../parts/BenefitsHubAccountDetails";
import { BenefitsHubBenefits } from "../parts/BenefitsHubBenefits";
import { BenefitsHubEnrollmentStatusDetails } from "../parts/BenefitsHubEnrollmentStatusDetails";
import { BenefitsHubHeader, HEADER_MAX_HEIGHT } from "../parts/BenefitsHubHeader";
import { CloseButton } from "../parts/CloseButton";
import { WithoutContent } from "../parts/WithoutContent";
import { text } from "../texts";
import { useBenefitsHub } from "../useBenefitsHub";

/** In seconds. */
const TOAST_TIMEOUT = 5;

export default function BenefitsHubModal({ route, navigation }: ScreenProps<"BENEFITS_HUB_ROOT_MODAL">) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const { hub, state, refetch } = useBenefitsHub(route.params);
  const leaveForSite = useStatusAfterReturn(hub, refetch);
  // Called on every render, as hooks must be, with undefined until the hub has come.
  useReportedWindow(hub?.adb_reporting?.pageLoad);

  // Scrolling writes to a shared value that the header reads, so following it takes no React
  // render.
  const scrollY = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });
  // The same params go on to the terms, so that screen asks with the same arguments and shares
  // this screen's cached hub while this one stays mounted.
  const openTerms = () => navigation.navigate(BenefitsHubStackScreenName.TERMS_AND_CONDITIONS, route.params);

  // The padding leaves room for the header at its full height plus the top inset. An empty hub
  // title falls back to the general one, and the terms button is left out when there is no title
  // to label it.
  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={followScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ flexGrow: 1, paddingTop: top + HEADER_MAX_HEIGHT }}
      >
        {hub ? (
          <View style={styles.content}>
            <BenefitsHubAccountDetails hub={hub} />
            {hub.perks && <BenefitsHubBenefits {...hub.perks} />}
            {hub.enrollment && <BenefitsHubEnrollmentStatusDetails {...hub.enrollment} />}
            <View style={styles.buttons}>
              <BenefitsHubButton hub={hub} onLeave={leaveForSite} />
              {!!hub.termsAndConditions?.modalTitle && (
                <Button variant="frameless" label={hub.termsAndConditions.modalTitle} onPress={openTerms} />
              )}
            </View>
          </View>
        ) : (
          <WithoutContent state={state} onRetry={refetch} />
        )}
      </Animated.ScrollView>
      <BenefitsHubHeader
        title={hub?.title || text("benefitsHub.title")}
        subscriptionType={hub?.subscriptionType}
        scrollY={scrollY}
      />
      <CloseButton />
    </View>
  );
}

/**
 * Offers the way to the site, or a sentence in its place. Corporate accounts are checked first, so
 * they get the employer note even when the hub carries a button.
 */
function BenefitsHubButton({
  hub: { button, liabilityType },
  onLeave,
}: {
  hub: BenefitsHubData;
  onLeave: () => void;
}) {
  if (liabilityType === FanLiabilityType.CORPORATE_RESPONSIBILITY_USER) {
    return <TextWithStyle styleName="bodySmRegular" text={text("benefitsHub.managedByEmployer")} />;
  }
  if (!button) return null;
  // The hub is noted before the site opens, so that the note is already there when focus comes
  // back.
  const open = () => {
    onLeave();
    openWebView(button);
  };
  return <Button label={button.label} onPress={open} />;
}

/** Members verify themselves on the site. Back from it, the hub asks anew and tells of a change. */
function useStatusAfterReturn(
  hub: BenefitsHubData | undefined,
  refetch: () => PromiseLike<{ data?: BenefitsHubData }>,
) {
  const isFocused = useIsFocused();
  // Holds the hub as it was on leaving, and is empty at any other time. A ref is enough, since
  // noting it must not cause a render.
  const left = useRef<BenefitsHubData>(undefined);

  useEffect(() => {
    const before = left.current;
    // Gaining focus without a noted departure, as on first opening or on coming back from the
    // terms, fetches nothing.
    if (!isFocused || !before) return;
    // Cleared before the fetch, so one departure leads to one comparison.
    left.current = undefined;
    refetch().then(({ data }) => {
      const now = data?.enrollment;
      // No toast without an enrollment or with an unchanged status. If there was no enrollment
      // before and one with a status has come, that counts as a change.
      if (!now || now.status === before.enrollment?.status) return;
      const iconType =
        now.status === BenefitsVerificationStatus.SUCCESS ? ToastIconType.SUCCESS : ToastIconType.INFO;
      showToast({ text: now.title, iconType, toastCustomTimeout: TOAST_TIMEOUT, bottomTabBarHeight: 0 });
    });
  }, [isFocused, refetch]);

  return () => {
    left.current = hub;
  };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.WHITE },
  content: { gap: Spacing.L, padding: Spacing.L, paddingBottom: Spacing["5XL"] },
  buttons: { gap: Spacing.XS },
}));
