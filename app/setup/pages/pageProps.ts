/** What the root stack gives each page. */
export interface SetupPageScreenProps {
  navigation: { replace: (name: string) => void };
}
