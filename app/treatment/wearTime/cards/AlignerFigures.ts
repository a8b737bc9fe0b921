/** Where a day stands in the treatment; a figure that is not known is absent. */
export type AlignerFigures = {
  /** In a LumStage `currentAligner` counts from the stage's first. */
  alignerStatus: { currentAligner: number | undefined; normalAligners: number | undefined };
  /** Days on this aligner, the day itself counted. */
  daysWore: number | undefined;
  totalDaysToWear: number | undefined;
  isLumstage?: boolean;
};
