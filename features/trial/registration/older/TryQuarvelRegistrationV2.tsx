/*
 * Shows the registration form in the older kit once the page's configuration is there. The state
 * comes from the same useRegistrationForm as on the newer page, and the sections, the debug button
 * and the continue button all work on that one object.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import type { RegistrationPage } from "@quarvel/features/trial/names";
import { Page, PagePlaceholder, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { DebugButton } from "../DebugButton";
import { tryQuarvelRegistrationTestIds as testIds } from "../testIds";
import { useRegistrationForm } from "../useRegistrationForm";
import { TryQuarvelRegistrationSectionV2 } from "./TryQuarvelRegistrationSectionV2";

/** Asks for whom the trial is, in the older kit. */
export function TryQuarvelRegistrationV2() {
  // Undefined until the page is there. The hook after it has to run on every render, so the choice
  // between form and placeholder comes last.
  const page = useTrialPage("registrationPage");
  usePageLoad(page?.analyticsPageLoad);
  return page ? <Form page={page} /> : <Page children={<PagePlaceholder />} />;
}

/**
 * Mounted only with a page, so the form hook can count on a configuration.
 */
function Form({ page }: { page: RegistrationPage }) {
  // Called once here and not in the sections: a form for each section would make the button submit
  // just a part.
  const form = useRegistrationForm(page);
  const { HIGH_EMPHASIS: color } = useColors();
  return (
    <Page
      footer={
        <ButtonWithStyle
          text={page.continueCta?.label}
          onPress={form.submit}
          testID={testIds.continueButton}
        />
      }
    >
      <DebugButton fill={form.fill} />
      <TextWithStyle
        testID={testIds.headerText}
        styleName="headingXlBold"
        text={page.title}
        accessibilityRole="header"
        customStyle={[styles.title, { color }]}
      />
      <HiddenFromReplay>
        <View style={styles.sections}>
          {page.formConfig.sections.map((section, index) => (
            <TryQuarvelRegistrationSectionV2
              key={section.sectionId}
              testID={`${testIds.section}_${index}`}
              section={section}
              form={form}
            />
          ))}
        </View>
      </HiddenFromReplay>
    </Page>
  );
}

/**
 * The right margin keeps a long title out of the 80 points in the corner that DebugButton covers,
 * less the spacing that is subtracted. It stays the same in a store build, where the button is not
 * drawn.
 */
const styles = StyleSheet.create({ title: { marginRight: 80 - Spacing.L }, sections: { gap: Spacing.XL } });
