/*
 * Draws the header button that opens the benefits modal. The membership decides both whether the
 * button exists and which programme icon it bears. The header's own options are passed on beside
 * the defaults given here, and are also read to learn whether the icon is drawn in white.
 */
import { HeaderAnalyticsKey } from "@quarvel/core/analytics";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { programmeIconName, useMembership } from "@quarvel/features/benefits/membership";
import {
  BaseHeaderButton,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { BENEFITS_MODAL } from "./names";
import { text } from "./texts";

const blackIconTestId = getGeneratedTestID("kindrel_button_testId-normalMode");
const whiteIconTestId = getGeneratedTestID("kindrel_button_testId-transparentMode");

/** The header's way to the benefits, for members. */
export default function KindrelButton(options: HeaderButtonOptions) {
  const colors = useColors();
  const membership = useMembership();
  // Follows the hook's value, so the button goes when the next customer has no membership. Both
  // hooks have to run before this return.
  if (!membership) return null;
  // Tells the two header modes apart by the colour that the style builder gives the icon.
  // Always-white selects the test id for transparent mode. Without a builder the left side is
  // undefined, which selects the one for normal mode.
  const isWhite = options.styleBuilder?.(colors).icon?.color === colors.ALWAYS_WHITE;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: MyQuarvelIcons[programmeIconName(membership.subscriptionType)],
        style: { icon: { width: Spacing.L, height: Spacing.L } },
        pressHandler: () => rootNavigation.navigate(BENEFITS_MODAL),
        accessibilityLabel: text("benefitsHub.button"),
        testID: isWhite ? whiteIconTestId : blackIconTestId,
        analyticsProps: { headerAnalyticsKey: HeaderAnalyticsKey.KINDREL },
        headerButtonKey: HeaderButtonsMap.KINDREL,
      }}
    />
  );
}
