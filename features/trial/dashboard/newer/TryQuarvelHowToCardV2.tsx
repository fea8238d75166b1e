/*
 * Lists the items as rows and shares one sheet among them: a press hands its item to the hook, and
 * the sheet shows the title and steps of the item held there.
 */
import type { HowToCardData } from "@quarvel/features/trial/names";
import { BulletItem } from "@quarvel/ui/design-system/bullet-item";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { PageRow } from "../PageRow";
import { useHowTo } from "../useHowTo";
import { useIsTrialOver } from "../useTrialProgress";

/** Things to try next, each with its own few steps. */
export default function TryQuarvelHowToCardV2({ title, items = [] }: HowToCardData) {
  const { shown, isVisible, open, close } = useHowTo();
  // The hook call comes first so that it runs on every render; behind the length check it would be
  // skipped for an empty list.
  if (useIsTrialOver() || items.length === 0) return null;
  // Steps use their own text as key, so the texts must differ within an item.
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
          {shown?.steps?.map((step) => (
            <BulletItem key={step} text={step} />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: Space.lg, marginTop: Space.sm, marginBottom: Space.xs },
  steps: { gap: Space.xs },
});
