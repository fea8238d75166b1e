import { HtmlModal } from "@quarvel/features/shop/pieces";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { createTermsWindowAnalyticIDs } from "@quarvel/features/wbb/product";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { text } from "./texts";

/** The offer's terms, which hold for it with a booster, too. */
export function LegalTextExtra() {
  const html = useTolerantWbbFeed()?.labels?.productDetailsPage?.terms?.html;
  const { windowOf } = useWbbAnalytics();
  const [isOpen, setIsOpen] = useState(false);
  if (!html) return null;
  return (
    <>
      <Button
        variant="frameless"
        size="small"
        label={text("wbbConfiguration.fullTerms")}
        textStyle={styles.underlined}
        style={styles.link}
        onPress={() => setIsOpen(true)}
      />
      <HtmlModal
        isVisible={isOpen}
        title={text("wbbConfiguration.terms")}
        html={html}
        reports={windowOf(createTermsWindowAnalyticIDs())}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", paddingHorizontal: 0 },
  underlined: { textDecorationLine: "underline" },
});
