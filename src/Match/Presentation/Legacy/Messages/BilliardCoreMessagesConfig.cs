/*
 * Lists the announcements of a match as pairs of a key and a view template. Create makes the list,
 * Entry builds one template for a message type, and Describe and Localize turn values and keys
 * into text. The texts are looked up when a view is set up with a message, not when the list is
 * made, so they follow the localization model present at that time.
 */
using Common.Core;
using Common.DataTypes;
using Common.Localization;
using SkelmoAnimationsLibrary;
using static Orvex.Nodes;

namespace Client.Core.Messages;

/// <summary>Which view shows a message, by its key, and what it says.</summary>
internal static class BilliardCoreMessagesConfig
{
    /// <summary>
    /// Builds new templates on every call. In the entry for the ball type, Describe runs before the
    /// switch over the balls, so None and Cue throw there and never reach the default arm with the
    /// 8. A streak without a localization model gives an empty description, while other texts fall
    /// back to their key.
    /// </summary>
    public static IEnumerable<(string key, BilliardCoreMessageUi uiTemplate)> Create() =>
    [
        Entry<BilliardTurnChangedCoreMessage>("TurnChanged", MessageLook.Turn, message => message.isOpponentTurn
            ? new(message.coreParametersBoosterInfoWidgetContext == null ? CoreMessages.OpponentsTurn : CoreMessages.OpponentsTurnGlove,
                Localize("OpponentsTurn"))
            : new(message.coreParametersBoosterInfoWidgetContext == null ? CoreMessages.YourTurn : CoreMessages.YourTurnGlove,
                Localize("YourTurn"))),
        Entry<BilliardCoreFallReasonMessage>("CoreFallReason", MessageLook.Foul,
            message => new(CoreMessages.Fall, Localize("Foul"), Describe("Foul", message.fallReason, FallReason.None))),
        Entry<Pool8BallsTypeDefinedCoreMessage>("Pool8BallsType", MessageLook.Turn, message =>
            new(CoreMessages.Info, Describe("YourBalls", message.ballsTargets, PlayerBallsTargets.None, PlayerBallsTargets.Cue))
            {
                balls = message.ballsTargets switch
                {
                    PlayerBallsTargets.Solids => [1, 2, 3, 4, 5, 6, 7],
                    PlayerBallsTargets.Stripes => [9, 10, 11, 12, 13, 14, 15],
                    _ => [8],
                },
            }),
        Entry<StreakCoreWarning>("Streak", MessageLook.Success,
            message => new(CoreMessages.Row, LocalizationContainer.model?.Format("BallsInARow", message.streak) ?? "")),
        Entry<BilliardCorePerfectRowWarning>("PerfectRow", MessageLook.Success, _ => new(CoreMessages.Row, Localize("PerfectRow"))),
        Entry<BilliardCoreDenialMessage>("CoreDenial", MessageLook.Success, _ => new(CoreMessages.Row, Localize("TableCleared"))),
        Entry<BilliardCoreWinnerMessage>("Winner", MessageLook.Success, _ => new(CoreMessages.Victory, Localize("YouWin"))),
        Entry<PoolCallingPocketMessage>("CallingPocket", MessageLook.Turn,
            message => new(CoreMessages.Info, Localize("CallPocket"), Describe("CallPocket", message.callingType))),
    ];

    /// <summary>
    /// Ties a key to the message type T and hides that type from the view, which knows only the
    /// base class.
    /// </summary>
    private static (string, BilliardCoreMessageUi) Entry<T>(string key, MessageLook look, Func<T, MessageContent> describe)
        where T : BilliardCoreMessage
    {
        // The cast holds only if messages under this key are of type T; any other type throws once
        // the view is set up with it. An entry's key and type therefore have to be changed
        // together with whatever sends the message.
        Original(() => new BilliardCoreMessageUi(look, message => describe((T)message)), out var template);
        return (key, template);
    }

    /// <param name="prefix">Of the text's key, which ends in the value's name.</param>
    /// <param name="value">Whatever the message is about.</param>
    /// <param name="unknown">Values that have no text.</param>
    private static string Describe<T>(string prefix, T value, params T[] unknown) where T : struct, Enum =>
        Enum.IsDefined(value) && !unknown.Contains(value)
            ? Localize($"{prefix}{value}")
            : throw new InvalidOperationException($"Content for {value} not exist");

    /// <summary>
    /// Falls back to the key itself, both without a model and when the model returns null, so a
    /// missing text shows up on screen as its key.
    /// </summary>
    private static string Localize(string key) => LocalizationContainer.model?.GetText(key) ?? key;
}
