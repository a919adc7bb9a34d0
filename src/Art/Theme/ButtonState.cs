/*
 * Numbers the looks of a button; Buttons.Index calculates with these values.
 */
namespace Art.Theme;

public enum ButtonState
{
    Normal,
    Hover,
    Pressed,
    Off,
}
