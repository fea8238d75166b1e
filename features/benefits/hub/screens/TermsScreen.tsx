/*
 * Shows the hub's terms on a screen of their own and gives the header's back button its reporting
 * data. Both come from the same hub, fetched with the route's params, so the back button is set up
 * only after the content has arrived.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { BenefitsModalTermsAndConditions } from "../parts/BenefitsModalTermsAndConditions";
import { WithoutContent } from "../parts/WithoutContent";
import { useBenefitsHub } from "../useBenefitsHub";

export default function TermsScreen({ route, navigation }: ScreenProps<"Terms&Conditions">) {
  const styles = useStyles();
  const { hub, state, refetch } = useBenefitsHub(route.params);
  // Any link of this chain may be missing; the header then keeps the options it has.
  const backClick = hub?.termsAndConditions?.backButton?.adb_reporting?.linkClick;

  // Setting options updates the navigator, which must not happen during render, hence the effect.
  // It runs again when the reporting data changes. Missing fields become empty strings, so the
  // click data has all its parts.
  useEffect(() => {
    if (!backClick) return;
    const { linkName = "", linkPosition = "", linkDestinationUrl = "" } = backClick;
    const linkClickData = { linkName, linkPosition, linkDestinationUrl, optionalData: {} };
    const options: HeaderOptions = { headerBackButtonOptions: { labelVisible: false, linkClickData } };
    navigation.setOptions(options);
  }, [backClick, navigation]);

  return (
    <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
      {hub ? (
        <BenefitsModalTermsAndConditions termsAndConditions={hub.termsAndConditions} />
      ) : (
        <WithoutContent state={state} onRetry={refetch} />
      )}
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.WHITE },
  content: { flexGrow: 1, padding: Spacing.L, paddingBottom: Spacing["5XL"] },
}));
