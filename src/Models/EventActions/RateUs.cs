using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.RateUs;

public sealed class RateUs : IAction;

public static class Observer
{
    public static void Watch(IInternalController queue, Player.RateUs.IEvents events)
    {
        var slot = new ActionSlot(queue);
        events.onNeedWatch += () => slot.Add(new RateUs());
        events.onWatched += slot.TakeBack;
    }
}
