import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { navigateToBack } from '@/core/navigation';
import { ThemeColors } from '@/core/themeColors';
import { useWindowSize } from '@/platform/window';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, FontAwesome5 } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { useBusy } from '../hooks/useBusy';

import { MiddleLayer } from './MiddleLayer';

interface Props {
  /** Draws the picture or video; a tap on it hides the controls and shows them again. */
  children: (toggleControls: () => void) => ReactNode;
  /** What can be done with it, at the end of the top bar. */
  actions?: ReactNode;
  /** Stands over the middle, with the controls. */
  middle?: ReactNode;
  /** The bottom bar's content. */
  foot?: ReactNode;
}

/** A black page for a picture or video, with the controls over it. */
export function MediaFrame({ children, actions, middle, foot }: Props) {
  const [controlHidden, setControlHidden] = useState(false);
  return (
    <View style={styles.page}>
      {children(() => setControlHidden((hidden) => !hidden))}
      {!controlHidden && (
        <>
          {middle && <MiddleLayer>{middle}</MiddleLayer>}
          <View style={styles.top}>
            <CachedImage
              source={require('@/assets/imgs/overlay_top.png')}
              resizeMode="stretch"
              style={styles.topShade}
            />
            <Tap label="Volver" onPress={navigateToBack} style={styles.back}>
              <FontAwesome name="angle-left" size={35} color={ThemeColors.white} />
            </Tap>
            <View style={styles.actions}>{actions}</View>
          </View>
          <View style={styles.bottom}>
            <CachedImage
              source={require('@/assets/imgs/overlay_bottom.png')}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            {foot}
          </View>
        </>
      )}
    </View>
  );
}

interface ActionProps {
  label: string;
  /** The button waits until it has ended. */
  onPress: () => Promise<unknown>;
}

/** An action of the top bar. */
export function MediaAction({ label, onPress }: ActionProps) {
  const [busy, run] = useBusy(onPress);
  return (
    <Tap state={{ busy }} disabled={busy} onPress={run} style={styles.action}>
      <Text style={[styles.label, busy && { opacity: 0.5 }]}>{label}</Text>
    </Tap>
  );
}

type Symbol =
  | { icon: ComponentProps<typeof FontAwesome>['name']; glyph?: never }
  /** One that only the newer font has. */
  | { glyph: string; icon?: never };

type ButtonProps = Symbol & {
  label: string;
  size?: number;
  /** For what can be set and taken back. */
  checked?: boolean;
  /** Shows that the work is under way. */
  busy?: boolean;
  onPress: () => void;
};

/** An icon that does something with the picture or video. */
export const MediaButton = ({
  label,
  icon,
  glyph,
  size = 25,
  checked,
  busy = false,
  onPress,
}: ButtonProps) => (
  <Tap
    label={label}
    role={checked === undefined ? 'button' : 'switch'}
    state={{ busy, checked }}
    disabled={busy}
    onPress={onPress}
    style={styles.button}
  >
    {busy ? (
      <Spinner color={ThemeColors.white} />
    ) : icon ? (
      <FontAwesome name={icon} size={size} color={ThemeColors.white} />
    ) : (
      <FontAwesome5 name={glyph!} size={size} color={ThemeColors.white} />
    )}
  </Tap>
);

/** The buttons of the bottom bar. */
export function MediaButtons({ children }: { children: ReactNode }) {
  const { width, height } = useWindowSize();
  return <View style={[styles.buttons, { height: height > width ? 100 : 50 }]}>{children}</View>;
}

/** What was written about the picture or video. */
export const MediaText = ({ children }: { children?: string }) =>
  Boolean(children) && <Text style={styles.text}>{children}</Text>;

const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, minWidth: 44, minHeight: 50 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 30 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    paddingHorizontal: 20,
    paddingVertical: 10,
    color: ThemeColors.white,
  },
  page: { flex: 1, overflow: 'hidden', backgroundColor: ThemeColors.black },
  top: {
    position: 'absolute',
    top: 0,
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: '100%',
    paddingTop: 10,
  },
  // On a narrow page they take a second line.
  actions: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  topShade: { position: 'absolute', top: 0, width: '100%', height: 180, pointerEvents: 'none' },
  back: { ...GlobalStyles.xy_center, width: 55, height: 50 },
  bottom: { position: 'absolute', bottom: 0, width: '100%' },
  action: { justifyContent: 'center', minHeight: 50, paddingHorizontal: 20 },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.white,
  },
});
