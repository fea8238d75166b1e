/*
 * Fills a screen that has no hub to show, with one of three views chosen by state: an error with a
 * retry, a loading indicator, or a note for somebody without a membership. Callers render it only
 * when their hub is undefined, because state can read "loading" even while content is there.
 */
import { noMembershipText } from "@quarvel/features/benefits/membership";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import type { HubState } from "../useBenefitsHub";

/** What stands in the place of a membership that is not there. */
export function WithoutContent({ state, onRetry }: { state: HubState; onRetry: () => void }) {
  // The one view that uses onRetry.
  if (state === "failed") return <PageError title={text("benefitsHub.notLoaded")} onRetry={onRetry} />;
  if (state === "loading") {
    return (
      <View style={styles.page}>
        <LoadingIndicator />
        <TextWithStyle
          styleName="bodyLgMedium"
          customStyle={styles.centred}
          text={text("benefitsHub.loadingContext")}
        />
      </View>
    );
  }
  // What is left is "noMember". A state newly added to HubState would also end up here unless it
  // gets a branch above.
  return (
    <View style={styles.page}>
      <MyQuarvelPictograms.CheckCircle size={Spacing["7XL"]} />
      <TextWithStyle
        styleName="headingLgBold"
        customStyle={styles.centred}
        text={noMembershipText("noMembership.title")}
      />
      <TextWithStyle
        styleName="bodyRegular"
        customStyle={styles.centred}
        text={noMembershipText("noMembership.hint")}
      />
    </View>
  );
}

/**
 * The page can fill and centre only if the surrounding scroll content grows too, which is why the
 * screens set flexGrow: 1 on their content container.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M, padding: Spacing.XL },
  centred: { textAlign: "center" },
});
