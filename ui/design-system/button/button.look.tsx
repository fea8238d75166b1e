/*
 * Shows the buttons, the color options and the swipe control in many of their states on one sheet,
 * for comparing them by eye. It keeps no state and passes no handlers, so a press shows the
 * component's own reaction and nothing else. Most samples come from running through the variants
 * and the sizes, the rest are written out for a single feature.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Button } from "./Button";
import { ColorOption } from "./ColorOption";
import { SwipeTo } from "./SwipeTo";

/**
 * Sets the order of the samples. It is a list of its own, so a variant added to ButtonVariants
 * appears here only once it is added too. The const assertion keeps the names as literals, which
 * the variant prop needs.
 */
const VARIANTS = ["primary", "secondary", "tertiary", "frameless"] as const;

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: Space.xs }}>
    <Text styleName="headingSmBold" text={title} />
    {children}
  </View>
);

/**
 * Wraps, so that a narrow screen moves samples to the next line instead of cutting them off.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Space.xs }}>
    {children}
  </View>
);

/**
 * The pencil gets its color by hand because a text button draws the icon as it comes, without the
 * content color. The label about the gateway is long on purpose of wrapping. The icon buttons make
 * three rows of five, four variants and a disabled one, and need an accessibility label as they
 * have no text. The first swipe control has no ref, so once swiped it keeps its spinner until the
 * sheet is mounted again.
 */
export default function ButtonSheet() {
  // The colors come back in the order of the names.
  const [background, link] = useColors("uiRibbonBackgroundGray", "iconLink");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      <Group title="Looks">
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} label={`Make a ${variant} payment`} />
        ))}
      </Group>
      <Group title="Disabled">
        {VARIANTS.map((variant) => (
          <Button key={variant} variant={variant} label={`Disabled ${variant}`} disabled />
        ))}
      </Group>
      <Group title="Sizes">
        <Row>
          <Button size="small" label="Small" />
          <Button label="Default" />
          <Button size="large" label="Large" />
        </Row>
      </Group>
      <Group title="Icon, chevron, spinner">
        <Button
          variant="frameless"
          label="Edit amount"
          icon={<MyQuarvelIconByName name="Pencil" size={IconSize._MD} color={link} />}
        />
        <Button variant="secondary" label="See all plans" showChevron />
        <Button label="Pay now" showSpinner />
        <Button variant="secondary" label="Pay now" showSpinner />
        <Button label="Restart the gateway and every extender in the house now" />
      </Group>
      <Group title="Icon buttons">
        {(["small", "default", "large"] as const).map((size) => (
          <Row key={size}>
            {VARIANTS.map((variant) => (
              <Button
                key={variant}
                type="icon"
                size={size}
                variant={variant}
                icon={MyQuarvelIcons.Close}
                accessibilityLabel="Close"
              />
            ))}
            <Button type="icon" size={size} disabled icon={MyQuarvelIcons.Close} accessibilityLabel="Close" />
          </Row>
        ))}
      </Group>
      <Group title="Swipe">
        <SwipeTo text="Swipe to pay $109.38" />
        <SwipeTo text="Swipe to pay $0.00" disabled />
      </Group>
      <Group title="Device colours">
        <Row>
          <ColorOption index={0} color="#0B4A6E" accessibilityLabel="Marine" isSelected />
          <ColorOption index={1} color="#49EEDC" accessibilityLabel="Mint" />
          <ColorOption index={2} color="#FFFFFF" accessibilityLabel="White" />
          <ColorOption index={3} color="#F0894A" accessibilityLabel="Tangerine" visuallyDisabled />
        </Row>
      </Group>
    </View>
  );
}
