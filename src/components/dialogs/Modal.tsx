import { type ComponentType, useEffect, useState } from "react";
import { View } from "react-native";
import { type ModalType, useStoreModal } from "@/core/stores";
import { u } from "@/theme";
import { Alert } from "./Alert";
import { Filter } from "./Filter";
import { Games } from "./Games";
import { Help } from "./Help";
import { Info } from "./Info";

export type Dialogs = Partial<Record<ModalType, ComponentType>>;

const ownDialogs: Dialogs = { alert: Alert, games: Games, help: Help, info: Info };

/** The dialog layer; dialogs that live elsewhere are handed in. */
export function Modal({ dialogs }: { dialogs?: Dialogs }) {
  const requestId = useStoreModal((state) => state.requestId);
  return (
    <Filter>
      <RequestedDialog key={requestId} dialogs={{ ...ownDialogs, ...dialogs }} />
      <NewDialogShield key={`shield ${requestId}`} />
    </Filter>
  );
}

/** Keeps to the request that it was drawn for: the store is empty before the layer has faded. */
function RequestedDialog({ dialogs }: { dialogs: Dialogs }) {
  const [type] = useState(() => useStoreModal.getState().type);
  const Dialog = type && dialogs[type];
  return Dialog ? <Dialog /> : null;
}

/** The second tap on what opened a dialog must not answer it. */
function NewDialogShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), 300);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View onStartShouldSetResponder={() => true} style={u.absoluteFill} />;
}
