/*
 * Shows a plan as a card with an optional small line above its title, and runs the card's action
 * with the given account and navigation parameters when pressed. Without an action it gets neither
 * a chevron nor a press handler.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { CommonCardContainer } from "./CommonCardContainer";
import { CommonCardContent } from "./CommonCardContent";
import { type CardAction, runCardAction } from "./cardAction";

export interface AssociatedPlanCardProps {
  eyebrow?: string;
  title?: string;
  text?: string;
  imageUrl?: string;
  action?: CardAction;
  ban?: string;
  navParams?: object;
}

/** The plan of a gateway or a line. */
export function AssociatedPlanCard({
  eyebrow,
  title,
  text,
  imageUrl,
  action,
  ban,
  navParams,
}: AssociatedPlanCardProps) {
  const color = useColors("textBodySubtle");
  // Stands after `useColors`, since hooks must run in the same order even when the title arrives
  // later.
  if (!title) return null;
  return (
    <CommonCardContainer>
      {!!eyebrow && (
        <Text styleName="bodyXsMedium" text={eyebrow} customStyle={{ color, marginBottom: Space._2Xs }} />
      )}
      <CommonCardContent
        title={title}
        text={text}
        imageSrc={imageUrl}
        showChevron={!!action}
        onPress={action && (() => runCardAction(action, ban, navParams))}
      />
    </CommonCardContainer>
  );
}
