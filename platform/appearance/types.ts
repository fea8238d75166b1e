/**
 * The space the app has to draw in, which may be narrower than the page.
 */
export interface WindowSize {
  width: number;
  height: number;
}
