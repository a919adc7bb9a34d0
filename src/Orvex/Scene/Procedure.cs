using System.Collections;

namespace Orvex;

/// <summary>The handle of a procedure that runs on a component.</summary>
public sealed class Procedure
{
    private readonly Stack<IEnumerator> _routines = new();
    private object? _wait;
    private double _waitStart;
    private double _waitUnscaledStart;
    private int _steppedFrame = -1;
    private bool _isStepping;

    internal Procedure(KelvoBehavior owner, IEnumerator routine)
    {
        this.owner = owner;
        _routines.Push(routine);
    }

    public bool isRunning { get; private set; } = true;

    internal KelvoBehavior owner { get; }

    public void Stop()
    {
        if (!isRunning)
            return;
        isRunning = false;
        if (!_isStepping)
            Release();
    }

    internal void Step(Frame frame)
    {
        if (_steppedFrame == frame.number || IsWaiting(frame))
            return;
        _steppedFrame = frame.number;
        _wait = null;
        _isStepping = true;
        try
        {
            while (isRunning && !Advance(frame)) { }
        }
        finally
        {
            _isStepping = false;
            if (!isRunning)
                Release();
        }
    }

    /// <summary>True when the procedure has come to a wait.</summary>
    private bool Advance(Frame frame)
    {
        var routine = _routines.Peek();
        if (!routine.MoveNext())
        {
            _routines.Pop();
            isRunning &= _routines.Count > 0;
            return false;
        }
        if (routine.Current is IEnumerator nested)
        {
            _routines.Push(nested);
            return false;
        }
        _wait = routine.Current;
        _waitStart = frame.preciseTime;
        _waitUnscaledStart = frame.preciseUnscaledTime;
        return true;
    }

    private void Release()
    {
        while (_routines.TryPop(out var routine))
            owner.engine.Guard(static routine => (routine as IDisposable)?.Dispose(), routine);
    }

    private bool IsWaiting(Frame frame) => _wait switch
    {
        Wait wait => !wait.IsOver(frame.preciseTime - _waitStart, frame.preciseUnscaledTime - _waitUnscaledStart),
        Procedure other => other.isRunning,
        _ => false,
    };
}
