import { StyleSheet } from 'react-native';

const SHADE = '#0000004D';

/** The label that names a person on a photo; its pointer's tip is 22 points from its left edge. */
export const MediaTagStyles = StyleSheet.create({
  tagTriangle: {
    width: 0,
    height: 0,
    marginLeft: 15,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderBottomWidth: 7,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: SHADE,
  },
  tagUserView: {
    flexDirection: 'row',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: SHADE,
    backgroundColor: SHADE,
  },
});
