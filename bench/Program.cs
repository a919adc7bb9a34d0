/*
 * Chooses a measurement by the command line. A known word with the right number of arguments runs
 * its own measurement and returns; anything else falls through to BenchmarkDotNet with the
 * arguments untouched.
 */
using BenchmarkDotNet.Columns;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;

// The patterns match the count as well: "bots" without a number isn't caught here and goes to the
// switcher, while "bots x" is caught and fails in int.Parse.
switch (args)
{
    case ["screens", var game, var rounds]:
        Environment.ExitCode = ScreenTimes.Run(game, int.Parse(rounds));
        return;
    case ["frames"]:
        FrameTimes.Run();
        return;
    case ["breaks"]:
        Breaks.Run(1000);
        return;
    case ["bots", var matches]:
        BotMatches.Run(int.Parse(matches));
        return;
    case ["clubs", var matches]:
        BotMatches.RunClubs(int.Parse(matches));
        return;
    case ["requests", var accounts]:
        ServerTrials.TimeRequests(int.Parse(accounts));
        return;
    case ["line", var players]:
        ServerTrials.TimeBadLine(int.Parse(players));
        return;
    case ["kills", var kills]:
        ServerTrials.Kill(int.Parse(kills));
        return;
}

// in this process: the generated projects of the usual way don't know the repository's build settings
var config = DefaultConfig.Instance
    .AddJob(Job.Default.WithToolchain(InProcessEmitToolchain.Instance).WithWarmupCount(3).WithIterationCount(10))
    .AddColumn(StatisticColumn.Min)
    .WithArtifactsPath(Path.Combine(AppContext.BaseDirectory, "results"));
// The type only serves to find this assembly; the arguments pick among all its benchmarks.
BenchmarkSwitcher.FromAssembly(typeof(RpcBenchmarks).Assembly).Run(args, config);
