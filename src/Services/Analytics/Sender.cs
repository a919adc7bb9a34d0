namespace QuarnMobile.Analytics.Sender;

/// <summary>Decides how and when events travel.</summary>
public interface ISenderDriver
{
    /// <param name="eventParams">Doesn't change any more, so it may be kept.</param>
    void AddEvent(string eventName, IReadOnlyDictionary<string, object?> eventParams);

    void Deinitialize();
    void SetFlushMaxInterval(TimeSpan interval);
}

/// <summary>Hands every event to each driver.</summary>
public sealed class Sender
{
    private readonly List<ISenderDriver> _drivers = [];

    public IReadOnlyList<ISenderDriver> drivers => _drivers;

    public void AddDriver(ISenderDriver driver) => _drivers.Add(driver);

    public void AddEvent(IEvent @event) => AddRawEvent(@event.name, @event.parametersPairs);

    public void AddRawEvent(string name, IReadOnlyDictionary<string, object?> parametersPairs) =>
        _drivers.ForEach(driver => driver.AddEvent(name, parametersPairs));

    public void SetFlushMaxInterval(TimeSpan interval) => _drivers.ForEach(driver => driver.SetFlushMaxInterval(interval));

    public void Deinitialize() => _drivers.ForEach(driver => driver.Deinitialize());
}
