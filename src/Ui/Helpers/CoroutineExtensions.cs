using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;

namespace Common.Helpers;

public static class CoroutineExtensions
{
    /// <summary>Runs the procedures side by side on the component and ends when all of them have.</summary>
    public static IEnumerator StartCoroutinesAndWaitForAll(this KelvoBehavior behaviour, params IEnumerator[] coroutines)
    {
        var running = coroutines.Length;
        foreach (var coroutine in coroutines)
            behaviour.StartProcedure(CoroutineWrapper(coroutine, () => running--));
        yield return new WaitUntil(() => running == 0);
    }

    /// <summary>Runs a procedure on the component, for a flow to wait on.</summary>
    public static IAsyncOperation StartOperation(this KelvoBehavior behaviour, IEnumerator coroutine)
    {
        var operation = new AsyncOperation();
        behaviour.StartProcedure(CoroutineWrapper(coroutine, operation.SetFinished));
        return operation;
    }

    /// <summary>A menu is off, and runs no procedures, until the one that covers it has left.</summary>
    public static IEnumerator WaitUntilUncovered(this KelvoBehavior behaviour)
    {
        while (!behaviour.sceneObject.activeInHierarchy)
            yield return null;
    }

    public static IEnumerator CoroutineWrapper(IEnumerator coroutine, Action? onCompleted)
    {
        yield return coroutine;
        onCompleted?.Invoke();
    }
}
