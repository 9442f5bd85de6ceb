import { useState } from 'react';
import { Animated } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfPageProps {
  /** An address, or a file of the device. */
  address: string;
  title: string;
  /** The device may tell it more than once for one document. */
  onLoad: () => void;
  onFail: () => void;
}

const FADE = 250;
const noIndicator = () => <></>;

/** Shows the document in the app, with its annotations. */
export function PdfPage({ address, title, onLoad, onFail }: PdfPageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const appear = () => {
    Animated.timing(opacity, { toValue: 1, duration: FADE, useNativeDriver: true }).start();
    onLoad();
  };
  return (
    <Animated.View accessibilityLabel={title} style={{ flex: 1, opacity }}>
      <Pdf
        source={{ uri: address }}
        // The package trusts any server unless told otherwise.
        trustAllCerts={false}
        enableAnnotationRendering
        renderActivityIndicator={noIndicator}
        onLoadComplete={appear}
        onError={onFail}
        style={{ flex: 1 }}
      />
    </Animated.View>
  );
}
