/*
 * Shows a menu's document as a row and, after a long press, a small popover beside it. The row
 * hands over its own save function, which is kept until the popover closes and also decides
 * whether it is visible.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { openLink } from '@/core/alerts';
import { cdn } from '@/core/server/addresses';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { DocumentRow } from '@/ui/publications/DocumentRow';

/** The document of a menu; a long press asks whether to see it elsewhere or to save it. */
export function MenuDocument({ document }: { document: string }) {
  const row = useRef<View>(null);
  const [save, setSave] = useState<() => void>();
  // React calls a function given to a setter, so open is wrapped in another one; otherwise it
  // would run at once instead of being stored.
  return (
    <View ref={row} collapsable={false}>
      <DocumentRow
        document={document}
        save="Guardar PDF"
        onLongPress={(open) => setSave(() => open)}
      />
      <PopoverMenu
        visible={save !== undefined}
        anchor={row}
        items={[
          { title: 'Ver', onPress: () => void openLink(cdn(document)) },
          { title: 'Descargar', onPress: () => save?.() },
        ]}
        onClose={() => setSave(undefined)}
      />
    </View>
  );
}
