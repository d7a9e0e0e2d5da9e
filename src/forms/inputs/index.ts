/** The inputs that a form loads together when it has any of them. */
export { DorSlider } from './DorSlider';
export { InputArray } from './InputArray';
export { InputDateTime } from './InputDateTime';
export { RadioButton } from './RadioButton';
export { RadioCapsule, RadioCapsuleCustom } from './RadioCapsule';
export { Rating } from './Rating';
export { Search } from './Search';
export { SearchCity } from './SearchCity';
export { Select } from './Select';
export { SwitchField } from './SwitchField';
