/*
 * Offers the kinds of file as cards, one for each entry of a fixed table. A press puts the chosen
 * kind in the store and then opens the create screen, which gets nothing through the route. The
 * title uses the singular name that the module has, while the texts of the cards are fixed here.
 */
import { StyleSheet } from 'react-native';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import { KindCard } from '../components/KindCard';
import * as ContentsActions from '../requests';

/**
 * The id serves as React key, as the kind of the card and as the id kept in the store; "as const"
 * keeps it a literal type instead of any string.
 */
const kinds = [
  { id: 'image', title: 'Foto', line: 'Toma una foto ó sube una de tu biblioteca' },
  { id: 'video', title: 'Video', line: 'Graba un video ó sube uno de tu biblioteca' },
  { id: 'pdf', title: 'Archivo(PDF)', line: 'Sube un documento pdf de tu biblioteca' },
] as const;

/** The kinds of files that can be added; the form takes them all, whichever is chosen. */
export function ContentsNewMenuScreen() {
  const { name_singular } = useModuleNames(RouteNames.CONTENTS);
  const { contentsMenuSelected } = useActions(ContentsActions);
  return (
    <InnerPage title={`Nuevo ${name_singular}`} onPressLeft={navigateToBack}>
      <KeyboardScroll contentStyle={styles.content}>
        {kinds.map(({ id, title, line }) => (
          <KindCard
            key={id}
            kind={id}
            title={title}
            line={line}
            onPress={() => {
              // Only id and title are stored, the two fields that menu_selected starts with in the
              // slice; line is just for the card. This comes before the navigation so that the
              // choice is already made when the form opens.
              contentsMenuSelected({ id, title });
              navigateTo(RouteNames.CONTENTS_CREATE);
            }}
          />
        ))}
      </KeyboardScroll>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 15, padding: 20 } });
