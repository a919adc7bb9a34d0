using System.Collections;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Processes;

namespace Foundation.Tests.Scenarios;

public class ExecutorTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly Latch _a = new();
    private readonly Latch _b = new();
    private readonly List<string> _log = [];

    [Fact]
    public void TheFirstMatchWinsAndEverythingIsReset()
    {
        _a.isMatched = true;
        var asked = 0;
        var executor = new Builder()
            .AddAction(_a, () => _log.Add("a"))
            .AddAction(_b, Slow)
            .AddAction(new PredicateCondition(() => asked++ < 0), () => _log.Add("never"))
            .Build();
        Run(executor);
        Assert.Empty(_log);
        Assert.Equal(1, asked);

        _a.isMatched = _b.isMatched = true;
        Run(executor);
        Assert.Equal(["a"], _log);
        Assert.False(_a.isMatched || _b.isMatched);
        Assert.Equal(1, asked);

        _b.isMatched = true;
        var pass = Run(executor);
        _a.isMatched = true;
        _driver.Update();
        Assert.Equal(ProcessState.Finished, pass.state);
        Assert.Equal(["a", "b", "b ends"], _log);
        Assert.False(_a.isMatched || _b.isMatched);
    }

    [Fact]
    public void BindsAddTheirKindOfAction()
    {
        var builder = new Builder().AddActions(
            new SyncActionBind { resettableCondition = _a, action = () => _log.Add("a") },
            new AsyncActionBind { resettableCondition = _b, action = Slow });
        Assert.Throws<ArgumentException>(() => builder.AddAction(_a, () => { }));
        Assert.Equal("actionBind", Assert.Throws<ArgumentOutOfRangeException>(() => builder.AddAction(null!)).ParamName);
        var executor = builder.Build();
        _b.isMatched = true;
        Run(executor);
        Assert.Equal(["b"], _log);
    }

    private IProcessHandler Run(Executor executor) => new ParallelProcessor(_driver, null).StartProcess(executor.ExecuteProcess);

    private IEnumerator Slow()
    {
        _log.Add("b");
        yield return null;
        _log.Add("b ends");
    }
}
