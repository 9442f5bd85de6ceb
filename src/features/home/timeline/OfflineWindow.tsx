/*
 * Polls the connection and opens a window once a check fails. One state says whether the window is
 * open, the other whether polling goes on. Closing the window starts the polling afresh, except on
 * the way to the QR screen, which ends it until the component is mounted anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { isOnline } from '@/platform/connection';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { ScreenModal } from '@/ui/windows/ScreenModal';

/**
 * In milliseconds, so ten seconds. The first check also comes only after one full period.
 */
const PERIOD = 10_000;

interface Props {
  loading: boolean;
  onReconnect: () => void;
}

/**
 * Opens over the home while the device is offline, and leads to the access QR, which needs no
 * connection. Whoever has gone there is not bothered again.
 */
export function OfflineWindow({ loading, onReconnect }: Props) {
  const [isOffline, setOffline] = useState(false);
  const [watches, setWatches] = useState(true);

  useEffect(() => {
    // While the window is open no timer runs: the change of state clears the old one, and this
    // return sets no new one.
    if (!watches || isOffline) return;
    const check = async () => {
      if (!(await isOnline())) setOffline(true);
    };
    const timer = setInterval(() => void check(), PERIOD);
    return () => clearInterval(timer);
  }, [watches, isOffline]);

  const close = () => setOffline(false);
  return (
    <ScreenModal transparent label="Sin conexión" visible={isOffline} onRequestClose={close}>
      <View style={styles.page}>
        <ConnectionErrorView
          show
          showModalQR
          loading={loading}
          action={() => {
            // If the device is still offline, a later check opens the window again.
            close();
            onReconnect();
          }}
          showQR={() => {
            close();
            setWatches(false);
            navigateTo(RouteNames.QR);
          }}
        />
      </View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: ThemeColors.white90 },
});
