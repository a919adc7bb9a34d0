using BenchmarkDotNet.Columns;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;

if (args is ["frames"])
{
    FrameTimes.Run();
    return;
}

if (args is ["breaks"])
{
    Breaks.Run(1000);
    return;
}

if (args is ["bots", ..])
{
    BotMatches.Run(args.Length > 1 ? int.Parse(args[1]) : 400);
    return;
}

// in this process: the generated projects of the usual way don't know the repository's build settings
var config = DefaultConfig.Instance
    .AddJob(Job.Default.WithToolchain(InProcessEmitToolchain.Instance).WithWarmupCount(3).WithIterationCount(10))
    .AddColumn(StatisticColumn.Min)
    .WithArtifactsPath(Path.Combine(AppContext.BaseDirectory, "results"));
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args, config);
