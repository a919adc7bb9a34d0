/*
 * Picks the mark's colour: red for Foul, mint for Success, honey for Turn.
 */
namespace Common.Core.Hud;

public enum MessageLook
{
    Turn,
    Foul,
    Success,
}
