/** A face as a camera sees it. */
export interface Face {
  /** In the view's coordinates. */
  bounds: { x: number; y: number; width: number; height: number };
  rollAngle: number;
  /** Turning to the member's right is negative on Android, positive on iOS. */
  yawAngle: number;
  /** Up is positive. */
  pitchAngle: number;
  /** From 0 to 1. */
  smilingProbability: number;
}
