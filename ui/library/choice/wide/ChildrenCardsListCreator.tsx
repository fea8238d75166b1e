import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AllowedChildrenType } from "./allowedChildrenType";

type ChildrenCardsListCreatorProps = {
  children?: ReactNode;
  /** What the card at a position is given beside its own properties. */
  childCardExtendedPropsCB: (index: number) => object;
  listPickerCustomStyle?: StyleProp<ViewStyle>;
};

type NamedType = { displayName?: string; type?: NamedType; render?: NamedType };

/** A component's name also when `memo` or `forwardRef` is wrapped around it. */
const nameOf = (type: NamedType | undefined): string | undefined =>
  type && (type.displayName ?? nameOf(type.type) ?? nameOf(type.render));

const isCard = (child: ReactNode): child is ReactElement =>
  isValidElement(child) && Object.hasOwn(AllowedChildrenType, nameOf(child.type as NamedType) ?? "");

/** Numbers the cards among its children and hands each what its place asks for. */
export function ChildrenCardsListCreator({
  children,
  childCardExtendedPropsCB,
  listPickerCustomStyle,
}: ChildrenCardsListCreatorProps) {
  return (
    <View testID="wideCardListPickerID" style={listPickerCustomStyle}>
      {Children.toArray(children)
        .filter(isCard)
        .map((card, index) => cloneElement(card, childCardExtendedPropsCB(index)))}
    </View>
  );
}
