import { useAfterReturn } from "@quarvel/core/store";
import { getLoadedBan } from "@quarvel/features/home-network/household";
import type { Profile } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { type ReactNode, useCallback, useState } from "react";
import { View } from "react-native";
import type { ProfileParams } from "./names";
import { lookAgain } from "./profileChanges";
import { text } from "./texts";
import { type Household, useHousehold } from "./useHousehold";

interface WithHouseholdProps extends ProfileParams {
  children(household: Household, profile: Profile | undefined): ReactNode;
}

/** The ground of a profile screen, and what it shows until its home and its profile are there. */
export function WithHousehold({ ban: givenBan, profileId, children }: WithHouseholdProps) {
  const styles = useStyles();
  const clearOfBars = useBottomPaddingStyle();
  // The screen stays with the home in which it was opened, whichever is loaded meanwhile.
  const [firstBan, setFirstBan] = useState<string>();
  const { ban, household, hasFailed, load } = useHousehold(givenBan ?? firstBan);
  if (ban && !firstBan) setFirstBan(ban);
  const stored = household?.profiles.find(({ id }) => id === profileId);
  // A profile that was just deleted stays in view while its screens slide away.
  const [profile, setProfile] = useState(stored);
  if (stored && stored !== profile) setProfile(stored);

  useFocusEffect(
    useCallback(() => {
      if (getLoadedBan() !== ban) load();
      else void lookAgain();
    }, [ban, load]),
  );
  const isFocused = useIsFocused();
  useAfterReturn(() => isFocused && load());

  function content() {
    if (!household && hasFailed) return <PageError title={text("profiles.notLoaded")} onRetry={load} />;
    if (!household) return <Placeholder />;
    if (profileId && profile?.id !== profileId) return <ProfileGone />;
    return children(household, profileId ? profile : undefined);
  }

  return <View style={[styles.page, clearOfBars]}>{content()}</View>;
}

function Placeholder() {
  return (
    <View style={useStyles().placeholder}>
      <SlimCardSkeleton />
      <SlimCardSkeleton />
      <SlimCardSkeleton />
    </View>
  );
}

export function ProfileGone() {
  const styles = useStyles();
  return (
    <View style={styles.gone}>
      <MyQuarvelPictograms.Person size={96} />
      <Text
        accessibilityRole="header"
        styleName="headingLgBold"
        customStyle={styles.centred}
        text={text("profiles.gone")}
      />
      <Button label={text("profiles.downtime.gotIt")} onPress={() => rootNavigation.goBack()} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  placeholder: { paddingTop: Space.lg, gap: Space.sm },
  gone: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.lg, padding: Space.lg },
  centred: { textAlign: "center" },
}));
