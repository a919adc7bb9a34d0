namespace QuarnMobile.Events;

public interface IEventWithException<T> where T : Delegate
{
    void Subscribe(T action, Action<Exception>? onException = null);
    void Unsubscribe(T action);
}
