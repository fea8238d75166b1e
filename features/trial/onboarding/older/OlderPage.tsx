/*
 * Lays out a whole page from one TrialPage: picture or pictogram, title, subtitle, the caller's
 * children, and a footer with one or two buttons. The words and analytics come from the page data,
 * while the caller supplies only where the buttons lead. The intro and success pages are built on
 * it.
 */
import type { TrialPage } from "@quarvel/features/trial/names";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { MyQuarvelPictogramByName, type PictogramName } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface OlderPageProps {
  /**
   * While undefined, a placeholder without buttons takes the place of the whole page, children
   * included; callers use this to hold a page back.
   */
  page: TrialPage | undefined;
  /** Stands in for a page's picture. */
  pictogram?: PictogramName;
  onNext: () => void;
  /**
   * Not enough alone: the back button also needs a backCta in the page data, which brings its
   * label.
   */
  onBack?: () => void;
  children?: ReactNode;
}

/** A picture, a few words and the way on, in the older kit. */
export function OlderPage({ page, pictogram = "Smartphone", onNext, onBack, children }: OlderPageProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Called ahead of the early return to keep the order of hooks; it gets undefined until the page
  // is there.
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <Page children={<PagePlaceholder />} />;
  const { image, title, subtitle, continueCta, backCta } = page;
  return (
    <Page
      footer={
        <>
          <ButtonWithStyle
            text={continueCta?.label}
            onPress={() => {
              // Reported before onNext, which may navigate away from this page.
              reportClick(continueCta?.analyticsLinkClick);
              onNext();
            }}
          />
          {onBack && backCta && (
            <ButtonWithStyle
              variant="btnDefLink"
              text={backCta.label}
              onPress={() => {
                reportClick(backCta.analyticsLinkClick);
                onBack();
              }}
            />
          )}
        </>
      }
    >
      <View style={styles.content}>
        {image ? (
          <RemoteImage uri={image} resizeMode="contain" style={styles.picture} />
        ) : (
          <MyQuarvelPictogramByName name={pictogram} size={96} />
        )}
        <TextWithStyle
          styleName="headingXlBold"
          text={title}
          accessibilityRole="header"
          customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          styleName="bodyRegular"
          text={subtitle}
          customStyle={[styles.words, { color: MEDIUM_EMPHASIS }]}
        />
        {children}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M },
  picture: { width: "100%", height: 220 },
  words: { textAlign: "center" },
});
