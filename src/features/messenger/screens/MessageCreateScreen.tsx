import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text } from 'react-native';

import { showAlert } from '@/core/alerts';
import { hasReceiversOfSomeKind, nobody, receiversForm, tellOutOfSchedule } from '@/core/audience';
import { MessengerPermissions } from '@/core/constants';
import { navigateToBackInit } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import type { MediaFile } from '@/platform/gallery';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Tap } from '@/ui/base/Tap';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { TickRow } from '@/ui/fields/TickRow';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { isComplete } from '@/ui/publishing/isComplete';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';

import { Composer } from '../components/Composer';
import { ReceiversPanel } from '../components/ReceiversPanel';
import { summaryOf } from '../receivers';
import * as MessengerActions from '../requests';

/** Begins a message thread. */
export function MessageCreateScreen() {
  const { name_plural, name_singular } = useModuleNames(RouteNames.MESSAGES);
  const { postMessagesNew } = useActions(MessengerActions);
  const mayBlock = useMay(MessengerPermissions.BLOCK_RESPONSE_SMG);
  const [choosing, setChoosing] = useState(true);
  const [receivers, setReceivers] = useState(nobody);
  const [title, setTitle] = useState('');
  const [body, setBody] = useState('');
  const [document, setDocument] = useState<MediaFile | null>(null);
  const [required_response, setRequired] = useState(false);
  const [block_response, setBlocked] = useState(false);
  const isAddressed = hasReceiversOfSomeKind(receivers);

  const sending = useSending(async (signal) => {
    const thread = { title, body, document, required_response, block_response };
    const answer = await postMessagesNew({ ...thread, ...receiversForm(receivers) }, signal);
    const heading = `Nuevo ${name_singular}`;
    if (answer.status === 'fail') showAlert(heading);
    if (answer.status !== 'success') return;
    tellOutOfSchedule(heading, answer.data.no_in_schedule, () =>
      showAlert(heading, `${name_singular} enviado correctamente`, navigateToBackInit),
    );
  });
  const send = () => {
    const requirements: Parameters<typeof isComplete>[1] = [
      [isAddressed, 'Se debe agregar un destinatario'],
      [title, 'Se debe agregar un título'],
      [body, `Se debe agregar un ${name_singular.toLowerCase()}`],
    ];
    if (isComplete(name_plural, requirements)) void sending.start();
  };
  const goBack = useFormBack({ sending, holdsForm: true });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[GlobalStyles.container, GlobalStyles.bg_white]}
    >
      <NavbarInternal title={name_singular} onPressLeft={goBack} />
      <KeyboardScroll contentStyle={styles.content}>
        <Tap onPress={() => setChoosing(true)} style={styles.receivers}>
          <Text style={styles.text}>
            {isAddressed ? summaryOf(receivers) : 'Agregar Destinatarios'}
          </Text>
          <FontAwesome name="user" size={20} color={ThemeColors.green} />
        </Tap>
        <TextInputLabel label="Título" value={title} changeValue={setTitle} />
        <TickRow
          label="Respuesta requerida"
          checked={required_response}
          onPress={() => setRequired(!required_response)}
        />
        {mayBlock && (
          <TickRow
            label="Bloquear respuesta"
            checked={block_response}
            onPress={() => setBlocked(!block_response)}
          />
        )}
      </KeyboardScroll>
      <Composer
        name={name_singular}
        text={body}
        onChangeText={setBody}
        picture={document}
        onPick={setDocument}
        sending={sending.busy}
        onSend={send}
      />
      <ReceiversPanel
        visible={choosing}
        title={name_plural}
        onConfirm={setReceivers}
        onClose={() => setChoosing(false)}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  receivers: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 8,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
});
