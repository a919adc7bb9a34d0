using System.Diagnostics;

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
        File.WriteAllText(Path.Combine(_folder, "file"), "");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "lamplight.dll"), .. arguments])
        {
            WorkingDirectory = _folder,
            RedirectStandardError = true
        };
        using var game = Process.Start(start)!;
        var words = game.StandardError.ReadToEnd();
        game.WaitForExit();

        Assert.Equal(1, game.ExitCode);
        Assert.StartsWith($"The folder {Path.Combine(_folder, "file", "below")} can't be written to: ", words);
        Assert.Single(words.TrimEnd().Split('\n'));
    }
}
