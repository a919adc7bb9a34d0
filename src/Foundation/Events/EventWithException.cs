namespace QuarnMobile.Events;

public interface IEventWithException<T> where T : Delegate
{
    void Subscribe(T action, Action<Exception>? onException = null);
    void Unsubscribe(T action);
}

/// <summary>An event whose subscribers cannot disturb the publisher or each other by throwing.</summary>
public class EventWithException<T>(Action<Exception>? defaultExceptionHandler = null) : IEventWithException<T> where T : Delegate
{
    private readonly List<Subscription> _subscriptions = [];
    private bool _firing;

    public virtual void Subscribe(T action, Action<Exception>? onException = null) =>
        _subscriptions.Add(new Subscription(action, onException));

    public virtual void Unsubscribe(T action)
    {
        var index = _subscriptions.FindIndex(subscription => subscription.action == action);
        if (index < 0)
            throw new Exception("No subscription found");
        if (_firing)
            _subscriptions[index].toRemove = true;
        else
            _subscriptions.RemoveAt(index);
    }

    public void Fire(Action<T> caller)
    {
        var isOutermost = !_firing;
        _firing = true;
        var count = _subscriptions.Count;
        for (var i = 0; i < count; i++)
        {
            if (!_subscriptions[i].toRemove)
                Call(caller, _subscriptions[i]);
        }
        if (!isOutermost)
            return;
        _subscriptions.RemoveAll(subscription => subscription.toRemove);
        _firing = false;
    }

    private void Call(Action<T> caller, Subscription subscription)
    {
        try
        {
            caller(subscription.action);
        }
        catch (Exception e)
        {
            try
            {
                (subscription.onException ?? defaultExceptionHandler)?.Invoke(e);
            }
            catch (Exception handlerException)
            {
                try
                {
                    defaultExceptionHandler?.Invoke(handlerException);
                }
                catch
                {
                    // Nobody is left to tell, and the other subscribers must still be called.
                }
            }
        }
    }

    private sealed class Subscription(T action, Action<Exception>? onException)
    {
        public readonly T action = action;
        public readonly Action<Exception>? onException = onException;
        public bool toRemove;
    }
}
