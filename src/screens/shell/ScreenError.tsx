import { type ErrorBoundaryProps, useNavigation } from "expo-router";
import { useEffect } from "react";
import { EmptyPage } from "@/components/EmptyPage";
import { t } from "@/core/language";

/** Stands in for a screen that has failed, until the next visit tries it again. */
export function ScreenError({ retry }: ErrorBoundaryProps) {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener("focus", () => {
        retry();
      }),
    [navigation, retry],
  );
  return <EmptyPage title={t("Modal.title.Error")} message={t("Modal.subtitle.UpdateThenTryAgain")} />;
}
