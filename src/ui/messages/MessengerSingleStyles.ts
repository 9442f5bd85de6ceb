/*
 * Holds the sizes that MessengerSingle gives its picture, badge and side columns.
 */
import { StyleSheet } from 'react-native';

export const MessengerSingleStyles = StyleSheet.create({
  badge_wrapper: { width: 20, height: 20, borderRadius: 10 },
  avatar_wrapper: { width: 60 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  section_right: { width: 60 },
});
