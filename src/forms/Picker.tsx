export { WheelPicker, WheelPicker as Picker, type WheelPickerProps } from '@/ui/kit/WheelPicker';
