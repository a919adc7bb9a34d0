/*
 * Checks the order NotificationComparer gives to mission progress and how steps of one mission
 * merge. Each goal is 10, and a step is its starting value plus a delta.
 */
using Client.GameplayNotificationsProviders;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Models.Tests.Seasons;

public sealed class MissionNotificationTests
{
    private readonly Client.GameplayNotifications.GameplayNotifications _queue = new(new NotificationComparer());

    [Fact]
    public void AchievedMissionsLeadByTheirTokensAndStepsOfOneMissionAddUp()
    {
        Add("begun", from: 0, by: 1, tokens: 500);
        Add("cheap", from: 9, by: 1, tokens: 30);
        Add("dear", from: 6, by: 2, tokens: 60);
        Add("far", from: 7, by: 2, tokens: 30);
        Add("reset", from: 0, by: 2, tokens: 30);
        Add("dear", from: 8, by: 2, tokens: 60);
        Add("reset", from: 2, by: -2, tokens: 30);
        // dear reaches 6 + 2 + 2 = 10 and cheap 9 + 1 = 10, so they lead, 60 tokens before 30. far
        // stands at 9 and begun at 1, whose 500 tokens do not help it. reset adds up to 2 - 2 = 0
        // and drops out.
        Assert.Equal(["dear", "cheap", "far", "begun"], _queue.ConsumeNotifications<MissionNotification>().Select(notification => notification.missionKey));
    }

    private void Add(string key, int from, int by, int tokens) => _queue.AddNotification(
        new MissionNotification(
            key, new IntGoal(from, 10), new Delta<int>(by),
            new WinMatchesClientMission { type = "WinMatches", tokens = tokens, rawGoal = new IntGoal(from, 10).GetRaw() }));
}
