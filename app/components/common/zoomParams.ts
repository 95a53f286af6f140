/** Where a zoomed picture lies in its frame: moved from the top left corner, then scaled from there. */
export interface ZoomParams {
  translateX: number;
  translateY: number;
  scale: number;
}

export type Point = readonly [x: number, y: number];

export const initZoomParams: ZoomParams = { translateX: 0, translateY: 0, scale: 1 };

/** Scales about a point of the frame: what lies under it stays there. */
export function pinch(
  { translateX, translateY, scale }: ZoomParams,
  [x, y]: Point,
  ratio: number,
): ZoomParams {
  return {
    translateX: x - (x - translateX) * ratio,
    translateY: y - (y - translateY) * ratio,
    scale: scale * ratio,
  };
}

export function pan(params: ZoomParams, [x, y]: Point): ZoomParams {
  return { ...params, translateX: params.translateX + x, translateY: params.translateY + y };
}
