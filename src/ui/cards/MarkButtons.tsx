/*
 * Provides the icon buttons for acting on a publication, all built on one private Button that
 * fixes size and accessibility. Each exported button adds its own label and icon, and passes the
 * press on to Tap. The buttons hold no state: a filled or an outlined icon follows from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, FontAwesome5 } from '../base/icons';
import { Tap } from '../base/Tap';

const look = { size: 20, color: ThemeColors.green } as const;

interface Props {
  onPress: () => void;
}

interface ButtonProps extends Props {
  label: string;
  /** For what can be set and taken back. */
  checked?: boolean;
  children: ReactNode;
}

/**
 * The role of a switch depends on checked being defined, not on its being true: an unliked item is
 * still announced as a switch that is off. Comment and share leave checked out and get no such
 * role.
 */
const Button = ({ checked, ...tap }: ButtonProps) => (
  <Tap
    {...tap}
    {...(checked !== undefined && { role: 'switch', state: { checked } })}
    style={styles.button}
  />
);

/** What a user can do with a publication, wherever it is shown. */
export const CommentButton = ({
  commented = false,
  ...tap
}: Props & {
  /** Somebody has already said something. */
  commented?: boolean;
}) => (
  <Button {...tap} label="Comentar">
    <FontAwesome5 name="comment-alt" solid={commented} {...look} />
  </Button>
);

export const LikeButton = ({ liked = false, ...tap }: Props & { liked?: boolean }) => (
  <Button {...tap} label="Me gusta" checked={liked}>
    <FontAwesome name={liked ? 'heart' : 'heart-o'} {...look} />
  </Button>
);

export const ShareButton = (tap: Props) => (
  <Button {...tap} label="Compartir">
    <FontAwesome name="share" {...look} />
  </Button>
);

export const BookmarkButton = ({
  highlighted = false,
  ...tap
}: Props & { highlighted?: boolean }) => (
  <Button {...tap} label="Destacar" checked={highlighted}>
    <FontAwesome name={highlighted ? 'bookmark' : 'bookmark-o'} {...look} />
  </Button>
);

export const StarButton = ({ highlighted = false, ...tap }: Props & { highlighted?: boolean }) => (
  <Button {...tap} label="Destacar" checked={highlighted}>
    <FontAwesome name={highlighted ? 'star' : 'star-o'} {...look} />
  </Button>
);

/**
 * CardNew reckons with this width of 44 when it reserves room beside its date.
 */
const styles = StyleSheet.create({ button: { ...GlobalStyles.xy_center, width: 44, height: 44 } });
