/*
 * Specifies an event that isolates its subscribers from each other's exceptions and allows
 * subscriptions to change during a fire. Fire passes each subscribed action to a caller-supplied
 * invoker, and the tests read the order of calls from _log. An exception goes to the subscriber's
 * own handler if it has one, otherwise to the event's default handler.
 */
using QuarnMobile.Events;

namespace Foundation.Tests.Events;

public class EventWithExceptionTests
{
    private readonly List<string> _log = [];

    [Fact]
    public void AThrowingSubscriberDisturbsNobody()
    {
        var published = new EventWithException<Action>(e => _log.Add($"default {e.Message}"));
        published.Subscribe(() => throw new Exception("own"), e => _log.Add($"handler {e.Message}"));
        published.Subscribe(() => throw new Exception("unhandled"));
        // When a subscriber's own handler throws, the default handler receives that second
        // exception, not the first.
        published.Subscribe(() => throw new Exception("own"), _ => throw new Exception("handler failed"));
        published.Subscribe(() => _log.Add("called"));
        Fire(published);
        Assert.Equal(["handler own", "default unhandled", "default handler failed", "called"], _log);

        // Without a default handler the exception is swallowed and Fire returns normally.
        var silent = new EventWithException<Action>();
        silent.Subscribe(() => throw new Exception());
        Fire(silent);
    }

    [Fact]
    public void SubscriptionsMayChangeWhileFiring()
    {
        var published = new EventWithException<Action>();
        Action later = () => _log.Add("later"), added = () => _log.Add("added");
        // While firing, a removed subscriber is skipped at once, a repeated removal is tolerated,
        // and a new subscriber waits for the next fire. Outside a fire, removing an unknown
        // subscriber throws.
        Action first = () =>
        {
            _log.Add("first");
            published.Unsubscribe(later);
            published.Unsubscribe(later);
            published.Subscribe(added);
        };
        published.Subscribe(first);
        published.Subscribe(later);
        Fire(published);
        Assert.Equal(["first"], _log);

        published.Unsubscribe(first);
        Fire(published);
        Assert.Equal(["first", "added"], _log);
        Assert.Equal("No subscription found", Assert.Throws<Exception>(() => published.Unsubscribe(later)).Message);
    }

    [Fact]
    public void AnEventMayFireInsideItself()
    {
        var published = new EventWithException<Action>();
        Action last = () => _log.Add("last");
        // The nested fire calls this action again, and the log entry stops the recursion there.
        // Since last was removed before it, neither the inner nor the outer fire may reach it.
        published.Subscribe(() =>
        {
            if (_log.Count > 0)
                return;
            _log.Add("again");
            published.Unsubscribe(last);
            Fire(published);
        });
        published.Subscribe(last);
        Fire(published);
        Assert.Equal(["again"], _log);
        Assert.Throws<Exception>(() => published.Unsubscribe(last));
    }

    private static void Fire(EventWithException<Action> published) => published.Fire(action => action());
}
