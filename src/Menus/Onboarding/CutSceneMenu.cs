using System.Collections;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.CutScene;

/// <summary>Plays the film over everything else. A skip doesn't stop it, but jumps to its last moments.</summary>
[Original("Prefabs/Menus/CutSceneMenu")]
public sealed class CutSceneMenu : BaseMenu, IMenu<CutSceneMenu.Context>
{
    private CutScenePlayer _cutScenePlayer;
    private UiInputClickRegistrator _skipClickRegistrator;
    private Context _context;
    private AsyncOperation? _playing;

    public CutScenePlayer cutScenePlayer => _cutScenePlayer;
    public IClickRegistrator skipClickRegistrator => _skipClickRegistrator;

    public void Prepare(Context context)
    {
        _context = context;
        DisableSkipButton();
    }

    public IAsyncOperation Play()
    {
        if (_playing != null)
            throw new Exception("Coroutine already working");
        var playing = _playing = new AsyncOperation();
        StartProcedure(PlayProcess(playing));
        return playing;
    }

    public void Skip() => _cutScenePlayer.SetFrame(_context.skipCutSceneFrame);

    public void DisableSkipButton() => _skipClickRegistrator.sceneObject.SetActive(false);

    public override void ShowExample()
    {
        _cutScenePlayer.Play();
        _cutScenePlayer.SetFrame(400);
        base.ShowExample();
    }

    // the backdrop takes clicks and Escape, which would else reach the table that waits below
    protected override Node Build() => FadingOverlay(
        Clickable(Veil(1)).Style(LeadsBack).Sound(null!),
        New(out _cutScenePlayer).Fill().Style(ClickThrough),
        Button(OnDark, "OnboardingSkip").Width(220).Style(Closes).At(Anchor.BottomRight, -Space.Margin, Space.Margin).As(out _skipClickRegistrator));

    private IEnumerator PlayProcess(AsyncOperation playing)
    {
        _cutScenePlayer.Prepare();
        while (!_cutScenePlayer.isPrepared)
            yield return null;
        _cutScenePlayer.Play();
        while (_cutScenePlayer.isPlaying)
        {
            _skipClickRegistrator.sceneObject.SetActive(
                _cutScenePlayer.time >= _context.skipCutSceneButtonShowDelay && _cutScenePlayer.currentFrame < _context.skipCutSceneFrame);
            yield return null;
        }
        _playing = null;
        playing.SetFinished();
    }

    /// <param name="skipCutSceneButtonShowDelay">In seconds of the film.</param>
    public sealed record Context(float skipCutSceneButtonShowDelay, long skipCutSceneFrame);
}

/// <summary>The film stays hidden until it is played.</summary>
public sealed class CutScenePlayer : KelvoBehavior
{
    private FilmPlayer _videoPlayer;
    private IntroFilm _canvas;

    public bool isPrepared => _videoPlayer.isPrepared;
    public bool isPlaying => _videoPlayer.isPlaying;
    public long currentFrame => _videoPlayer.currentFrame;
    public double time => _videoPlayer.time;

    public void Prepare() => _videoPlayer.Prepare();

    public void Play()
    {
        _videoPlayer.Play();
        _canvas.sceneObject.SetActive(true);
    }

    public void Pause() => _videoPlayer.Pause();

    public void SetFrame(long frame) => _videoPlayer.currentFrame = (int)frame;

    protected override Node Build()
    {
        var player = Box(New(out _canvas).Fill().Active(false)).As(out _videoPlayer);
        _videoPlayer.clip = _canvas.clip;
        return player;
    }
}
