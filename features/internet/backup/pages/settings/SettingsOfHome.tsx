/*
 * Fetches the backup settings of one home and decides between showing them and offering setup. The
 * caller supplies both outcomes: a render function for loaded settings and a handler that opens
 * the offer, which lets different settings pages share this logic.
 */
import { type BackupSettings, getIBDeviceSettingsV2, text } from "@quarvel/features/internet/backup/content";
import { Fetched, Page, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";

interface SettingsOfHomeProps {
  ban: string;
  placeholder?: ReactNode;
  onOpenOffer: () => void;
  children: (settings: BackupSettings) => ReactNode;
}

/** Fetches a home's settings. The phone may have been enrolled for another home, or by another customer. */
export function SettingsOfHome({ ban, placeholder, onOpenOffer, children }: SettingsOfHomeProps) {
  // The ban is a dependency because the settings belong to one home. The single fetcher yields a
  // one-element list, unpacked in the callback below.
  const fetching = useFetchAll([() => getIBDeviceSettingsV2({ ban })], [ban]);
  return (
    <Fetched
      fetching={fetching}
      placeholder={placeholder}
      errorTitle={text("internetBackup.settingsNotLoaded")}
    >
      {([settings]) =>
        settings.isSetUp === false ? <NotSetUp onOpenOffer={onOpenOffer} /> : children(settings)
      }
    </Fetched>
  );
}

/**
 * Reached only when isSetUp is exactly false; settings that leave it undefined count as set up and
 * go to children.
 */
const NotSetUp = ({ onOpenOffer }: Pick<SettingsOfHomeProps, "onOpenOffer">) => (
  <Page>
    <Notice
      pictogram="MobileTower"
      title={text("internetBackup.notSetUp.title")}
      description={text("internetBackup.notSetUp.text")}
    />
    <Button label={text("internetBackup.notSetUp.action")} onPress={onOpenOffer} />
  </Page>
);
