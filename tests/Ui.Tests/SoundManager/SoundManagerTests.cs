/*
 * Tests the sound manager from starting a sound to releasing its clip: limits, delays, presets,
 * pausing, banks, music fades and saved mutes. Each test gets its own SoundStage, whose clips last
 * one second and whose time moves only through Pass. Asserts read either the returned sound or the
 * sources that are playing. The small limits in the config decide many of the expected results, so
 * changing one shifts the numbers in several tests.
 */
using Orvex;
using QuarnMobile.SoundManager;

namespace Ui.Tests.SoundManager;

public sealed class SoundManagerTests : IDisposable
{
    private readonly SoundStage _stage = new(stage => new SMConfig
    {
        soundUnits = [stage.Unit("ball", 0.5f), stage.Unit("cue"), stage.Unit("knock 1"), stage.Unit("knock 2")],
        soundVariationsPresets = [new("knock", [stage.Unit("knock 1"), stage.Unit("knock 2")])],
        musicUnits = [stage.Unit("lobby", 0.8f), stage.Unit("match")],
        soundBanks = new() { banks = [new("table", [stage.Unit("ball"), stage.Unit("cue")])] },
        musicFadeTime = 2,
        minVolume = -80,
        audioMixer = CreateMixer(),
        maxSources = 6,
        maxSameSoundSources = 4,
        periodInSeconds = 0.1f,
        maxSameSoundSourcesForPeriod = 2,
    });

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void OnlySoManyOfOneSoundStartTogether()
    {
        // Two starts of one sound are allowed within 0.1 seconds, so the third is refused; cue has
        // a count of its own.
        Assert.Equal([true, true, false], Play("ball", "ball", "ball"));
        Assert.Equal([true], Play("cue"));
        // Longer than the period, so the first two no longer block a start, though they are still
        // playing.
        _stage.Pass(0.2f);
        Assert.Equal([true, true, false], Play("ball", "ball", "ball"));
        _stage.Pass(0.2f);
        // four of the same are heard
        Assert.Equal([false], Play("ball"));
    }

    [Fact]
    public void ASoundWhoseDelayStillRunsCountsAsStartedWithTheNext()
    {
        _stage.manager.PlaySound("ball", 3);
        _stage.manager.PlaySound("ball", 3);
        // Starts are compared by the time they are due. A sound due at 2 is refused because of the
        // two due later at 3, while at 3.5 those lie further back than the period.
        Assert.False(_stage.manager.PlaySound("ball", 2).isValid);
        Assert.True(_stage.manager.PlaySound("ball", 3.5f).isValid);
    }

    [Fact]
    public void AStoppedSoundHoldsItsPlaceUntilItIsReleased()
    {
        // Six sounds use up the six sources, with no more than two of a name at once.
        var sounds = new[] { "ball", "ball", "cue", "cue", "knock", "knock" }.Select(name => _stage.manager.PlaySoundUi(name, 0)).ToArray();
        var finished = 0;
        sounds[0].onSoundFinished += () => finished++;
        sounds[0].Stop();
        // Stop alone does not free the source; that happens in the next Pass, which also raises
        // onSoundFinished.
        Assert.Equal([false], Play("knock 1"));
        _stage.Pass(0.2f);
        Assert.Equal((1, false), (finished, sounds[0].isValid));
        Assert.Equal([true], Play("knock 1"));
        _stage.manager.Dispose();
        Assert.Equal((1, false), (finished, sounds[1].isValid));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("nothing")]
    public void WhatCantBePlayedCanBeHandledAllTheSame(string? name)
    {
        // A sound that cannot be played still comes back as an object, so callers can chain
        // without a null check.
        var sound = _stage.manager.PlaySound(name, 0).SetVolume(0.5f).SetPitch(2).SetLooped(true);
        sound.Stop();
        Assert.Equal((false, false), (sound.isValid, sound.IsValidAndFinished()));
        _stage.Pass(1);
        Assert.Empty(_stage.heard);
    }

