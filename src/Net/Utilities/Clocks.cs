/*
 * Drives the network's tick: NetworkClock starts an endless process on the given processor, and
 * each step of it fires onTick until Deinitialize interrupts it. The ITimer contract stands apart
 * from the clock and describes waiting.
 */
using System.Collections;
using QuarnMobile.Events;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Utilities;

/// <summary>Ticks once a frame.</summary>
public interface IClock
{
    IEventWithException<Action> onTick { get; }
}

public sealed class NetworkClock : IClock
{
    private readonly EventWithException<Action> _onTick;
    private readonly IProcessHandler _processHandler;

    public NetworkClock(IProcessor parallelProcessor, IExceptionHandler exceptionHandler)
    {
        // The handler is given to the event, apart from the callback below, which is for a failure
        // of the process itself.
        _onTick = new EventWithException<Action>(exceptionHandler.OnException);
        _processHandler = parallelProcessor.StartProcess(
            Process,
            exception => throw new Exception("Network clock process exception", exception));
    }

    public IEventWithException<Action> onTick => _onTick;

    public void Deinitialize() => _processHandler.Interrupt();

    private IEnumerator Process()
    {
        // The yield hands control back after each tick; without it the first step would never
        // return.
        while (true)
        {
            _onTick.Fire(action => action());
            yield return null;
        }
    }
}

/// <summary>
/// The waits are enumerators, so they make progress only while something steps them.
/// </summary>
public interface ITimer
{
    TimeSpan timestamp { get; }
    IEnumerator WaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout);
    IEnumerator Delay(TimeSpan delay);
}
