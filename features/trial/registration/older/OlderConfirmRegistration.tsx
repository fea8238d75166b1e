/*
 * Draws the confirmation with the older buttons and texts, while the data and the actions come
 * from the same useConfirmation and useLongLegal as on the newer page. The typed details arrive as
 * route parameters and come back from the hook as lines for two blocks. The legal text below them
 * is built from places and links, and a press on its link opens the long version in a modal.
 */
import { TryQuarvelConfirmLongLegalModal } from "@quarvel/features/trial/dashboard";
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { tryQuarvelConfirmTestIds } from "../testIds";
import { useConfirmation } from "../useConfirmation";
import { type LegalProps, useLongLegal } from "../useLongLegal";
import { TryQuarvelConfirmTextWithOptions } from "./TryQuarvelConfirmTextWithOptions";

/** Repeats what was typed before anything is sent, in the older kit. */
export function OlderConfirmRegistration({ route }: ScreenProps<"TryQuarvelConfirmRegistration">) {
  const { HIGH_EMPHASIS: color } = useColors();
  // The screen name is what sets this call apart from the newer page's, which passes
  // TRYQUARVEL_TUTORIAL. Confirm and change go straight to the two footer buttons.
  const { page, contactLines, addressLines, confirm, change } = useConfirmation(
    route.params.userDetails,
    TryQuarvelStackScreenName.TRYQUARVEL_TUTORIAL_INTRO,
  );
  // Until the page is there, the placeholder stands in without a footer, so nothing can be
  // confirmed yet.
  if (!page) return <Page children={<PagePlaceholder />} />;
  return (
    <Page
      footer={
        <>
          <ButtonWithStyle text={page.continueCta?.label} onPress={confirm} />
          <ButtonWithStyle variant="btnDefLink" text={page.backCta?.label} onPress={change} />
        </>
      }
    >
      <TextWithStyle
        testID={tryQuarvelConfirmTestIds.headerText}
        styleName="headingXlBold"
        text={page.title}
        accessibilityRole="header"
        customStyle={{ color }}
      />
      <HiddenFromReplay>
        <View style={styles.blocks}>
          <ConfirmedLines title={page.contactTitle} textsValues={contactLines} />
          <ConfirmedLines title={page.addressTitle} textsValues={addressLines} />
        </View>
      </HiddenFromReplay>
      <Legal {...page} data={page.legal} />
    </Page>
  );
}

/**
 * Accepts undefined lines, because the contact lines have gaps where the single names were.
 */
interface LinesProps {
  title: string;
  textsValues: readonly (string | undefined)[];
}

/**
 * Index keys do here because the lines are shown in a fixed order and have no id. The colours are
 * set on each text from the theme, the title's stronger than the lines'.
 */
function ConfirmedLines({ title, textsValues }: LinesProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View>
      <TextWithStyle
        styleName="subtitleMedium"
        text={title}
        accessibilityRole="header"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      {textsValues.map((line, index) => (
        <TextWithStyle
          key={index}
          styleName="bodyRegular"
          text={line}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      ))}
    </View>
  );
}

/**
 * The action is tied to the id "l1". A link with another id would still be drawn as one, but its
 * press would find no action and do nothing. The address to open comes from the pressed link
 * itself, not from the legal data as on the newer page.
 */
function Legal(props: LegalProps) {
  const { open, modal } = useLongLegal(props);
  return (
    <>
      <TryQuarvelConfirmTextWithOptions
        {...props.data}
        linkActions={{ l1: ({ linkUrl }) => open(linkUrl) }}
      />
      <TryQuarvelConfirmLongLegalModal {...modal} />
    </>
  );
}

const styles = StyleSheet.create({ blocks: { gap: Spacing.L } });
