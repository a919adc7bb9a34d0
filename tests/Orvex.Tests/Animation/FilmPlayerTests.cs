namespace Orvex;

public class FilmPlayerTests
{
    [Fact]
    public void ItRunsFromAnyFrameToTheEnd()
    {
        var engine = new Engine();
        var shown = -1f;
        var player = new SceneObject("film").AddComponent<FilmPlayer>();
        player.clip = new Clip("intro", 2).Track(value => shown = value, 0, 2, ease: Ease.Linear);
        var ends = 0;
        player.onEnded += () => ends++;
        player.Prepare();
        player.currentFrame = 45;
        Assert.Equal((1.5f, 45), (shown, player.currentFrame));
        engine.Step(.25f);
        Assert.Equal(1.5f, shown);
        player.Play();
        engine.Step(.25f);
        Assert.Equal(1.75f, shown, .001f);
        engine.Step(.5f);
        engine.Step(.5f);
        Assert.Equal((2, 1, false), (shown, ends, player.isPlaying));
    }
}
