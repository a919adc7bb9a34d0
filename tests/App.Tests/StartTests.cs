/*
 * Starts the built program to test two things: what it says about a data folder that it can't
 * write to, and how a ServerKeeper finds or replaces a server. xUnit creates an instance for each
 * test case, so each one works in a temporary folder of its own, which Dispose deletes.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using LocalServer.Hosting;
using QuarnMobile.FileSystemDriver;

namespace App.Tests;

public sealed class StartTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lamplight").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("--data", "file/below")]
    [InlineData("server", "--data", "file/below")]
    [InlineData("--data", "data", "--test", "file/below")]
    public void AFolderThatCannotBeWrittenIsNamedInOneSentence(params string[] arguments)
    {
        // A plain file takes the place of a folder, so "file/below" can't be created.
        File.WriteAllText(Path.Combine(_folder, "file"), "");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "lamplight.dll"), .. arguments])
        {
            WorkingDirectory = _folder,
            RedirectStandardError = true
        };
        using var game = Process.Start(start)!;
        // Read before waiting for the exit: a process that fills the pipe while nobody reads would
        // block and never end.
        var words = game.StandardError.ReadToEnd();
        game.WaitForExit();

        Assert.Equal(1, game.ExitCode);
        Assert.StartsWith($"The folder {Path.Combine(_folder, "file", "below")} can't be written to: ", words);
        Assert.Single(words.TrimEnd().Split('\n'));
    }

    [Fact]
    public async Task AfterAnUpdateTheOldGamesServerIsLeftToEndAndThenReplaced()
    {
        // Port 0 lets the system choose a free one, which goes into server.json as the web port of
        // the old server.
        using var old = new TcpListener(IPAddress.Loopback, 0);
        old.Start();
        File.WriteAllText(Path.Combine(_folder, "server.json"), $$"""{"port":1,"webPort":{{((IPEndPoint)old.LocalEndpoint).Port}},"instance":"old"}""");
        var folderLock = PrivateFile.Lock(Path.Combine(_folder, "server.lock"));
        using var keeper = KeepServer(_folder);
        var search = Task.Run(keeper.Find);

        // Gives the search a second in which it could wrongly connect. Pending is true as soon as
        // a connection waits to be accepted.
        await Task.Delay(TimeSpan.FromSeconds(1));
        Assert.False(old.Pending(), "a question keeps it alive");
        // Until here the held lock says that the old server still runs; once it's released, the
        // search must come back with another instance.
        folderLock.Dispose();

        Assert.NotEqual("old", (await search)!.instance);
    }

    [Fact]
    public void AServerThatCouldNotStartIsStartedOnceItCan()
    {
        var folder = Path.Combine(_folder, "data");
        // A file in the folder's place keeps the server from starting, so the first search finds
        // nothing.
        File.WriteAllText(folder, "in the way");
        using var keeper = KeepServer(folder);
        Assert.Null(keeper.Find());

        File.Delete(folder);

        // The same keeper is asked over and over for up to a minute, so its earlier failure must
        // not be final.
        Assert.True(SpinWait.SpinUntil(() => keeper.Find() != null, TimeSpan.FromMinutes(1)));
    }

    private static ServerKeeper KeepServer(string folder) =>
        new(folder, ["dotnet", Path.Combine(AppContext.BaseDirectory, "lamplight.dll"), "server", "--for-game", "--data", folder]);
}
