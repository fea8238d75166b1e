/*
 * Shows the typed contact and address lines with the legal text beneath, and offers to confirm or
 * to go back and change them. The details come in as route parameters and pass through
 * useConfirmation, which returns the page's texts, the ready lines and both footer actions. The
 * legal text has its own part, because its link opens a modal whose state comes from useLongLegal.
 */
import { TryQuarvelConfirmLongLegalModalV2 } from "@quarvel/features/trial/dashboard";
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { TryQuarvelFooter } from "@quarvel/features/trial/onboarding";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { tryQuarvelConfirmTestIds } from "./testIds";
import { useConfirmation } from "./useConfirmation";
import { type LegalProps, useLongLegal } from "./useLongLegal";

/** Repeats what was typed before anything is sent. */
export function TryQuarvelConfirmRegistration({ route }: ScreenProps<"TryQuarvelConfirmRegistration">) {
  // The older page calls the same hook with TRYQUARVEL_TUTORIAL_INTRO, so a change to the hook
  // touches both pages.
  const { page, contactLines, addressLines, confirm, change } = useConfirmation(
    route.params.userDetails,
    TryQuarvelStackScreenName.TRYQUARVEL_TUTORIAL,
  );
  // Everything below reads the title, the block titles and the legal data from page without a
  // check, so this return has to come first.
  if (!page) return <Page children={<PagePlaceholder />} />;
  return (
    <Page
      footer={
        <TryQuarvelFooter
          label={page.continueCta?.label}
          onNext={confirm}
          backLabel={page.backCta?.label}
          onBack={change}
        />
      }
    >
      <Words
        isTitle
        testID={tryQuarvelConfirmTestIds.headerText}
        styleName="headingLgBold"
        text={page.title}
      />
      <HiddenFromReplay>
        <View style={styles.blocks}>
          <TryQuarvelConfirmRegistrationView title={page.contactTitle} textsValues={contactLines} />
          <TryQuarvelConfirmRegistrationView title={page.addressTitle} textsValues={addressLines} />
        </View>
      </HiddenFromReplay>
      <TryQuarvelConfirmRegistrationLegal {...page} data={page.legal} />
    </Page>
  );
}

/**
 * A line may be undefined: getInfosSectionsValues leaves such gaps where the name fields stood.
 */
interface BlockProps {
  title: string;
  textsValues: readonly (string | undefined)[];
}

/**
 * The lines are keyed by index, since they have no id and two of them can be equal, for instance
 * two undefined ones.
 */
function TryQuarvelConfirmRegistrationView({ title, textsValues }: BlockProps) {
  return (
    <View style={styles.block}>
      <Words isTitle styleName="uiHeadingSection" text={title} />
      {textsValues.map((line, index) => (
        <Words key={index} styleName="bodyBaseRegular" color="textBody" text={line} />
      ))}
    </View>
  );
}

/**
 * Takes the whole page's properties along with the legal data, because useLongLegal is given all
 * of them and not just the text.
 */
function TryQuarvelConfirmRegistrationLegal(props: LegalProps) {
  // The link's address may be missing. The text is drawn all the same, and a press on its link
  // then does nothing.
  const { text, linkUrl } = props.data;
  const { open, modal } = useLongLegal(props);
  const { textBody, textLink } = useColors();
  return (
    <>
      <FormattedText
        text={text}
        textStyleKey="bodySmRegular"
        textCustomStyle={{ color: textBody }}
        parsedTextLinkStyleKey="bodySmRegular"
        parsedTextLinkCustomStyle={{ color: textLink, textDecorationLine: "underline" }}
        onLinkClick={() => linkUrl && open(linkUrl)}
      />
      <TryQuarvelConfirmLongLegalModalV2 {...modal} />
    </>
  );
}

const styles = StyleSheet.create({ blocks: { gap: Space.lg }, block: { gap: Space._3Xs } });
