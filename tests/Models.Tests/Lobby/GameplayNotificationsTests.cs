/*
 * Checks that notifications about one key merge into one, that the queue hands them out by falling
 * delta, and that a consumed notification is gone.
 */
using Client.GameplayNotifications;

namespace Models.Tests.Lobby;

public class GameplayNotificationsTests
{
    [Fact]
    public void NotificationsAboutOneThingMergeAndAllStaySorted()
    {
        var queue = new GameplayNotifications(Comparer<IGameplayNotification>.Create((a, b) => ((Progress)b).delta - ((Progress)a).delta));
        // The merged pot, 1 + 2 = 3, overtakes win. The merged bank, 4 - 4 = 0, is degenerate and
        // vanishes, while idle stays although its delta is 0 too, because no merge touched it.
        foreach (var progress in new Progress[] { new("pot", 1), new("win", 2), new("bank", 4), new("idle", 0), new("pot", 2), new("bank", -4) })
            queue.AddNotification(progress);

        Assert.Equal(new("pot", 3), queue.ConsumeNotification<Progress>());
        Assert.Equal([new("win", 2), new("idle", 0)], queue.ConsumeNotifications<Progress>());
        Assert.False(queue.HasNotification<Progress>());
        Assert.Throws<NotificationNotFoundException<Progress>>(queue.ConsumeNotification<Progress>);
    }

    private sealed record Progress(string key, int delta) : IGameplayNotification
    {
        public bool isDegenerate => delta == 0;

        public bool CanBeMerged(IGameplayNotification other) => ((Progress)other).key == key;

        public IGameplayNotification Merge(IGameplayNotification other) => this with { delta = delta + ((Progress)other).delta };
    }
}
