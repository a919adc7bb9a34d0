using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

/// <summary>Ticks once a frame.</summary>
public interface IClock
{
    IEventWithException<Action> onTick { get; }
}
