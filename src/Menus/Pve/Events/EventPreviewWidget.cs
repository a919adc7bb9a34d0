/*
 * Draws an event's poster with its timer, badge and a status that follows the event's state. A
 * derived poster calls BuildPoster in its Build, adding its own progress node, and later Fill to
 * set state, time and badge at once. PlayStateChangingAnimation moves an already filled poster to
 * a new state, and leaps only for certain changes. Both go through Show, which remembers the state
 * for the next comparison and switches the parts on and off.
 */
using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Views;
using Client.Ui.Views.Badges;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Events;

/// <summary>An event's poster on the home.</summary>
public abstract class EventPreviewWidget(SKColor color, string icon, string titleKey) : KelvoBehavior
{
    private readonly Clip _stateChange = new("state change", .6f);
    private UiInputClickRegistrator _clickRegistrator;
    private Node _icon;
    private TimerWidget _timerWidget;
    private SceneObject _lastChanceGo;
    private SceneObject _progressGo;
    private SceneObject _startGo;
    private SceneObject _claimGo;
    private SceneObject _finishedGo;
    private PveBadgeWidget _pveBadgeWidget;
    private State _currentInternalState;

    /// <summary>
    /// The values start at 1, so a poster that was never filled holds none of these states, and its
    /// first change can't count as a leap.
    /// </summary>
    public enum State
    {
        InProgress = 1,
        ReadyToClaim = 2,
        LastChance = 3,
        Finished = 4,
        ReadyToStart = 5,
    }

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    /// <summary>
    /// Exists only after BuildPoster has made the icon.
    /// </summary>
    public Transform flyingEffectFinishAnchor => _icon.rect;

    protected Node picture => _icon;

    /// <summary>A lost event has a last chance too, with nothing to claim in it.</summary>
    protected bool isLost { get; set; }

    protected void Fill(State state, IDynamicDataProvider<TimeSpan> timeLeft, BadgesCount badgesCount)
    {
        Show(state);
        _timerWidget.Launch(timeLeft);
        _pveBadgeWidget.SetBadge(badgesCount);
    }

    /// <summary>The poster leaps when a reward comes to wait, and when the waiting is over.</summary>
    protected IEnumerator PlayStateChangingAnimation(State state, ICancellationToken token)
    {
        // Has to be read before Show, which overwrites the remembered state. As this is an
        // iterator, nothing happens, not even the switch to the new state, until the caller starts
        // to run it.
        var change = (_currentInternalState, state);
        Show(state);
        // Going from InProgress to ReadyToClaim plays the sound and leaps. Going from ReadyToClaim
        // to Finished leaps in silence. A lost event that comes to its last chance changes its
        // look and stops at the break.
        if (!isLost && change is (State.InProgress, State.ReadyToClaim or State.LastChance))
            SoundsConfigContainer.PlayUi(sounds => sounds.treasureIslandsRewardSoundName);
        else if (change is not (State.ReadyToClaim or State.LastChance, State.Finished))
            yield break;
        yield return _stateChange.Play(token);
    }

    protected Node BuildPoster(Node progress, Node? beside = null)
    {
        var poster = Clickable(Poster(color,
                _icon = Icon(icon, 116).At(Anchor.TopRight, -Space.Row, -Space.Snug),
                beside,
                Row(New(out _timerWidget)).Height(30),
                Text(titleKey, PosterHeading),
                Stack(
                        progress.Flex().As(out _progressGo),
                        Status(Palette.coral, "PveEventStart").As(out _startGo),
                        Status(Palette.fern, "RewardClaim").Style(Ready).As(out _claimGo),
                        Status(Palette.petrol, "PveEventFinished").As(out _finishedGo))
                    .Stretch().Height(40).Flex(),
                Ribbon(Palette.coral, "PveEventLastChance").As(out _lastChanceGo),
                New(out _pveBadgeWidget)))
            .Spacing(Space.Tiny).Size(340, 248).As(out _clickRegistrator);
        // The scale goes 1, 1.08, .98 and back to 1 at .6, the full length of the clip, so the
        // poster ends at its normal size.
        _stateChange.Track(value => poster.Scale(value), (0, 1), (.2f, 1.08f), (.4f, .98f), (.6f, 1));
        return poster;
    }

    private static Node Status(SKColor color, string key) => Tag(color, Text(key, SmallNumber)).Height(40).Flex();

    /// <summary>
    /// Reads isLost, so a derived poster must set that before it calls Fill or plays a change.
    /// </summary>
    private void Show(State state)
    {
        _currentInternalState = state;
        _timerWidget.sceneObject.SetActive(state != State.Finished);
        _lastChanceGo.SetActive(state == State.LastChance);
        _progressGo.SetActive(state == State.InProgress);
        _startGo.SetActive(state == State.ReadyToStart);
        // LastChance shows the claim tag together with the ribbon. On a lost event the ribbon
        // stays, but the finished tag takes the place of the claim tag.
        _claimGo.SetActive(!isLost && state is State.ReadyToClaim or State.LastChance);
        _finishedGo.SetActive(isLost || state == State.Finished);
    }
}
