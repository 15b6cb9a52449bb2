import { type ImageProps, Image as Vue } from 'expo-image';

/** A picture. It is decorative unless it has a label: without any, a screen reader may read out its address. */
export const Image = (props: ImageProps) => <Vue accessibilityLabel="" {...props} />;
