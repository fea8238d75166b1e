/*
 * Shows the settings page, whose cards come from a named skeleton. The sign-out button is its
 * footer even when loading fails, so signing out stays possible.
 */
import { SectionSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { SignOutButton } from "./SignOutButton";

export default function AccountSettingsPage() {
  return (
    <SkeletonPage
      pageName="application-settings-skeleton"
      screenBackgroundColor="uiRibbonBackgroundGray"
      firstPageLoader={SectionSkeleton}
      footer={SignOutButton}
      errorFooter={SignOutButton}
    />
  );
}
