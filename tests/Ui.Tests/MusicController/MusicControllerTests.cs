/*
 * Checks the music stack against a real controller and sound manager, run by a SoundStage. Pushes
 * and pops go through the Component, and the result is read from the audio sources that are
 * playing. Reading heard moves time on by 0.1 seconds, so each assertion also lets the last change
 * take effect.
 */
using Common.MusicController;
using QuarnMobile.SoundManager;
using Ui.Tests.SoundManager;

namespace Ui.Tests.MusicController;

using Controller = QuarnMobile.SoundManager.MusicController;

public sealed class MusicControllerTests : IDisposable
{
    private static readonly MusicContext _lobby = new("lobby", 1);
    private static readonly MusicContext _match = new("match", 1);

    /// <summary>
    /// With a fade time of 0, a track change is complete within the single step that heard makes; a
    /// longer fade would leave two tracks in the list.
    /// </summary>
    private readonly SoundStage _stage = new(stage => new SMConfig
    {
        musicUnits = [stage.Unit("lobby"), stage.Unit("match")],
        musicFadeTime = 0,
    });
    private readonly Controller _controller;
    private readonly Component _music;

    public MusicControllerTests()
    {
        _controller = new Controller(_stage.manager);
        _music = new Component(_controller);
    }

    private IEnumerable<(string, float)> heard
    {
        get
        {
            _stage.Pass(0.1f);
            return _stage.heard;
        }
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void TheMusicBelowComesBackAtItsOwnVolume()
    {
        var lobby = _music.Push(_lobby);
        _music.PushVolume(0.5f);
        Assert.Equal([("lobby", 0.5f)], heard);
        var match = _music.Push(_match);
        Assert.Equal([("match", 1)], heard);
        // Only the top entry may be popped: lobby still lies under match here.
        Assert.Throws<Exception>(() => _music.Pop(lobby));
        _music.Pop(match);
        Assert.Equal([("lobby", 0.5f)], heard);
        _music.PopVolume();
        Assert.Equal([("lobby", 1)], heard);
        _music.Pop(lobby);
        // A volume pushed with no music on the stack must not start anything.
        _music.PushVolume(0.5f);
        Assert.Empty(heard);
    }

    [Fact]
    public void TheSameMusicPlaysOn()
    {
        _music.Push(_lobby);
        var source = _stage.playing.Single();
        var quiet = _music.Push(_lobby with { volume = 0.5f });
        Assert.Equal([("lobby", 0.5f)], heard);
        _music.Pop(quiet);
        Assert.Equal([("lobby", 1)], heard);
        // The same source object proves that the track was not restarted, only its volume changed.
        Assert.Same(source, _stage.playing.Single());
    }

    [Fact]
    public void ItEndsInSilence()
    {
        _music.Push(_lobby);
        _music.Dispose();
        Assert.Throws<Exception>(_music.Dispose);
        _controller.Dispose();
        Assert.Empty(heard);
    }
}
