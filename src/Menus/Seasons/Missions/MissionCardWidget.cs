/*
 * Shows missions as cards that can be swapped, locked behind a pass or still unknown. Both public
 * Fill methods of the card end in the private one, which sets the flags for clicks and swaps and
 * puts the card back to rest. The proxy stands for a card that may have no widget at the moment:
 * it keeps the view and the swap state itself and applies them again in FillInternal. Goals reads
 * the numbers of a goal for the cards here and for the notification cards.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.MathHelpers;
using QuarnMobile.Ui.PooledScroll;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>A mission, or the place of one that is still to come.</summary>
/// <param name="isOnPaper">In a dialog it has a dark ground of its own.</param>
public sealed class MissionCardWidget(bool isOnPaper) : KelvoBehavior
{
    public const float Width = 560;
    public const float Height = 232;
    public const float DimmedAlpha = .35f;

    private Node _body;
    private SceneObject _passGo;
    private SceneObject _passLabel;
    private SceneObject _lockedByPassGo;
    private SceneObject _knownGo;
    private SceneObject _unknownGo;
    private SceneObject _swapIcon;
    private SceneObject _clubGo;
    private Image _image;
    private Text _clubText;
    private Text _descriptionText;
    private Text _progressText;
    private Text _tokensText;
    private ProgressBarWidget _progressBarWidget;
    private UiInputClickRegistrator _clickRegistrator;
    private UiInputEventListener _eventListener;
    private UntitledToolTipSetup _toolTipSetup;
    /// <summary>
    /// Both flags are kept from the last fill, so that SetSwapStateActive can decide later without
    /// the view.
    /// </summary>
    private bool _isClickable;
    private bool _swapAvailable;

    public MissionCardWidget() : this(false)
    {
    }

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public UntitledToolTipSetup toolTipSetup => _toolTipSetup;

    public void Fill(MissionView view)
    {
        var (current, target) = Goals.Read(view.goal);
        (_descriptionText.text, _image.sprite, _clubText.text) = (view.localizedDescription, view.icon, $"{view.clubNumber}");
        // A mission without a club hides the ball, and its picture is replaced only when there is
        // a number to take the colour from.
        _clubGo.SetActive(view.clubNumber != null);
        if (view.clubNumber is { } club)
            _clubGo.GetComponent<Surface>()!.picture = new BallMark(Palette.Ball(club));
        _progressText.text = NumberHelpers.FormatFractionalNumber(current, target);
        _progressBarWidget.SetFilling(view.goal.normalizedProgress);
        Fill(isKnown: true, view.isPass, view.lockedByPass, view.offersPass, view.tokens, view.swapAvailable);
    }

    public void Fill(MissionDummyView view) => Fill(isKnown: false, view.isPass, view.lockedByPass, view.offersPass, view.tokens, swapAvailable: false);

    /// <summary>A card answers the pointer only where a click does something.</summary>
    public void SetSwapStateActive(bool value)
    {
        // While swapping, a card with a swap shows the sign and listens, and one without is dimmed
        // to .35 and deaf. Outside it, no card is dimmed and _isClickable alone decides.
        _swapIcon.SetActive(value && _swapAvailable);
        // The pass label and the swap sign share the top right corner, so one gives way to the
        // other.
        _passLabel.SetActive(!_swapIcon.activeSelf);
        _body.alpha = value && !_swapAvailable ? DimmedAlpha : 1;
        _eventListener.enabled = value ? _swapAvailable : _isClickable;
    }

    /// <param name="height">From 1 down to 0, where it is seen edge-on.</param>
    public void Tilt(float height) => _body.rect.localScale = new(1, height, 1);

    /// <summary>
    /// The known and the unknown row lie in the same place, and Fill shows one of them. The swap
    /// sign stands beside _body and not in it, so dimming and tilting leave it alone. The lock and
    /// the label are inside _passGo and vanish with it.
    /// </summary>
    protected override Node Build() => Clickable(Box(
            Column(
                    Stack(
                        Row(Stack(Box().Size(104, 104).As(out _image), Ball(Palette.azure, 46, out _clubText).At(Anchor.BottomRight, Space.Small, 0).As(out _clubGo)),
                            Text("", Strong).With<Text>(text => text.wraps = true).Width(0).Flex().As(out _descriptionText)).Spacing(Space.Cards).As(out _knownGo),
                        Row(Stack(Sign("help", 56)).On(new Hollow(52)).Size(104, 104), Text("MissionUnknown", Body).Width(0).Flex())
                            .Spacing(Space.Cards).As(out _unknownGo))
                        .Stretch().Flex(1, 1),
                    Row(ProgressBar(Palette.honey, 20, out _progressBarWidget).Flex(), Text("", SmallNumber).As(out _progressText),
                        Amount("star", out _tokensText, RowNumber))
                        .Spacing(Space.Cards).Flex(),
                    Box(Price(Icon("lock", 30).As(out _lockedByPassGo), Text("MissionPass", SmallNumber)).Height(36).At(Anchor.TopRight, -Space.Snug, -Space.Snug).As(out _passLabel))
                        .On(new Rim(Palette.brass)).Fill().As(out _passGo))
                .On(isOnPaper ? new Panel(Palette.petrol) : new Glass(Corner.Card, .1f)).Padding(Space.Cards).Spacing(Space.Snug).Fill().As(out _body),
            Row(Sign("swap", 34)).On(new Badge(Palette.coral)).At(Anchor.TopRight, Space.Small, Space.Small).Size(60, 60).Style(Ready).With<Popping>().As(out _swapIcon)))
        .Size(Width, Height).As(out _clickRegistrator).As(out _eventListener).WithToolTip(Direction.Up, "MissionUnknownToolTip", out _toolTipSetup);

    /// <summary>
    /// A click does something when the pass is offered, or when the mission is unknown and not
    /// locked. So a known mission without an offer does not react, nor does a locked unknown one
    /// without it.
    /// </summary>
    private void Fill(bool isKnown, bool isPass, bool lockedByPass, bool offersPass, int tokens, bool swapAvailable)
    {
        (_isClickable, _swapAvailable, _tokensText.text) = (offersPass || !isKnown && !lockedByPass, swapAvailable, $"{tokens}");
        _knownGo.SetActive(isKnown);
        _unknownGo.SetActive(!isKnown);
        _progressText.sceneObject.SetActive(isKnown);
        // A placeholder has no progress of its own, and the bar would still show that of the
        // mission the card had before.
        if (!isKnown)
            _progressBarWidget.SetFilling(0);
        _passGo.SetActive(isPass);
        _lockedByPassGo.SetActive(lockedByPass);
        // Comes after the flags are set, since it reads them. Tilt then stands the card upright in
        // case it was left in the middle of a turn.
        SetSwapStateActive(false);
        Tilt(1);
    }
}

/// <summary>A card of a pool, seen or not. It has one of the two views.</summary>
public sealed class MissionCardWidgetProxy(WidgetPool<MissionCardWidget> pool, MissionView? view, MissionDummyView? dummyView)
    : ClickableWidgetProxy<MissionCardWidget>(pool)
{
    /// <summary>
    /// The first half takes .22 seconds and the second twice that, so a full turn lasts .66.
    /// </summary>
    private const float HalfTurnSeconds = .22f;

    /// <summary>
    /// Kept here because there may be no widget to hold it; FillInternal passes it on to the next
    /// one.
    /// </summary>
    private bool _swapStateActive;

    /// <summary>
    /// The initializer reads the constructor parameter, but the methods see this property, and so
    /// the new mission after a swap.
    /// </summary>
    public MissionView? view { get; private set; } = view;
    /// <summary>
    /// Relies on one of the two views being given: without a mission the dummy must be there.
    /// </summary>
    public bool lockedByPass => view?.lockedByPass ?? dummyView!.lockedByPass;
    public IClickRegistrator clickRegistrator => field ??= Follow(static card => card.clickRegistrator);

    public void SetSwapStateActive(bool value)
    {
        _swapStateActive = value;
        widget?.SetSwapStateActive(value);
    }

    /// <summary>Turns the card over. Out of sight it takes no time.</summary>
    public IEnumerator SwapMission(MissionView newMissionView)
    {
        // The widget is asked for again at each step, because the card may go out of sight during
        // the turn.
        if (widget != null)
            yield return Pace.calm.Play(HalfTurnSeconds, value => widget?.Tilt(1 - value), Ease.In);
        // Stored even without a widget, so that a card filled later shows the new mission. With
        // one, the content changes while the card is edge-on.
        view = newMissionView;
        widget?.Fill(view);
        if (widget != null)
            yield return Pace.calm.Play(2 * HalfTurnSeconds, value => widget?.Tilt(value), Ease.OutBack);
    }

    protected override void FillInternal(MissionCardWidget card)
    {
        if (view != null)
            card.Fill(view);
        else
            card.Fill(dummyView ?? throw new Exception("No matching view found"));
        // Must follow the fill, which switches the swap state off.
        card.SetSwapStateActive(_swapStateActive);
    }
}

public static class Goals
{
    /// <summary>
    /// Narrow goals are widened, so callers handle long only: an int goal at 3 of 10 gives (3, 10).
    /// Any other kind of goal throws.
    /// </summary>
    public static (long current, long target) Read(IGoal goal) => goal switch
    {
        IGoal<int> narrow => (narrow.currentValue, narrow.targetValue),
        IGoal<long> wide => (wide.currentValue, wide.targetValue),
        _ => throw new ArgumentOutOfRangeException(nameof(goal))
    };
}
