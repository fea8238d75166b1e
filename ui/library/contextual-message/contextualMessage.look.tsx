/*
 * A sheet that shows the contextual message in its states side by side. Each variant gets the same
 * content, so that only their looks differ; then come one with a close control and one that grows
 * open.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ContextualMessage } from "./ContextualMessage";
import { ContextualMessageIconsTypes, ContextualMessageVariant } from "./contextualMessageTypes";

/**
 * The close control is drawn only if `onClose` is given, so even an idle handler brings it up.
 */
const noop = () => {};

export default function ContextualMessageSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      {Object.values(ContextualMessageVariant).map((variant) => (
        <ContextualMessage
          key={variant}
          variant={variant}
          icon={ContextualMessageIconsTypes.CALENDAR}
          title="A technician comes on July 16"
          text="Somebody has to be at home between 8 and 10 in the morning."
          linkText="Change the appointment"
          handleLinkClick={noop}
        />
      ))}
      <ContextualMessage text="Your backup takes over." linkText="" onClose={noop} />
      <ContextualMessage isAnimated title="Grown open" text="Your backup takes over." />
    </View>
  );
}
