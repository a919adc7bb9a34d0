using System.Collections;
using Common.CancellationToken;
using Common.Scenarios.FrameSkipper;

namespace Common.Scenarios.SingleActionExecutor;

/// <summary>Each pass runs the first action whose condition holds, then resets every condition.</summary>
public class Executor
{
    private readonly KeyValuePair<IResettableCondition, IAction>[] _actions;

    public Executor(KeyValuePair<IResettableCondition, IAction>[] actions)
    {
        _actions = actions;
        ResetConditions();
    }

    public IEnumerator ExecuteProcess()
    {
        var action = _actions.FirstOrDefault(pair => pair.Key.isMatched).Value;
        if (action == null)
            yield break;

        if (action is EnumeratorAction enumeratorAction)
            yield return enumeratorAction.action();
        else
            ((VoidAction)action).action();
        ResetConditions();
    }

    /// <summary>The loop of a screen: one action a frame, then the refresh of its views, until the token is cancelled.</summary>
    public IEnumerator LoopProcess(ICancellationToken cancellationToken, Action? refresh = null) => LoopProcess(cancellationToken.IsCancellationRequested, refresh);

    public IEnumerator LoopProcess(Func<bool> isOver, Action? refresh = null)
    {
        var frameSkipper = new RememberedFrameSkipper();
        while (!isOver())
        {
            frameSkipper.RememberFrame();
            yield return ExecuteProcess();
            if (isOver())
                yield break;
            refresh?.Invoke();
            yield return frameSkipper.Process();
        }
    }

    public void ResetConditions()
    {
        foreach (var (condition, _) in _actions)
            condition.Reset();
    }
}
