import Slider, { type SliderProps } from "@rc-component/slider";
import "./RangeSlider.css";

export type Range = [from: number, to: number];

interface RangeSliderProps extends Pick<SliderProps, "handleRender"> {
  /** The handles keep this far apart and push each other along; without it they pass each other. */
  pushable?: number;
  min: number;
  max: number;
  value: Range;
  /** Called on every move, with the lower number first. */
  onChange: (value: Range) => void;
  /** What screen readers call the two handles, and how they say a number. */
  labels: [from: string, to: string];
  valueText?: (value: number) => string;
}

/** Two handles on a line of whole numbers. */
export function RangeSlider({ onChange, labels, valueText, ...slider }: RangeSliderProps) {
  return (
    <Slider
      {...slider}
      range
      ariaLabelForHandle={labels}
      ariaValueTextFormatterForHandle={valueText}
      onChange={(moved) => {
        const numbers = [moved].flat();
        onChange([Math.min(...numbers), Math.max(...numbers)]);
      }}
    />
  );
}
