export { BackIcon as ArrowBackIcon } from './BackIcon';