    [Fact]
    public void APresetPlaysOneOfItsSoundsUnderItsOwnName()
    {
        var clips = new HashSet<string>();
        // With even odds, the chance that 20 draws miss one of the two clips is about 1 in
        // 500,000.
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal("knock", _stage.manager.PlaySound("knock", 0).name);
            clips.Add(_stage.heard.Single().clip);
            _stage.Pass(0);
            // Longer than a clip, so the source is free and Single holds in the next round.
            _stage.Pass(1.5f);
        }
        Assert.Equal(["knock 1", "knock 2"], clips.Order());
    }

    [Fact]
    public void AStandstillOfTheGamePausesItsSoundsButNotTheInterface()
    {
        var game = _stage.manager.PlaySound("ball", 0).SetVolume(0.5f);
        var menu = _stage.manager.PlaySoundUi("cue", 0);
        // The unit's volume of 0.5 times the 0.5 set on the sound.
        Assert.Contains(("ball", 0.25f), _stage.heard);
        _stage.Pass(0.1f);
        _stage.engine.frame.timeScale = 0.05f;
        _stage.manager.Update();
        // An explicit UnPause must not wake the game's sounds while the time scale is still this
        // low.
        _stage.manager.UnPause();
        _stage.Pass(0.1f);
        _stage.Pass(2);
        // Over two seconds have passed, so the one-second menu sound is gone, while the game's
        // sound has been held. At a scale of 0.1 it runs on and ends.
        Assert.Equal((true, false), (game.isValid, menu.isValid));
        _stage.engine.frame.timeScale = 0.1f;
        _stage.manager.Update();
        _stage.Pass(0.1f);
        _stage.Pass(2);
        Assert.False(game.isValid);
    }

    [Fact]
    public void ABankAndAPlayingSoundBothKeepAClip()
    {
        _stage.manager.LoadSoundBank("table");
        _stage.manager.LoadSoundBank("table");
        var sound = _stage.manager.PlaySound("ball", 0).SetLooped(true);
        // One unload undoes both loads. It frees cue, but ball stays loaded for as long as the
        // looped sound uses it.
        _stage.manager.UnloadSoundBank("table");
        _stage.Pass(5);
        Assert.Equal((true, false), (_stage.IsLoaded("ball"), _stage.IsLoaded("cue")));
        sound.Stop();
        _stage.Pass(0.1f);
        Assert.False(_stage.IsLoaded("ball"));
    }

    [Fact]
    public void MusicFadesFromOneTrackToTheNext()
    {
        _stage.manager.PlayMusic("lobby");
        _stage.Pass(1);
        _stage.manager.PlayMusic("lobby");
        // Halfway through a fade of two seconds, lobby is at half of its 0.8. Asking for the same
        // track again has not restarted it.
        Assert.Equal([("lobby", 0.4f)], _stage.heard);
        _stage.Pass(1);
        _stage.manager.PlayMusic("match");
        _stage.Pass(0.5f);
        // After a quarter of the fade, lobby is at 0.8 * 0.75 and match at 0.25.
        Assert.Equal([("lobby", 0.6f), ("match", 0.25f)], _stage.heard);
        // back again: the old track goes on fading while it starts anew
        _stage.manager.PlayMusic("lobby");
        _stage.Pass(0.5f);
        // The old lobby is down to 0.8 * 0.5, match falls from 0.25 by a quarter to 0.1875,
        // rounded to 0.188, and the new lobby has risen to 0.8 * 0.25.
        Assert.Equal([("lobby", 0.4f), ("match", 0.188f), ("lobby", 0.2f)], _stage.heard);
        // An unknown name starts nothing but still fades out what is playing.
        _stage.manager.PlayMusic("nothing");
        _stage.Pass(2);
        _stage.Pass(0.1f);
        Assert.Empty(_stage.heard);
    }

    [Fact]
    public void MutesLastUntilTheNextStart()
    {
        var changes = 0;
        _stage.manager.onMusicMuteChanged += () => changes++;
        _stage.manager.SetMusicMuted(false);
        _stage.manager.SetMusicMuted(true);
        _stage.manager.SetSoundMuted(true);
        _stage.manager.SetSoundMuted(false);
        // The music event comes with both music calls and with neither of the sound calls.
        Assert.Equal(2, changes);
        // New settings over the same file read what was saved, as the next start would.
        var settings = new SMSettings(_stage.preferences);
        Assert.Equal((true, false), (settings.musicMuted, settings.soundMuted));
    }

    private static AudioMixer CreateMixer()
    {
        var mixer = new AudioMixer();
        mixer.AddGroup("Music", parameter: "MusicVolume");
        mixer.AddGroup("Sound", parameter: "SoundVolume");
        return mixer;
    }

    /// <summary>
    /// ToArray makes the calls happen here, once each and in order; a lazy query would play the
    /// sounds anew each time it was read.
    /// </summary>
    private IEnumerable<bool> Play(params string[] names) => names.Select(name => _stage.manager.PlaySoundUi(name, 0).isValid).ToArray();
}
