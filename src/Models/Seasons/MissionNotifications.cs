using Client.GameplayNotifications;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Client.GameplayNotificationsProviders;

/// <param name="goal">As it was before the delta.</param>
public sealed record MissionNotification(string missionKey, IGoal goal, IDelta delta, BaseClientMission clientMission) : IGameplayNotification
{
    public bool isDegenerate => !delta.isSignificant;

    public bool CanBeMerged(IGameplayNotification other) => other is MissionNotification mission && mission.missionKey == missionKey;

    public IGameplayNotification Merge(IGameplayNotification other) =>
        other is MissionNotification later ? this with { delta = DeltasMerger.Merge(delta, later.delta) } : throw new Exception("Failed to merge notifications");
}

/// <summary>Achieved missions first, the dearest of them leading; then those that have come furthest.</summary>
public sealed class NotificationComparer : IComparer<IGameplayNotification>
{
    public int Compare(IGameplayNotification? x, IGameplayNotification? y) => GetWorth((MissionNotification)y!).CompareTo(GetWorth((MissionNotification)x!));

    private static (bool isAchieved, float amount) GetWorth(MissionNotification notification) =>
        notification.goal.ApplyDelta(notification.delta) is var goal && goal.achieved ? (true, notification.clientMission.tokens) : (false, goal.normalizedProgress);
}

public static class MissionsListener
{
    public static void Listen(GameplayNotifications.IController notifications, Player.Missions.IEvents events)
    {
        events.onProgressChanged += (key, mission, goal, delta) => notifications.AddNotification(new MissionNotification(key, goal, delta, mission));
        events.onDeactivated += () => notifications.ConsumeNotifications<MissionNotification>();
    }
}
