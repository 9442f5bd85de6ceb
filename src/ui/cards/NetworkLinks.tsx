/*
 * Shows a round button for each requested network on which a person has a page, and opens that
 * page on a press. One test, isPresent, decides both what is drawn and what hasNetworks answers,
 * so a caller can ask beforehand whether there will be any button.
 */
import { StyleSheet, View } from 'react-native';

import { openLink } from '@/core/alerts';
import { cdn } from '@/core/server/addresses';
import { ServiceSettings } from '@/core/server/config';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

/**
 * A key here also picks the profile address, the icon and the background colour, so a new network
 * needs an entry in each of those places.
 */
const names = {
  instagram: 'Instagram',
  twitter: 'Twitter',
  facebook: 'Facebook',
  linkedin: 'LinkedIn',
  pinterest: 'Pinterest',
};

type Network = keyof typeof names;
/** A person's pages: addresses, or names after an at sign. */
type Pages = Partial<Record<Network, string | null>>;

const { networkProfiles } = ServiceSettings;

/**
 * A lone at sign or the bare profile address is a field that names nobody, so it counts as empty.
 */
const isPresent = (network: Network, page?: string | null): page is string =>
  Boolean(page) && page !== '@' && page !== networkProfiles[network];

/** Others have written it: whatever it is, it opens a page of the web. */
function addressOf(network: Network, page: string) {
  const address = cdn(page.replace('@', networkProfiles[network]));
  return /^https?:\/\//i.test(address) ? address : `https://${address}`;
}

export const hasNetworks = (pages: Pages, networks: readonly Network[]) =>
  networks.some((network) => isPresent(network, pages[network]));

/** Opens a person's pages on the given networks. */
export const NetworkLinks = ({
  pages,
  networks,
}: {
  pages: Pages;
  networks: readonly Network[];
}) => (
  <View style={styles.links}>
    {networks.map((network) => {
      const page = pages[network];
      return (
        isPresent(network, page) && (
          <Tap
            key={network}
            label={names[network]}
            role="link"
            onPress={() => openLink(addressOf(network, page))}
            style={[styles.link, { backgroundColor: ThemeColors[network] }]}
          >
            <FontAwesome name={network} size={20} color={ThemeColors.white} />
          </Tap>
        )
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  link: { ...GlobalStyles.xy_center, width: 44, height: 44, borderRadius: 22 },
});
