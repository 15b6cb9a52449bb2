import { View } from 'react-native';

export default function Accueil() {
  return <View />;
}
