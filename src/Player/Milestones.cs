using QuarnMobile.Pushmetry.Analytics;
using QuarnMobile.TrackWell.Events;

namespace Client.Player;

/// <summary>Tells the analytics service of a milestone, and then the attribution service.</summary>
public sealed class Milestones(ISender analytics, QuarnMobile.TrackWell.IController attribution)
{
    public void Send(IEventFactory reported, BaseEvent attributed)
    {
        analytics.Push(reported);
        attribution.SendEvent(attributed);
    }
}
