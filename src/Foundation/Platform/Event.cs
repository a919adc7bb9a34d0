using QuarnMobile.Events;
using QuarnMobile.Exceptions;

namespace QuarnMobile.Platform;

public interface IEventListener
{
    IEventWithException<Action> onFire { get; }
}

public sealed class Event : IEventListener
{
    private readonly RethrowingEvent<Action> _onFire = new();

    public IEventWithException<Action> onFire => _onFire;

    public void Fire() => _onFire.Fire(action => action());
}

/// <summary>Gives its publisher the first exception that a subscriber had no handler for, once all have been called.</summary>
public sealed class RethrowingEvent<T> : IEventWithException<T> where T : Delegate
{
    private readonly EventWithException<T> _event;
    private Exception? _failure;

    public RethrowingEvent() => _event = new EventWithException<T>(exception => _failure ??= exception);

    public void Subscribe(T action, Action<Exception>? onException = null) => _event.Subscribe(action, onException);

    public void Unsubscribe(T action) => _event.Unsubscribe(action);

    public void Fire(Action<T> caller)
    {
        _event.Fire(caller);
        (var failure, _failure) = (_failure, null);
        failure?.Rethrow();
    }
}
