export { Text as LimitedText } from 'react-native';
