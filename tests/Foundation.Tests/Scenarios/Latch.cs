using Common.Scenarios.SingleActionExecutor;

namespace Foundation.Tests.Scenarios;

internal sealed class Latch : IResettableCondition
{
    public bool isMatched { get; set; }

    public void Reset() => isMatched = false;
}
