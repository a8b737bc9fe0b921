export { CameraFrontGuide as CameraGuide4 } from './CameraFrontGuide';
