using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.ClubMaxProgressRewards;

public sealed record RewardsUnlockedAction(int clubIndex) : IAction;

public static class Observer
{
    public static void Watch(IInternalController queue, Player.ClubMaxProgressRewards.IModel model, Player.ClubMaxProgressRewards.IEvents events)
    {
        var actions = new KeyedActions<int>(queue, model.GetUncollectedClubIndexes(), clubIndex => new RewardsUnlockedAction(clubIndex));
        events.onRewardsUnlocked += actions.Add;
        events.onRewardsCollected += actions.TakeBack;
    }
}
