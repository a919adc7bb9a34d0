using Client.Player;
using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.OnboardingCongratulations;

public sealed record Action : IAction;

public static class Observer
{
    /// <summary>Only the change itself counts, so that no later login congratulates again.</summary>
    public static void Watch(IInternalController queue, IPlayer player)
    {
        var slot = new ActionSlot(queue);
        player.firstLeagueTutorialEvents.onLeagueStateChanged += () => slot.Follow(player.firstLeagueTutorialModel.isRegularState, new Action());
    }
}
