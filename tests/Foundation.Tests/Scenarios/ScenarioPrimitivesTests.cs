using Common.CancellationToken;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.Result;
using QuarnMobile.Processes;

namespace Foundation.Tests.Scenarios;

public class ScenarioPrimitivesTests
{
    [Fact]
    public void AResultIsSetOnce()
    {
        var result = new ScenarioResult<int>();
        Assert.Equal("Scenario result not set", Assert.Throws<Exception>(() => result.GetValue()).Message);
        result.SetResult(0);
        Assert.Equal((true, 0), (result.hasResult, result.GetValue()));
        Assert.Equal("Scenario result already set", Assert.Throws<Exception>(() => result.SetResult(1)).Message);
    }

    [Fact]
    public void ATokenFollowsItsSourcesButNotTheOtherWay()
    {
        var (a, b) = (new CancellationToken(), new CancellationToken());
        var built = new CancellationToken(new CancellationToken(a, b));
        var sibling = new CancellationToken(a);
        sibling.CancelRequest();
        Assert.False(built.IsCancellationRequested());
        b.CancelRequest();
        Assert.Equal((true, false), (built.IsCancellationRequested(), a.IsCancellationRequested()));
    }

    [Fact]
    public void TheSkipperWaitsOnlyInTheRememberedFrame()
    {
        var driver = new ProcessorDriver();
        var processor = new ParallelProcessor(driver, null);
        var skipper = new RememberedFrameSkipper();
        skipper.RememberFrame();
        var process = processor.StartProcess(skipper.Process);
        Assert.Equal(ProcessState.Started, process.state);
        driver.Update();
        Assert.Equal(ProcessState.Finished, process.state);

        FrameCounter.current++;
        Assert.Equal(ProcessState.Finished, processor.StartProcess(skipper.Process).state);
    }
}
