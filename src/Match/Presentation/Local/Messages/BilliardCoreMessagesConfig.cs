using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Messages;

/// <summary>Which view shows a message, by its key, and what it says.</summary>
internal static class BilliardCoreMessagesConfig
{
    public static IEnumerable<(string key, BilliardCoreMessageUi uiTemplate)> Create() =>
    [
        Entry("TurnChanged", static () => new BilliardTurnChangedMessageUi()),
        Entry<BilliardCoreFallReasonMessage>("CoreFallReason", MessageLook.Foul,
            message => Announcements.Foul(message.fallReason, message.hasPlayerBallInHand)),
        Entry<Pool8BallsTypeDefinedCoreMessage>("Pool8BallsType", MessageLook.Turn, message => Announcements.YourBalls(message.ballsTargets)),
        Entry<StreakCoreWarning>("Streak", MessageLook.Success, message => Announcements.Streak(message.streak)),
        Entry<BilliardCorePerfectRowWarning>("PerfectRow", MessageLook.Success, _ => Announcements.perfectRow),
        Entry<BilliardCoreDenialMessage>("CoreDenial", MessageLook.Success, _ => Announcements.tableCleared,
            static () => New(out DenialWinnerAnimationAdapter _)),
        Entry<BilliardCoreWinnerMessage>("Winner", MessageLook.Success, _ => Announcements.Victory(),
            static () => New(out WinnerAnimationAdapter _)),
        Entry<PoolCallingPocketMessage>("CallingPocket", MessageLook.Turn, message => Announcements.CallPocket(message.callingType)),
    ];

    private static (string, BilliardCoreMessageUi) Entry<T>(string key, MessageLook look, Func<T, MessageContent> describe, Func<Node>? buildMore = null)
        where T : BilliardCoreMessage =>
        Entry(key, () => new BilliardCoreMessageUi(look, message => describe((T)message), buildMore));

    private static (string, BilliardCoreMessageUi) Entry(string key, Func<BilliardCoreMessageUi> make)
    {
        Original(make, out var template);
        return (key, template);
    }
}
