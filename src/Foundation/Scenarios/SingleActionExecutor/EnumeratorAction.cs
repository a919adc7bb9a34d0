/*
 * Holds a factory, so each run gets a fresh enumerator.
 */
using System.Collections;

namespace Common.Scenarios.SingleActionExecutor;

public class EnumeratorAction(Func<IEnumerator> action) : IAction
{
    public Func<IEnumerator> action { get; } = action;
}
