/*
 * Draws one view for each case and expects `refusalsIn` to find exactly one refusal in it. A rule
 * that goes quiet fails here, and so does one that reports the same view twice.
 */
import { expect, it } from "@jest/globals";
import { render, screen } from "@testing-library/react-native/pure";
import { Image, View, type ViewStyle } from "react-native";
import { refusalsIn } from "./nativeRules";

/**
 * The cast lets through styles that the types of React Native would not accept.
 */
const styled = (style: object) => <View style={style as ViewStyle} />;

// The rules lean on React Native's inner tables: after an update they must not fall silent.
it.each([
  { what: "a shadow without units", view: styled({ boxShadow: "0 2 4 0 #00000029" }) },
  { what: "a value of browsers", view: styled({ outlineStyle: "none" }) },
  { what: "a style of browsers", view: styled({ whiteSpace: "nowrap" }) },
  { what: "a length with a unit", view: styled({ width: "12px" }) },
  { what: "an unknown colour", view: styled({ backgroundColor: "textBody" }) },
  { what: "a fraction for screen readers", view: <View aria-valuenow={1.5} /> },
  { what: "a relative address", view: <Image source={{ uri: "/pictures/a.png" }} /> },
])("$what is refused", async ({ view }) => {
  await render(view);
  expect(refusalsIn(screen.container)).toHaveLength(1);
});
