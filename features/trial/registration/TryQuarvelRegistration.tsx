/*
 * Waits for the page's configuration and then shows one form, made of the sections that the
 * configuration lists. The outer component loads the page and passes its analytics on. The inner
 * one creates the form state once and shares it with the sections, the debug button and the
 * continue button, so that they all work on the same values.
 */
import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { useTrialPage } from "@quarvel/features/trial/activation";
import type { RegistrationPage } from "@quarvel/features/trial/names";
import { TryQuarvelFooter } from "@quarvel/features/trial/onboarding";
import { Page, PagePlaceholder, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, type Text as TextView, View } from "react-native";
import { DebugButton } from "./DebugButton";
import { TryQuarvelRegistrationSection } from "./TryQuarvelRegistrationSection";
import { tryQuarvelRegistrationTestIds as testIds } from "./testIds";
import { useRegistrationForm } from "./useRegistrationForm";

/** Asks for whom the trial is. */
export function TryQuarvelRegistration() {
  // The page may still be undefined here, so the analytics are read with care and the placeholder
  // is shown instead of the form.
  const page = useTrialPage("registrationPage");
  usePageLoad(page?.analyticsPageLoad);
  return page ? <Form page={page} /> : <Page children={<PagePlaceholder />} />;
}

/**
 * Stands apart from the loading so that its hooks first run when there is a page:
 * useRegistrationForm needs the configuration from its first call.
 */
function Form({ page }: { page: RegistrationPage }) {
  const form = useRegistrationForm(page);
  // The hook's ref goes to the title below. Called up in the outer component, it would start while
  // the placeholder is shown and no title exists.
  const title = useAccessibilityFocus<TextView>();
  const { textHeading } = useColors();
  return (
    <Page
      footer={
        <TryQuarvelFooter
          label={page.continueCta?.label}
          onNext={form.submit}
          testID={testIds.continueButton}
        />
      }
    >
      <DebugButton fill={form.fill} />
      <Text
        ref={title}
        testID={testIds.headerText}
        styleName="headingLgBold"
        text={page.title}
        accessibilityRole="header"
        customStyle={[styles.title, { color: textHeading }]}
      />
      <HiddenFromReplay>
        <View style={styles.sections}>
          {page.formConfig.sections.map((section, index) => (
            <TryQuarvelRegistrationSection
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
 * DebugButton is placed absolutely and takes no room in the layout, so the title itself must stay
 * clear of its 80 points.
 */
const styles = StyleSheet.create({ title: { marginRight: 80 - Space.lg }, sections: { gap: Space.lg } });
