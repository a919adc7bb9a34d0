using QuarnMobile.Monitoring.Log;

namespace Foundation.Tests.Monitoring.Log;

public class LogTests
{
    [Fact]
    public void RecordFormatsWithDetailsTraceAndInnerRecords()
    {
        Assert.Equal("message", LogFormatter.FormatLogData(new LogData("message"), false));

        var exception = new Exception("outer", new Exception("inner") { Data = { [1] = new[] { "a" } } });
        var data = new LogData(exception, "override")
            .AddDetailsPair("number", 5)
            .AddDetailsPair("none", null)
            .AddDetailsPair("time", new DateTime(2024, 3, 5, 7, 8, 9))
            .AddDetailsPair("number", 6);
        Assert.Equal(
            "override\nData:\nnumber : 6\nnone : \ntime : \"2024-03-05 07:08:09\"\ninner\nData:\n1 : [\n  \"a\"\n]",
            LogFormatter.FormatLogData(data, false));
        Assert.Matches(@"^\[\d\d/\d\d/\d{4} \d\d:\d\d:\d\d utc\] override", LogFormatter.FormatLogData(data, true));
    }

    [Fact]
    public void ChainSharesItsIdAndBuildNumber()
    {
        var data = new LogData(new Exception("0", new Exception("1", new Exception("2")))).SetBuildNumber(12);
        var chain = new[] { data, data.inner!, data.inner!.inner! };
        Assert.Equal([0, 1, 2], chain.Select(record => record.nestingIndex));
        Assert.All(chain, record => Assert.Equal((data.nestingId, 12), (record.nestingId, record.buildNumber)));
        Assert.NotNull(data.nestingId);
        Assert.Null(new LogData(new Exception()).nestingId);
    }

    [Fact]
    public void FailingDriverIsReportedAndDoesNotStopTheOthers()
    {
        var main = new Driver();
        var last = new Driver();
        var logger = new Logger(main, 12);
        logger.AddCustomDriver(new FailingDriver());
        logger.AddCustomDriver(last);

        var data = new LogData("message");
        logger.Log(Severity.Warning, data);
        Assert.Equal((Severity.Warning, data), main.records[0]);
        Assert.Equal((Severity.Error, "full"), (main.records[1].severity, main.records[1].data.message));
        Assert.Equal(typeof(FailingDriver).FullName, main.records[1].data.details["CustomDriverType"]);
        Assert.Equal((Severity.Warning, data), Assert.Single(last.records));
    }

    private sealed class Driver : IDriver
    {
        public readonly List<(Severity severity, LogData data)> records = [];

        public void Log(Severity severity, LogData logData) => records.Add((severity, logData));
    }

    private sealed class FailingDriver : IDriver
    {
        public void Log(Severity severity, LogData logData) => throw new Exception("full");
    }
}
