/*
 * Gives each kind of tutorial hint a fixed number, with no member at 1.
 */
namespace Client.Core;

public enum TutorialHintType
{
    Timer = 0,
    BallInHand = 2,
    TargetBalls = 3,
    Profile = 4,
    Prize = 5,
    MenuButton = 6,
}
