export { CameraBottomGuide as CameraGuide5 } from './CameraBottomGuide';
