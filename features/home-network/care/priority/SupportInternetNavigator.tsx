/*
 * Shows a full-screen window that sends one priority change for a device as soon as it opens, with
 * a spinner until the answer and a result page after it. The outer component owns the window and
 * counts its showings; the count is the key of the inner flow, so each opening starts with fresh
 * state and a request of its own. The inner flow fixes the direction of the change when it mounts.
 * If the window is gone by the time the answer comes, a toast tells the outcome instead.
 */
import { useSend } from "@quarvel/core/sending";
import { useIsMounted, useNewest } from "@quarvel/core/utils/hooks";
import { useDeviceLabels } from "@quarvel/features/home-network/cards";
import { priorityWords, showOutcomeToast } from "@quarvel/features/home-network/controls";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { failureWords } from "@quarvel/frame/failure-words";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Notice } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { text } from "../texts";
import { changePriority } from "./changePriority";

const ICON_SIZE = 60;

interface FlowProps {
  device?: Pick<NetworkDevice, "name">;
  macId?: string;
  /** Whether the device has priority as the flow opens; the flow turns that round. */
  isPriority?: boolean;
  /** The device's home, when it is not the internet account in view. */
  ban?: string;
  onCloseModal(): void;
}

/** Gives a device Wi-Fi priority or takes it away, as soon as it is shown. */
export function SupportInternetNavigator({ visible, ...flow }: FlowProps & { visible: boolean }) {
  // The window keeps its content while it slides away: each showing is a flow of its own.
  const [showing, setShowing] = useState({ visible, count: 0 });
  // Setting state while rendering makes React render again before the children, so a new flow
  // never appears with the old key. Only an opening raises the count: closed to open adds 1, open
  // to closed adds 0, and so the closing window keeps its flow mounted.
  if (showing.visible !== visible) setShowing({ visible, count: showing.count + Number(visible) });
  const isMounted = useIsMounted();
  const isVisible = useNewest(visible);
  return (
    <Modal
      variation="fullScreen"
      visible={visible}
      onClose={flow.onCloseModal}
      showCloseIcon
      accessibilityLabel={text("networkCare.priority")}
    >
      <ScrollView testID="SupportInternetNavigator" contentContainerStyle={styles.page}>
        <PrioritizeScreenFlow
          key={showing.count}
          isSeen={() => isMounted.current && isVisible.current}
          {...flow}
        />
      </ScrollView>
    </Modal>
  );
}

interface OpenFlowProps extends FlowProps {
  /**
   * A function, not a boolean, since it is asked when the answer arrives, perhaps many renders
   * after the request went out.
   */
  isSeen(): boolean;
}

function PrioritizeScreenFlow(props: OpenFlowProps) {
  const { device, macId = "", isPriority = false, ban, onCloseModal, isSeen } = props;
  const labels = useDeviceLabels();
  // The device's record changes with the answer.
  const [isRemoval] = useState(isPriority);
  const [isSuccess, setIsSuccess] = useState(false);
  const change = { name: device?.name ?? "", isRemoval };
  const { send, state, error } = useSend(
    async () => {
      // The wish is the opposite of how the flow began: a device that had priority is sent
      // `false`. The account in view stands in only for a null or undefined `ban`.
      const result = await changePriority(macId, !isRemoval, ban ?? getAccountInfo().internetAccountBan);
      const [error] = result;
      // Who has closed the window hears of it on the page.
      if (!isSeen()) showOutcomeToast(!error, ...priorityWords(labels, isRemoval, error, change.name));
      return result;
    },
    { onSent: () => setIsSuccess(true) },
  );
  // Sends once on mount, which relies on `send` staying the same function between renders; a new
  // one would send the change again.
  useEffect(() => void send(), [send]);

  // A retry moves the state away from "failed" and so brings the spinner back. `isSuccess` is not
  // reset, so after a success the result page stays, whatever the state says.
  if (!isSuccess && state !== "failed") return <WifiPrioritizationLoadingSpinner {...change} />;
  return <WifiPrioritizationResult {...change} error={error} onRetry={() => send()} onClose={onCloseModal} />;
}

interface Change {
  name: string;
  isRemoval: boolean;
}

const WifiPrioritizationLoadingSpinner = ({ name, isRemoval }: Change) => (
  <Notice
    isCentred
    picture={<LoadingIndicator size={ICON_SIZE} />}
    title={text(isRemoval ? "networkCare.deprioritizing" : "networkCare.prioritizing", { name })}
    description={text("networkCare.takesAMoment")}
  />
);

interface ResultProps extends Change {
  /** Nothing after a success. */
  error?: Error;
  onRetry(): void;
  onClose(): void;
}

function WifiPrioritizationResult({ name, isRemoval, error, onRetry, onClose }: ResultProps) {
  const [title, body] = priorityWords(useDeviceLabels(), isRemoval, error, name);
  const picture = error ? (
    <MyQuarvelIcons.CloseCircle size={ICON_SIZE} colorKey="iconUrgent" />
  ) : (
    <MyQuarvelIcons.CheckCircle size={ICON_SIZE} colorKey="iconSuccess" />
  );
  // A refusal that has words of its own ends the flow as a success does, with one closing button.
  // Other failures offer another try beside the way out.
  const isOver = !error || !!failureWords("refused", error);
  return (
    <>
      <Notice isCentred picture={picture} title={title} description={body} />
      {isOver ? (
        <Button label={text("networkCare.done")} onPress={onClose} />
      ) : (
        <>
          <Button label={text("networkCare.tryAgain")} onPress={onRetry} />
          <Button variant="frameless" label={text("networkCare.cancel")} onPress={onClose} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: Space.xs } });
