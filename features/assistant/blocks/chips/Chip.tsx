/*
 * Gives chips their shared look; props are spread last, so callers can override it.
 */
import { Button, type TextButtonProps } from "@quarvel/ui/design-system/button";
import { layout } from "../answer/layout";

export function Chip(props: TextButtonProps) {
  return <Button size="small" variant="secondary" testID="chipButton" style={layout.button} {...props} />;
}
