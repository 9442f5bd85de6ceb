import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardScroll } from '../base/KeyboardScroll';
import { Standstill } from '../base/Standstill';
import { TickIcon } from '../fields/TickRow';
import { InnerPage } from '../frame/InnerPage';

import { ChoiceRow } from './ChoiceRow';
import { useFormBack } from './useFormBack';
import type { Sending } from './useSending';

interface Props {
  label?: string;
  /** Whether it is published at once, and the change of that. */
  choice: { atOnce: boolean; toggle: () => void };
  /** The author may not choose another moment. */
  fixed?: boolean;
  /** How it is sent, from `useSending`. */
  sending: Sending;
  /** Chooses another moment. */
  children: ReactNode;
}

/** The page of the last step: the author publishes at once, or chooses when. */
export const PublishPage = ({
  label = 'Guardar y publicar',
  choice: { atOnce, toggle },
  fixed = false,
  sending,
  children,
}: Props) => (
  <InnerPage
    title="Publicar"
    onPressLeft={useFormBack({ sending })}
    item_right="Hecho"
    onPressRight={sending.start}
    loading={sending.busy}
  >
    <Standstill value={sending.busy}>
      <KeyboardScroll contentStyle={styles.content}>
        <ChoiceRow
          role="checkbox"
          checked={atOnce}
          disabled={fixed}
          onPress={toggle}
          text={label}
          icon={<TickIcon checked={atOnce} />}
        />
        {!atOnce && children}
      </KeyboardScroll>
    </Standstill>
  </InnerPage>
);

const styles = StyleSheet.create({ content: { gap: 10, padding: 20 } });
