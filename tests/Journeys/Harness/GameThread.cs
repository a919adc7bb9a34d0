/*
 * Hands one action at a time to a dedicated background thread and blocks the caller until it has
 * run, so that the two take turns. Run stores the work, releases _given and waits on _done; Work
 * runs it, keeps any exception for Run to rethrow and releases _done. Dispose wakes the loop with
 * no work set, which ends it.
 */
using System.Runtime.ExceptionServices;
using System.Threading;

namespace Journeys;

/// <summary>A thread that runs only while whoever gave it work waits.</summary>
internal sealed class GameThread : IDisposable
{
    private readonly SemaphoreSlim _given = new(0);
    private readonly SemaphoreSlim _done = new(0);
    private readonly Thread _thread;
    private Action? _work;
    private ExceptionDispatchInfo? _failure;

    public GameThread()
    {
        _thread = new Thread(Work) { IsBackground = true, Name = "Game" };
        _thread.Start();
    }

    public void Run(Action work)
    {
        // Work that calls Run again must run in place: waiting here would block the very thread
        // that releases _done.
        if (Thread.CurrentThread == _thread)
        {
            work();
            return;
        }
        if (_work != null)
            throw new InvalidOperationException("This game is itself waiting for the one that calls it");
        (_work, _failure) = (work, null);
        _given.Release();
        _done.Wait();
        _work = null;
        _failure?.Throw();
    }

    public void Dispose() => _given.Release();

    private void Work()
    {
        for (_given.Wait(); _work != null; _given.Wait())
        {
            try
            {
                _work();
            }
            catch (Exception exception)
            {
                _failure = ExceptionDispatchInfo.Capture(exception);
            }
            _done.Release();
        }
    }
}
