/*
 * Shows one bill with the buttons that its state and the user's part in it allow. The permission
 * to bill and the receiver's id settle whether the user is treated as author or payer, and
 * `isOpen` settles whether anything can still be done. A value typed by the author stays in this
 * component until one of the steps from `useInvoiceSteps` carries it off.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { askFirst } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Spinner } from '@/ui/base/Spinner';
import { Standstill } from '@/ui/base/Standstill';
import { useMay } from '@/ui/hooks/useMay';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { DocumentRow } from '@/ui/publications/DocumentRow';
import { BodyField } from '@/ui/publishing/BodyField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { type Invoice, isOpen } from '../invoice';
import { useIsAwaited } from '../useAwaited';
import { useInvoiceSteps } from '../useInvoiceSteps';

import { InvoiceHeading } from './InvoiceHeading';

interface Props {
  invoice: Invoice;
  name_plural: string;
}

/** A bill in full: its author can change it, its receiver pays it, and each can write to the other. */
export function InvoiceCard({ invoice, name_plural }: Props) {
  const mayBill = useMay(AppConstants.PERMISSIONS_GLOBAL.add_invoice);
  const isReceiver = useSelector(({ user }: CoreState) =>
    sameId(user.profile.id, invoice.user_receiver),
  );
  // Someone who may bill others can also receive a bill; for that one he is treated as the payer
  // and not as the author.
  const isAuthor = mayBill && !isReceiver;
  const open = isOpen(invoice);
  const isAwaited = useIsAwaited(invoice);
  // Whoever does not count as author gets the payer's buttons, as long as the bill is open.
  const isPayable = open && !isAuthor;

  // The text is kept with the bill it was written for. With "500" typed on a bill of 300, a reload
  // that still says 300 keeps the text, even as a new object; once the bill comes back with 500,
  // or another bill is shown, the text no longer counts and the bill's own value appears.
  const [written, setWritten] = useState<{ on: Invoice; value: string }>();
  // What was written for an earlier form of the bill goes with it.
  const isCurrent = open && written?.on.id === invoice.id && written.on.value === invoice.value;
  // A bill without a value gives an empty field instead of the word "undefined" or "null".
  const value = isCurrent ? written.value : String(invoice.value ?? '');
  // Any typing makes the form count as open, even if the text ends up equal to the old value.
  useOpenForm(isCurrent);
  // The steps get the value as it is shown, so an untouched field hands on the bill's own.
  const steps = useInvoiceSteps(invoice, value, name_plural);

  const { getChat } = useActions();
  const [opensChat, openChat] = useOpenChat();
  // The chat goes to the other side: the receiver for the author, the sender for everybody else.
  const other = isAuthor ? invoice.user_receiver : invoice.sender;
  // The document is shown only while `file_object` is set, even if `file_object_data` is there.
  const document = invoice.file_object ? invoice.file_object_data?.document : undefined;

  // While a step is running, the spinner replaces all the buttons, so no second step can be
  // started from here. Writing a message needs no open bill, unlike paying, refusing, cancelling
  // and sending again.
  return (
    <View style={styles.card}>
      <InvoiceHeading invoice={invoice} />
      {Boolean(invoice.description) && <Text style={styles.text}>{invoice.description}</Text>}
      {isAuthor && open ? (
        <View>
          <Standstill value={steps.busy}>
            <BodyField
              caption="Valor"
              placeholder="Valor"
              multiline={false}
              value={value}
              onChangeText={(text) => setWritten({ on: invoice, value: text })}
            />
          </Standstill>
          <Text style={styles.hint}>Editar valor</Text>
        </View>
      ) : (
        <View>
          <FieldCaption>Valor</FieldCaption>
          <Text style={styles.value}>{`$ ${value}`}</Text>
        </View>
      )}
      {isAuthor && <Person caption="Enviado a" name={invoice.user_receiver_full_name} />}
      {mayBill && isReceiver && (
        <Person caption="Enviado por" name={invoice.user_creator_full_name} />
      )}
      <View>
        <FieldCaption>Archivo adjunto</FieldCaption>
        {document && (
          <DocumentRow
            document={document}
            onLongPress={(show) =>
              askFirst('Descargar PDF', '¿Desea descargar el documento PDF?', show)
            }
          />
        )}
      </View>
      {steps.busy ? (
        <Spinner />
      ) : (
        <>
          {open && isAuthor && (
            <>
              <PillButton label="Cancelar" color={ThemeColors.red_2} onPress={steps.cancel} />
              <PillButton
                label="Volver a enviar"
                color={ThemeColors.accent}
                onPress={steps.resend}
              />
            </>
          )}
          {isPayable && (
            <PillButton
              label={isAwaited ? 'Consultar pago' : 'Pagar'}
              color={ThemeColors.accent}
              onPress={steps.pay}
            />
          )}
          <PillButton
            outlined
            label="Enviar mensaje"
            color={ThemeColors.accent}
            busy={opensChat}
            onPress={() => openChat(() => getChat(other as Id))}
          />
          {isPayable && (
            <PillButton label="Rechazar" color={ThemeColors.grayDark8} onPress={steps.refuse} />
          )}
        </>
      )}
    </View>
  );
}

/**
 * Without a name the caption still stands, above an empty text.
 */
const Person = ({ caption, name }: { caption: string; name?: string }) => (
  <View>
    <FieldCaption>{caption}</FieldCaption>
    <Text style={styles.text}>{name}</Text>
  </View>
);

/**
 * The base of several styles below; what follows the spread overrides its size and colour.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  card: { gap: 16 },
  text,
  hint: { ...text, marginTop: 4, color: ThemeColors.grayDark8 },
  value: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
