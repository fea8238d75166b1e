import { Pages, sendPageLoadAnalytics } from "@quarvel/features/home-network/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { QuestionWindow } from "@quarvel/ui/library/errors";
import { useState } from "react";
import { useProfileLabels } from "./labels";
import { useProfileStyles } from "./styles";
import { text } from "./texts";

interface DeleteProfileProps {
  isDeleting: boolean;
  disabled: boolean;
  onDelete(): void;
}

/** The button of both editors, and the question that it asks first. */
export function DeleteProfile({ isDeleting, disabled, onDelete }: DeleteProfileProps) {
  const styles = useProfileStyles();
  const labels = useProfileLabels();
  const [isAsking, setIsAsking] = useState(false);

  function ask() {
    sendPageLoadAnalytics(Pages.DELETE_PROFILE_MODAL);
    setIsAsking(true);
  }

  function confirm() {
    setIsAsking(false);
    onDelete();
  }

  return (
    <>
      <Button
        variant="frameless"
        label={text("profiles.deleteProfile")}
        textStyle={!disabled && styles.urgent}
        showSpinner={isDeleting}
        disabled={disabled}
        onPress={ask}
      />
      <QuestionWindow
        isVisible={isAsking}
        title={labels.deleteProfileModal?.title || text("profiles.deleteProfile")}
        description={labels.deleteProfileModal?.description}
        acceptLabel={labels.deleteProfileModal?.primaryCta ?? labels.delete}
        onAccept={confirm}
        cancelLabel={labels.deleteProfileModal?.secondaryCta ?? labels.cancel}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}
