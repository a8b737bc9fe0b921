import { Text } from 'react-native';

const DevelopmentPage = () => <Text>Development</Text>;

export default DevelopmentPage;
