import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';

type Follower = (index: number) => void;

// A route's params hold no functions. One viewer is open at a time, so its follower waits here.
let follower: Follower | undefined;

/** Shows photos full screen. `snapToItem` is told each photo that the viewer comes to rest at. */
export const openImageZoomViewer = ({
  imageArray,
  imageIndex,
  snapToItem,
}: Routes['ImageZoomViewer'] & { snapToItem?: Follower }) => {
  follower = snapToItem;
  navigateTo('ImageZoomViewer', { imageArray: imageArray.map(({ url }) => ({ url })), imageIndex });
};

export const tellFollower: Follower = (index) => follower?.(index);

export const forgetFollower = () => {
  follower = undefined;
};
