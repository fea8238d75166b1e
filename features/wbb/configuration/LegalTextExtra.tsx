import { HtmlModal } from "@quarvel/features/shop/pieces";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { text } from "./texts";

/** The offer's terms, which hold for it with a booster, too. */
export function LegalTextExtra() {
  const html = useTolerantWbbFeed()?.labels?.productDetailsPage?.terms?.html;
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
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", paddingHorizontal: 0 },
  underlined: { textDecorationLine: "underline" },
});
