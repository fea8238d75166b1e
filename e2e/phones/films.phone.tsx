// Films and documents, as phones open them.
import { expect, it, jest } from "@jest/globals";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { Video, VideoPlaybackMode } from "@quarvel/ui/design-system/media";
import { WebViewPdfPreview } from "@quarvel/ui/library/html";
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native/pure";
import { Platform } from "react-native";

const { useVideoPlayer } = jest.requireMock<{
  useVideoPlayer: () => { muted?: boolean; play(): void; pause(): void };
}>("expo-video");

const Stack = createAppStackNavigator();
const urls = { video: "https://www.quarvel.example/film.mp4", videoFirstFrame: "", videoLastFrame: "" };
const FilmPage = () => <Video videoUrls={{ lightMode: urls }} playbackMode={VideoPlaybackMode.PLAYING} />;

it("a film rests while another page lies over it, and is silent where it can't ask whether the phone is", async () => {
  const player = useVideoPlayer();
  // The spies have to be in place before the page is drawn, or the play call at its start would be
  // missed.
  const [play, pause] = [jest.spyOn(player, "play"), jest.spyOn(player, "pause")];
  const navigation = createNavigationContainerRef();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="DeviceTrevantOffersPage" component={FilmPage} />
        <Stack.Screen name="wirelessPlanDetailsPage" component={() => null} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(player.muted).toBe(Platform.OS === "ios");
  expect(pause).not.toHaveBeenCalled();
  await act(() => navigation.dispatch(StackActions.push("wirelessPlanDetailsPage")));
  expect(pause).toHaveBeenCalledTimes(1);
  await act(() => navigation.dispatch(StackActions.pop()));
  // Two calls since the spies were set: one for the start, one for the return once the covering
  // page is popped.
  expect(play).toHaveBeenCalledTimes(2);
});

it("a bill opens whatever type its answer names", async () => {
  await render(
    <WebViewPdfPreview
      pdfSource="data:application/octet-stream;base64,JVBERi0="
      pdfRawSource={"JVBE\nRi0="}
    />,
  );
  // The PDF library is replaced by a plain element named Pdf, whose props show the source it was
  // handed.
  const [document] = screen.container.queryAll(({ type }) => type === "Pdf");
  // The line break inside the raw source is gone, and application/pdf stands where the answer said
  // application/octet-stream.
  expect(document?.props.source.uri).toBe("data:application/pdf;base64,JVBERi0=");
});
