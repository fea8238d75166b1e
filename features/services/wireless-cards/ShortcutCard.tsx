/*
 * Lays out a pressable row that several cards share. It holds no state: the caller brings the
 * words, the icon, the press handler and the test ids, and only the plate's colour is read here.
 */
import { Card, GraphicShape } from "@quarvel/ui/design-system/card";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

interface ShortcutCardProps {
  title: string;
  icon: string;
  /**
   * Limited to two heading sizes; the smaller one applies when the caller names none.
   */
  styleName?: "headingXsMedium" | "headingSmMedium";
  onPress: () => void;
  /**
   * Partial, because callers tag only the parts they need; a part without an id simply has no
   * testID.
   */
  testIds: Partial<Record<"container" | "card" | "title" | "icon" | "chevron", string>>;
}

/** An icon on its plate, a few words and a chevron. */
export function ShortcutCard({
  title,
  icon,
  styleName = "headingXsMedium",
  onPress,
  testIds,
}: ShortcutCardProps) {
  const backgroundColor = useColors("uiBottomNavBackplateActive");
  return (
    <View testID={testIds.container} style={{ marginHorizontal: Space.lg, marginVertical: Space.sm / 2 }}>
      <Card
        size="small"
        variation="horizontal"
        testID={testIds.card}
        graphic={{
          variation: "icon",
          iconName: icon,
          colorKey: "iconContained",
          backgroundColor,
          graphicShape: GraphicShape.SQUARE,
          testID: testIds.icon,
        }}
        content={{
          items: [{ inputType: "text", text: title, styleName, testID: testIds.title }],
        }}
        trailing={{ variation: "chevronRight", testID: testIds.chevron }}
        onPress={onPress}
      />
    </View>
  );
}
