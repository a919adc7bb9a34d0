/*
 * Tests what a server makes of its folder and its content when it starts, and how stored records
 * are read back. Some tests damage or inspect the files that a TestServer has in its folder.
 * Another starts a second Server on a copy of the options with one wrong type, taken from the
 * nested ones at the end, and reads the message it fails with.
 */
using System.Text.Json;

namespace LocalServer.Tests;

public sealed class StartTests : IDisposable
{
    private readonly TestServer _test = new();

    private string path => Path.Combine(_test.folder, "server.db");

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(8192)]
    public void ADamagedDatabaseIsReportedAndLeftAsItIs(int place)
    {
        _test.Join();
        // Closes the file before it is overwritten. Restart and the test's own Dispose dispose
        // this server again, so it has to bear repeated calls.
        _test.server.Dispose();
        var bytes = File.ReadAllBytes(path);
        // With 0 the start of the file is overwritten; with 8192 the start stays whole and bytes
        // 8192 to 12287 are hit, so the file must be at least 12288 bytes long.
        Array.Fill(bytes, (byte)7, place, 4096);
        File.WriteAllBytes(path, bytes);

        Assert.StartsWith(path, Assert.Throws<StartException>(_test.Restart).Message);

        Assert.Equal(bytes, File.ReadAllBytes(path));
    }

    [Fact]
    public void OnlyTheUserCanReadTheDatabase()
    {
        _test.Join();
        // Unix file modes can't be read on Windows.
        if (OperatingSystem.IsWindows())
            return;
        foreach (var file in Directory.GetFiles(_test.folder))
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    [Theory]
    [InlineData(typeof(Absent), "assets/Server/Absent.json")]
    [InlineData(typeof(Misspelt), "assets/Server/StartingBalances.json", "'gems'")]
    [InlineData(typeof(Unsound), "assets/Server/StartingBalances.json", "chips < gems")]
    [InlineData(typeof(Unfitting), "Unfitting", "RateUs.IServer.SetWatched")]
    public void WhatIsWrongIsNamedAtTheStart(Type wrong, params string[] words)
    {
        // The copy replaces the list of extra types, so the wrong one is the only one in it.
        var message = Assert.ThrowsAny<Exception>(() => new Server(_test.server.options with { extraTypes = [wrong] })).Message;
        Assert.All(words, word => Assert.Contains(word, message));
    }

    [Fact]
    public void AStoredRecordComesBackAsItsOwnClass()
    {
        Wire.Matchmaking.BaseAvatar[] avatars = [new Wire.Matchmaking.MetaAvatar { avatarKey = "fox" }];
        // Written as an array of the base type, so the JSON itself has to tell which class to
        // make.
        var read = JsonSerializer.Deserialize<Wire.Matchmaking.BaseAvatar[]>(JsonSerializer.Serialize(avatars, Json.stored), Json.stored)!;
        Assert.Equal("fox", Assert.IsType<Wire.Matchmaking.MetaAvatar>(Assert.Single(read)).avatarKey);
    }

    [ContentFile("Server/Absent")]
    public sealed record Absent;

    [ContentFile("Server/StartingBalances")]
    public sealed record Misspelt(long chips);

    [ContentFile("Server/StartingBalances")]
    public sealed record Unsound(long chips, long gems) : IChecked
    {
        public void Check(Content content) => Content.Require(chips < gems);
    }

    public sealed class Unfitting : Feature, IServes<Wire.RateUs.IServer>;
}
