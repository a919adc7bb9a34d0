using System.Diagnostics;
using Client.Services.LocalStorage;
using QuarnMobile.Exceptions;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;

namespace Foundation.Tests.PlatformOrvex;

public sealed class StorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lamplight").FullName;
    private readonly List<string> _errors = [];

    private string path => Path.Combine(_folder, "data", "preferences");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void ValuesOutliveTheRun()
    {
        var storage = Open();
        storage.Write(Schema.loginToken, "token");
        storage.Write(Schema.attSeen, true);
        storage.Write(Schema.age, new AgeContext { value = AgeContext.Value.Adult });
        storage.Write(Schema.scheduledNotifications, new() { [7] = "text" });
        storage.Write(Schema.unsentHttpEvents, new() { ["a"] = ["b", "c"] });
        storage.Write(Schema.unsentRpcEvents, [new() { ["a"] = new() { ["b"] = 1, ["c"] = "d" } }]);
        storage.Write(new Value<short>("short"), (short)-3);
        storage.Write(new Value<float>("float"), 1e-5f);
        storage.Write(new Value<long>("long"), 5L);
        storage.Write(new Value<double>("double"), 2d);
        storage.Write(new Value<AgeContext.Value>("enum"), AgeContext.Value.Child);

        storage = Open();
        Assert.Equal("token", storage.Read(Schema.loginToken, null));
        Assert.True(storage.Read(Schema.attSeen, false));
        Assert.Equal(AgeContext.Value.Adult, storage.Read(Schema.age, null)?.value);
        Assert.Equal("text", storage.Read(Schema.scheduledNotifications, [])[7]);
        Assert.Equal(["b", "c"], storage.Read(Schema.unsentHttpEvents, null)!["a"]);
        Assert.Equal(new Dictionary<string, object?> { ["b"] = 1, ["c"] = "d" }, storage.Read(Schema.unsentRpcEvents, null)![0]["a"]);
        Assert.Equal(-3, storage.Read(new Value<short>("short"), (short)0));
        Assert.Equal(1e-5f, storage.Read(new Value<float>("float"), 0));
        Assert.Equal(5, storage.Read(new Value<long>("long"), 0));
        Assert.Equal(2, storage.Read(new Value<double>("double"), 0));
        Assert.Equal(AgeContext.Value.Child, storage.Read(new Value<AgeContext.Value>("enum"), default));
        Assert.Empty(_errors);
    }

    [Fact]
    public void CrashIsKeptWithoutItsLiveException()
    {
        var crash = new FileLoadException("lost", new Exception("inner")) { Data = { ["Place"] = "table" } };
        Open().Write(Schema.lastException, new() { needSend = true, exceptionInfo = new ExceptionInfo(crash), original = crash });

        var read = Open().Read(Schema.lastException, null)!;
        Assert.True(read.needSend);
        Assert.Null(read.original);
        Assert.Equal((crash.Message, "inner", "table"), (read.exceptionInfo!.message, read.exceptionInfo.inner!.message, read.exceptionInfo.data!["Place"]));
        Assert.Equal(typeof(FileLoadException), read.exceptionInfo.GetExceptionType());
    }

    [Fact]
    public void UnreadableEntryIsDroppedAndTheRestKept()
    {
        var storage = Open();
        storage.Write(new Value<string>("lastException"), "no json");
        storage.Write(Schema.language, "Russian");

        Assert.Null(storage.Read(Schema.lastException, null));
        Assert.StartsWith("Local storage 'lastException' load error: ", Assert.Single(_errors));
        Assert.False(new Preferences(path).HasKey("lastException"));
        Assert.Equal("Russian", Open().Read(Schema.language, null));
    }

    [Fact]
    public void TwoGamesSaveOneFileWithoutBreakingIt()
    {
        Enumerable.Range(0, 2).AsParallel().WithDegreeOfParallelism(2).ForAll(_ =>
        {
            Open().Write(Schema.loginToken, "token");
            for (var i = 0; i < 300; i++)
                new Preferences(path).Save();
        });
        Assert.Equal("token", Open().Read(Schema.loginToken, null));
        Assert.Equal([path, $"{path}.lock"], Directory.GetFiles(Path.GetDirectoryName(path)!).Order());
    }

    [Fact]
    public void EachOfTwoGamesSavesOnlyWhatItHasChangedAndSeesWhatTheOtherHas()
    {
        Open().Write(Schema.language, "Russian");
        var (first, second) = (Open(), Open());
        Assert.Equal("Russian", second.Read(Schema.language, null));
        first.Write(Schema.loginToken, "token");
        first.Remove(Schema.language);
        second.Write(Schema.attSeen, true);

        Assert.Equal("token", second.Read(Schema.loginToken, null));
        Assert.Equal(("token", null, true), (Open().Read(Schema.loginToken, null), Open().Read(Schema.language, null), Open().Read(Schema.attSeen, false)));
        second.Write(Schema.loginToken, "newer");
        Assert.Equal("newer", first.Read(Schema.loginToken, null));
    }

    [Fact]
    public void RemovedAndMissingValuesGiveTheDefault()
    {
        var storage = Open();
        storage.Remove(Schema.language);
        storage.Write(Schema.language, "Russian");
        storage.Remove(Schema.language);
        Assert.Equal("none", Open().Read(Schema.language, "none"));
        Assert.Equal("a_b", new MultiValue<int>(new Value<int>("a"), "b").key);
    }

    [Fact]
    public void AFailedSaveIsLoggedWithItsOwnCauseAndMadeUpForByTheNext()
    {
        var log = new StringWriter();
        using var listener = new TextWriterTraceListener(log);
        Trace.Listeners.Add(listener);
        var storage = Open();
        var file = Path.Combine(_folder, "data");
        File.WriteAllText(file, "a file where the folder should be");
        storage.Write(Schema.loginToken, "token");
        Trace.Listeners.Remove(listener);
        Assert.Contains($"{path} can't be saved: The file '{file}' already exists", log.ToString());
        Assert.Equal("token", storage.Read(Schema.loginToken, null));

        File.Delete(file);
        storage.Write(Schema.language, "Russian");
        Assert.Equal("token", Open().Read(Schema.loginToken, null));
    }

    [Fact]
    public void KillInTheMiddleOfASaveLosesNothing()
    {
        Open().Write(Schema.loginToken, "token");
        File.WriteAllText(path + ".new", "{\"loginToken\":\"tok");
        Assert.Equal("token", Open().Read(Schema.loginToken, null));
        Open().Write(Schema.language, "Russian");
        Assert.Equal("token", Open().Read(Schema.loginToken, null));
    }

    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0")]
    [InlineData("{\"loginToken\":\"tok")]
    public void DamagedFileDoesNotStopTheStart(string content)
    {
        Open().Write(Schema.loginToken, "token");
        File.WriteAllText(path, content);
        Assert.Null(Open().Read(Schema.loginToken, null));
        Open().Write(Schema.loginToken, "new");
        Assert.Equal("new", Open().Read(Schema.loginToken, null));
    }

    [Fact]
    public void OnlyTheUserCanReadTheFile()
    {
        Open().Write(Schema.loginToken, "token");
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));
    }

    private QuarnMobile.Storage.Storage Open() => new(new StashkeepStorageDriver(new Preferences(path), _errors.Add));
}
