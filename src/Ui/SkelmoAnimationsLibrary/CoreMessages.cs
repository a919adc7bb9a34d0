/*
 * Names the animations of the messages shown in play, such as whose turn it is, for use with the
 * animation helpers.
 */
namespace SkelmoAnimationsLibrary;

public static class CoreMessages
{
    public static readonly AnimationName YourTurn = new("YourTurn");
    public static readonly AnimationName YourTurnGlove = new("YourTurnGlove");
    public static readonly AnimationName OpponentsTurn = new("OpponentsTurn");
    public static readonly AnimationName OpponentsTurnGlove = new("OpponentsTurnGlove");
    /// <summary>
    /// Asks for the animation Foul, whatever the member's name suggests.
    /// </summary>
    public static readonly AnimationName Fall = new("Foul");
    public static readonly AnimationName Row = new("Row");
    public static readonly AnimationName Info = new("Info");
    public static readonly AnimationName Victory = new("Victory");
}
