/*
 * Shows the text of an event as a document, with an icon below it that opens the page for the text
 * alone. The props have the type of that page's parameters, so they are passed on just as they
 * came.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo, type ParamsOf } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

/**
 * A constant of its own lets `typeof` name the route in the type of the props.
 */
const { EVENTS_ZOOM_DETAIL } = RouteNames;

/** What the host writes about an event, with the way to a page where it stands alone. */
export const EventText = (props: ParamsOf<typeof EVENTS_ZOOM_DETAIL>) => (
  <View>
    <HtmlDocument body={props.event.body ?? ''} title={props.event.title ?? ''} />
    <Tap
      label="Ver solo el texto"
      onPress={() => navigateTo(EVENTS_ZOOM_DETAIL, props)}
      style={styles.zoom}
    >
      <FontAwesome5 name="search-plus" size={20} color={ThemeColors.green} />
    </Tap>
  </View>
);

/**
 * The tap area is 44 by 44 around an icon of only 20.
 */
const styles = StyleSheet.create({
  zoom: { ...GlobalStyles.xy_center, alignSelf: 'flex-end', width: 44, height: 44 },
});
