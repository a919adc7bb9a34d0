using Common.DataTypes;
using Common.Localization;
using SkelmoAnimationsLibrary;

namespace Common.Core.Hud;

/// <summary>What the messages of all matches say.</summary>
public static class Announcements
{
    public static MessageContent Streak(int count) => new(CoreMessages.Row, Texts.Get("BallsInARow", count));

    public static MessageContent perfectRow => new(CoreMessages.Row, Texts.Get("PerfectRow"));
    public static MessageContent tableCleared => new(CoreMessages.Row, Texts.Get("TableCleared"));

    /// <param name="hasOpponentLeft">Before the table could decide the match.</param>
    public static MessageContent Victory(bool hasOpponentLeft = false) =>
        new(CoreMessages.Victory, Texts.Get("YouWin"), hasOpponentLeft ? Texts.Get("OpponentLeft") : "");

    public static MessageContent Turn(bool isOpponent, bool hasBooster) => isOpponent
        ? new(hasBooster ? CoreMessages.OpponentsTurnGlove : CoreMessages.OpponentsTurn, Texts.Get("OpponentsTurn"))
        : new(hasBooster ? CoreMessages.YourTurnGlove : CoreMessages.YourTurn, Texts.Get("YourTurn"));

    /// <param name="hasPlayerBallInHand">None when the foul has ended the match.</param>
    public static MessageContent Foul(FallReason reason, bool? hasPlayerBallInHand)
    {
        var description = Describe("Foul", reason, FallReason.None);
        if (hasPlayerBallInHand is { } isPlayer)
            description = Texts.Get(isPlayer ? "BallInHandPlayer" : "BallInHandOpponent", description);
        else if (reason == FallReason.TimeOut)
            description = Texts.Get("FoulTimeOutAgain");
        return new(CoreMessages.Fall, Texts.Get("FoulTitle"), description);
    }

    public static MessageContent YourBalls(PlayerBallsTargets targets) =>
        new(CoreMessages.Info, Describe("YourBalls", targets, PlayerBallsTargets.None, PlayerBallsTargets.Cue))
        {
            balls = targets switch
            {
                PlayerBallsTargets.Solids => [1, 2, 3, 4, 5, 6, 7],
                PlayerBallsTargets.Stripes => [9, 10, 11, 12, 13, 14, 15],
                _ => [8],
            },
        };

    public static MessageContent CallPocket<T>(T callingType) where T : struct, Enum =>
        new(CoreMessages.Info, Texts.Get("CallPocket"), Describe("CallPocket", callingType));

    /// <param name="prefix">Of the text's key, which ends in the value's name.</param>
    /// <param name="value">Whatever the message is about.</param>
    /// <param name="unknown">Values that have no text.</param>
    private static string Describe<T>(string prefix, T value, params T[] unknown) where T : struct, Enum =>
        Enum.IsDefined(value) && !unknown.Contains(value)
            ? Texts.Get($"{prefix}{value}")
            : throw new InvalidOperationException($"Content for {value} not exist");
}
