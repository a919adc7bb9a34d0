using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.ForceServerRedirect;

public sealed class Action : IAction;

public static class Observer
{
    public static void Watch(IInternalController queue, Player.ForceServerRedirect.IModel model, Player.ForceServerRedirect.IEvents events)
    {
        if (model.isActivated)
            queue.AddAction(new Action());
        else
            events.onActivated += () => queue.AddAction(new Action());
    }
}
