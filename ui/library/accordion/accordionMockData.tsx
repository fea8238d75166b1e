/*
 * Three sample accordion items, typed as AccordionItemRecord so that the compiler checks them
 * against the real record. They differ on purpose in their optional parts: the first has a legal
 * text and a top divider, the second sets a backplate colour, the third has no backplate. The
 * second and third texts carry phrases in double square brackets, two in each, and all three items
 * share one press handler.
 */
import { logger } from "@quarvel/core/logger";
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import type { AccordionItemRecord } from "./AccordionItem";

/**
 * Only logs, so pressing a link in a sample leads nowhere.
 */
const printLink = (link: string, index: number) => logger.info("Accordion link pressed", { link, index });

/** Sample items that show everything an accordion can hold. */
export const accordionMockData: AccordionItemRecord[] = [
  {
    header: "When does AutoPay charge my card?",
    descriptiveText:
      "AutoPay pays your bill on its due date. A bill that you pay earlier is not charged again.",
    legalText: "Enrollment takes effect with your next bill.",
    headerIcon: <MyQuarvelIcons.Calendar2 size={24} />,
    hasHeaderIconBackplate: true,
    hasTopDivider: true,
    hasBottomDivider: true,
    onLinkClick: printLink,
  },
  {
    header: "Where does my gateway stand best?",
    descriptiveText:
      "Put it in the **middle of your home**, off the floor. [[Run a speed test]] in each room, then see [[more tips]].",
    headerIcon: <MyQuarvelIcons.Wifi size={24} />,
    hasHeaderIconBackplate: true,
    headerIconBackplateColor: "#7CCBEE33",
    hasBottomDivider: true,
    onLinkClick: printLink,
  },
  {
    header: "How do I return a device?",
    descriptiveText: "Print the label from [[your orders]] and leave the box at any [[drop-off point]].",
    headerIcon: <MyQuarvelIcons.Box size={24} />,
    hasBottomDivider: true,
    onLinkClick: printLink,
  },
];
