using QuarnMobile.Monitoring.Profiling;

namespace Foundation.Tests.Monitoring;

public class PlainBlocksProfilerTests : ICurrentTimeProvider
{
    public float currentTime { get; private set; }

    [Fact]
    public void BlocksAreTimedOneAfterAnother()
    {
        var profiler = new PlainBlocksProfiler(this);
        profiler.SetUntrackedBlock();
        profiler.SetBlock("a");
        currentTime = 2;
        profiler.SetBlock("b");
        currentTime = 5;
        profiler.SetUntrackedBlock();
        currentTime = 9;
        Assert.Equal([new("a", 2), new("b", 3)], profiler.results);

        profiler.SetBlock("a");
        Assert.Throws<ArgumentException>(profiler.SetUntrackedBlock);
    }
}
