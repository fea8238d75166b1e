/*
 * Draws the content pages of the onboarding: a figure, film or list in the middle, and a footer
 * whose button leads on. The call screening page reads its record from the query itself, while the
 * others get theirs as a prop and share one layout. On mounting, each page hands its swipe report
 * to the parent, which can send it if the customer swipes on. Without a record a page draws
 * nothing.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { onBoardingCallScreeningTestIds as testIds } from "@quarvel/features/call-assistant/names";
import { AppLottiePlayer, lastPictureOf } from "@quarvel/ui/design-system/animation";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { activationAnimation, reportAnimation } from "./animations";
import { Filling } from "./Filling";
import { OnBoardingFooter } from "./OnBoardingFooter";
import type { ActivatePage, InfoPage, OnBoardingPage } from "./records";
import { useGetOnBoardingDataQuery } from "./state";
import { VideoView } from "./VideoView";

interface ContentPageProps {
  onNext: () => void;
  /** Takes what is reported when the customer swipes on from this page. */
  handleSwipeAnalytics: (linkClick?: LinkClick) => void;
}

export function OnBoardingCallScreeningPage({ onNext, handleSwipeAnalytics }: ContentPageProps) {
  const page = useGetOnBoardingDataQuery().data?.callScreeningPage;
  // Kept here and not in the video view, so that the footer's button can stop the film before it
  // moves on.
  const [shouldPlay, setShouldPlay] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page is first shown
  useEffect(() => handleSwipeAnalytics(page?.swipeAnalytics), []);
  // Stands below the hooks, because React needs them called in the same order on each render, with
  // or without data.
  if (!page) return null;
  // What is left after the three words are the film's addresses. Without a videoUrl the activation
  // animation takes the film's place, and the description, which labels the play button, isn't
  // shown.
  const { title, subtitle, description, ...videoData } = page.data;
  return (
    <Filling testID={testIds.wrapper}>
      {videoData.videoUrl ? (
        <VideoView
          videoData={videoData}
          buttonText={description}
          shouldPlay={shouldPlay}
          setShouldPlay={setShouldPlay}
          customStyle={styles.video}
        />
      ) : (
        <View style={styles.middle}>
          <Animation source={activationAnimation} />
        </View>
      )}
      <OnBoardingFooter
        title={title}
        subtitle={subtitle}
        nextButton={{ ...page.continueCta, testID: testIds.nextButton }}
        onPress={() => {
          setShouldPlay(false);
          onNext();
        }}
      />
    </Filling>
  );
}

interface WordsPageProps extends ContentPageProps {
  page?: OnBoardingPage;
  /**
   * Set by the activation page alone; the other pages send nothing and leave it out.
   */
  isSending?: boolean;
  children: ReactNode;
}

/**
 * Needs its page on the first render if the swipe is to be reported with that page's own data: the
 * effect runs once and doesn't look again.
 */
function WordsPage({ page, onNext, handleSwipeAnalytics, isSending, children }: WordsPageProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page is first shown
  useEffect(() => handleSwipeAnalytics(page?.swipeAnalytics), []);
  if (!page) return null;
  return (
    <Filling>
      <View style={styles.middle}>{children}</View>
      <OnBoardingFooter {...page.data} nextButton={page.continueCta} onPress={onNext} isSending={isSending} />
    </Filling>
  );
}

function Animation({ source }: { source: Parameters<typeof lastPictureOf>[0] }) {
  const isStill = useReducedMotion();
  // For customers who have asked for less motion, the last picture stands in for the film, so they
  // see the finished drawing and not its empty start. The memo keeps the same object between
  // renders until the setting or the source changes.
  const shown = useMemo(() => (isStill ? lastPictureOf(source) : source), [isStill, source]);
  return <AppLottiePlayer source={shown} autoPlay={!isStill} loop={!isStill} style={styles.animation} />;
}

export const ReportingPage = (props: ContentPageProps & { page?: OnBoardingPage }) => (
  <WordsPage {...props}>
    <Animation source={reportAnimation} />
  </WordsPage>
);

/**
 * The text is each fact's key, so two facts of one page must not share it. Without facts the
 * middle stays empty and the footer is still drawn.
 */
export function InfoPageContent({ page, ...props }: ContentPageProps & { page?: InfoPage }) {
  const { BLUE, HIGH_EMPHASIS } = useColors();
  return (
    <WordsPage page={page} {...props}>
      {page?.data.facts?.map((fact) => (
        <View key={fact.text} style={styles.fact}>
          <SvgUriSupportFallbackMemoized uri={fact.icon} width={32} height={32} fill={BLUE} />
          <TextWithStyle
            text={fact.text}
            styleName="bodyLgRegular"
            customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
          />
        </View>
      ))}
    </WordsPage>
  );
}

type ActivatePageProps = ContentPageProps & { page?: ActivatePage; isSending: boolean };

/**
 * The page is read with "?." although WordsPage draws nothing without it: the children's props are
 * worked out here, before WordsPage gets to decide.
 */
export function ActivatePageContent({ page, ...props }: ActivatePageProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <WordsPage page={page} {...props}>
      <Animation source={activationAnimation} />
      <TextWithStyle
        text={page?.data.lineLabel}
        styleName="headingMedium"
        customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
      />
      <TextWithStyle
        text={page?.data.terms}
        styleName="legalRegular"
        customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
      />
    </WordsPage>
  );
}

/**
 * The film starts from a height of 240 and may grow into free room, but doesn't shrink below it.
 */
const styles = StyleSheet.create({
  video: { flexGrow: 1, flexShrink: 0, flexBasis: 240 },
  middle: { flexGrow: 1, justifyContent: "center", gap: Spacing.L, padding: Spacing.L },
  animation: { alignSelf: "center", width: 180, height: 180 },
  fact: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  words: { flex: 1 },
  centred: { textAlign: "center" },
});
