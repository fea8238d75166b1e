/*
 * Shows the selected home as a button and opens a bottom sheet in which another can be chosen. The
 * parent owns the choice: this component holds only whether the sheet is open, and the name on the
 * button changes when a new `selectedBan` comes in. A choice is reported, handed to the parent and
 * then closes the sheet, in that order.
 */
import { type PageLoad, reportedSheet } from "@quarvel/core/analytics";
import type { BanLabels } from "@quarvel/features/home-network/household";
import type { HomeAccount } from "@quarvel/features/home-network/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ChoicePressable, PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { checkCircleFilledIcon } from "@quarvel/ui/icons/home-network";
import { useState } from "react";
import { View } from "react-native";
import type { CardAction } from "./cardAction";
import { text } from "./texts";

/**
 * Taken from the card action's own type, so the clicks here keep the shape that cards use.
 */
type LinkClick = NonNullable<CardAction["analytics"]>["linkClick"];

interface BanSwitcherProps {
  accounts?: HomeAccount[];
  selectedBan?: string;
  /**
   * Also called when the home already in view is chosen again, so it must bear the same `ban`
   * twice.
   */
  onBanChange(ban: string): void;
  /** With or without a choice. */
  onClose?(): void;
  labels?: BanLabels;
  analytics?: {
    /** Of the press that opens the list, and of the choice in it. */
    linkClick?: LinkClick;
    selectClick?: LinkClick;
    pageLoad?: PageLoad;
  };
}

/** Names the home in view, and lets a customer with several choose another. */
export function BanSwitcher({
  accounts = [],
  selectedBan,
  onBanChange,
  onClose,
  labels,
  analytics,
}: BanSwitcherProps) {
  const styles = useStyles();
  const markColor = useColors("iconActive");
  const [isOpen, setIsOpen] = useState(false);
  // An absent or unknown `selectedBan` shows the first home as selected, but `onBanChange` is not
  // called for it: the parent does not learn of this default.
  const selected = accounts.find(({ ban }) => ban === selectedBan) ?? accounts[0];
  // With one home there is nothing to choose, so neither the button nor the sheet is drawn. The
  // check comes after the hooks because their order must not depend on the number of accounts.
  if (!selected || accounts.length < 2) return null;

  function open() {
    setIsOpen(true);
    reportClick(analytics?.linkClick);
  }

  // Both ways out end here, closing the sheet and choosing a home, so `onClose` runs for either.
  function close() {
    setIsOpen(false);
    onClose?.();
  }

  // `onBanChange` runs before `close`, so in `onClose` the parent has already been told of the new
  // home.
  function choose(ban: string) {
    reportClick(analytics?.selectClick);
    onBanChange(ban);
    close();
  }

  // `||` lets an empty label fall back to the built-in text, too. The title serves as the sheet's
  // header and as the name of the radio group.
  const title = labels?.title || text("homeNetworkCards.chooseHome");
  return (
    <>
      <PressableSurface onPress={open} style={(pressed) => [styles.home, pressed && styles.pressed]}>
        <MyQuarvelIcons.Home size={IconSize._MD} colorKey="iconLink" />
        <HomeName {...selected} labels={labels} />
        <MyQuarvelIcons.ChevronDown size={IconSize._MD} colorKey="iconLink" />
      </PressableSurface>
      <Modal
        variation="bottomSheet"
        isVisible={isOpen}
        {...reportedSheet({ pageLoad: analytics?.pageLoad }, close)}
        headerText={title}
        accessibilityCloseButtonLabel={labels?.close || text("homeNetworkCards.close")}
      >
        <View role="radiogroup" aria-label={title} style={styles.list}>
          {accounts.map((account) => (
            <ChoicePressable
              key={account.ban}
              kind="radio"
              isOn={account === selected}
              onPress={() => choose(account.ban)}
              style={({ pressed }) => [
                styles.home,
                account === selected && styles.chosen,
                pressed && styles.pressed,
              ]}
            >
              <HomeName {...account} labels={labels} />
              {account === selected && checkCircleFilledIcon(markColor, IconSize._MD)}
            </ChoicePressable>
          ))}
        </View>
      </Modal>
    </>
  );
}

/**
 * The address leads, with the account number below it. Without an address the number moves up to
 * the heading and the second line is left out, so it is not shown twice.
 */
function HomeName({ ban, address, labels }: HomeAccount & { labels?: BanLabels }) {
  const styles = useStyles();
  const number = `${labels?.account || text("homeNetworkCards.account")} ${ban}`;
  return (
    <View style={styles.name}>
      <Text styleName="headingXsMedium" text={address || number} customStyle={styles.address} />
      {!!address && <Text styleName="bodySmRegular" text={number} customStyle={styles.number} />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  home: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingHorizontal: Space.md,
    paddingVertical: Space.sm,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  list: { gap: Space.xs, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  name: { flex: 1, gap: Space._3Xs },
  address: { color: colors.textHeading },
  number: { color: colors.textBodySubtle },
}));
