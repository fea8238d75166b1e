import type { HowToCardData, HowToItem } from "@quarvel/features/trial/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { BulletItem } from "@quarvel/ui/design-system/bullet-item";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { PageRow } from "../PageRow";
import { useModalPageLoad } from "../useModalPageLoad";

/** Things to try next, each with its own few steps. */
export default function TryQuarvelHowToCardV2({ title, items }: HowToCardData) {
  const { shown, isVisible, open, close } = useHowTo();
  return (
    <View>
      <View style={styles.title}>
        <Words isTitle styleName="headingSmBold" text={title} />
      </View>
      {items.map((item) => (
        <PageRow key={item.id} {...item} onPress={() => open(item)} />
      ))}
      <Sheet isVisible={isVisible} headerText={shown?.title} onCloseModal={close}>
        <View style={styles.steps}>
          {shown?.steps.map((step) => (
            <BulletItem key={step} text={step} />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

/** Which of the windows is open. Its words stay until it has slid away. */
export function useHowTo() {
  const [shown, setShown] = useState<HowToItem>();
  const [isVisible, setIsVisible] = useState(false);
  useModalPageLoad(shown?.analyticsPageLoad, isVisible);
  return {
    shown,
    isVisible,
    open(item: HowToItem) {
      reportClick(item.analyticsLinkClick);
      setShown(item);
      setIsVisible(true);
    },
    close: () => setIsVisible(false),
  };
}

const styles = StyleSheet.create({
  title: { marginHorizontal: Space.lg, marginTop: Space.sm, marginBottom: Space.xs },
  steps: { gap: Space.xs },
});
