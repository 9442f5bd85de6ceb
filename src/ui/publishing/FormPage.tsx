import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardPage } from '../base/KeyboardPage';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { Refreshable } from '../base/Refreshable';
import { Standstill } from '../base/Standstill';
import { NavbarInternal } from '../frame/NavbarInternal';

import { FormPicking } from './FormPicking';
import { UploadMeter } from './UploadMeter';
import { useFormBack } from './useFormBack';
import type { Sending } from './useSending';

interface Props {
  title: string;
  /** The cross that drops what was written; a later step has an arrow to the one before it. */
  closes?: boolean;
  /** What the form leads to; without it the page has a button of its own. */
  done?: string;
  onDone?: () => void;
  /** How the form is sent, when that is what it leads to. */
  sending?: Sending;
  /** How much of the form has been sent, for one that brings large files. */
  percent?: number;
  /** Something of the form is not ready yet, so it cannot go on. */
  waits?: boolean;
  /** Begins the form anew when the page is pulled down, but not while it is sent: that can fail. */
  onRefresh?: () => Promise<unknown>;
  /**
   * False before anything is written or chosen, and once all of it is sent or decided: then others may
   * close the page too.
   */
  isOpen?: boolean;
  /** What leaving the page does; by default it returns to the screen that opened the page. */
  leave?: () => void;
  /** Stays at the bottom while the page scrolls. */
  foot?: ReactNode;
  /** Reaches to the edges, above the fields. */
  banner?: ReactNode;
  children: ReactNode;
}

/** The page on which a publication is written. */
export function FormPage({
  title,
  closes = true,
  done,
  onDone,
  sending,
  percent,
  waits,
  onRefresh,
  isOpen,
  leave,
  foot,
  banner,
  children,
}: Props) {
  /** How many files are being chosen and made ready. */
  const [picks, setPicks] = useState(0);
  const isPicking = picks > 0;
  const goBack = useFormBack({ sending, holdsForm: true, isOpen: isPicking || isOpen, leave });
  const tell = useCallback((begins: boolean) => setPicks((now) => now + (begins ? 1 : -1)), []);
  const picking = useMemo(() => ({ isPicking, tell }), [isPicking, tell]);
  const isSent = Boolean(sending?.busy);
  const form = (
    <FormPicking value={picking}>
      <Standstill value={isSent}>
        {banner}
        <View style={styles.content}>{children}</View>
      </Standstill>
    </FormPicking>
  );
  const page = (
    <>
      <NavbarInternal
        title={title}
        closes={closes}
        onPressLeft={goBack}
        item_right={done}
        onPressRight={onDone}
        loading={Boolean(done) && (isSent || waits || isPicking)}
      />
      {isSent && percent !== undefined && <UploadMeter percent={percent} />}
      {onRefresh ? (
        <Refreshable onRefresh={async () => !isSent && onRefresh()}>{form}</Refreshable>
      ) : (
        <KeyboardScroll>{form}</KeyboardScroll>
      )}
      <Standstill value={isSent}>{foot}</Standstill>
    </>
  );
  if (foot) return <KeyboardPage>{page}</KeyboardPage>;
  return <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>{page}</View>;
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20, paddingBottom: 40 },
});
