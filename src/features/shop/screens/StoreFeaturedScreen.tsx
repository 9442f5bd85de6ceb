import { View } from 'react-native';

import { StorePage } from '../components/StorePage';
import { StorePicture } from '../components/StorePicture';
import { Ends, Line, Rule } from '../components/texts';
import { useCatalogue } from '../useCatalogue';

/** The highlighted products, all with the same sample discount. */
export const StoreFeaturedScreen = () => (
  <StorePage title="Lo más destacado">
    {useCatalogue().highlighted.map(({ id, name, price, image }) => (
      <View key={id} style={{ gap: 8 }}>
        <StorePicture bookmark image={image} />
        <Line bold>{name}</Line>
        <Ends>
          <Line style={{ textDecorationLine: 'line-through' }}>$ 1200000</Line>
          <Line bold>{`$ ${price}`}</Line>
        </Ends>
        <Ends>
          <Line>Envio Gratis - Otros Detalles</Line>
          <Line>20%</Line>
        </Ends>
      </View>
    ))}
    <Rule />
  </StorePage>
);
