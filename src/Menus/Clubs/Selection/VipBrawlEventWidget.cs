/*
 * Shows the VIP brawl as a poster in the club list, either locked behind a rating or open to play.
 * The context carries one of two state classes, and Fill turns the parts of the poster on or off
 * to match. SetDistance is separate from Fill and only deals with place, size and the look of the
 * button. The proxy keeps the latest context, so that the poster can be filled anew whenever it
 * comes into view.
 */
using System.Numerics;
using Art.Theme;
using Client.Ui.Views;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

public interface IVipBrawlEventWidget : IMatchEntryWidget
{
    IClickRegistrator playButton { get; }

    void Fill(VipBrawlEventWidget.Context context);
}

/// <summary>The poster of the VIP brawl, which stands between the clubs while the event runs.</summary>
[Original(PrefabPaths.VipBrawlEvent)]
public sealed class VipBrawlEventWidget : BaseMatchEntryWidget, IVipBrawlEventWidget, IExample
{
    private SceneObject _lockedGo;
    private UiInputClickRegistrator _playClickRegistrator;
    private ClubConditionWidget _ratingCondition;
    private TimerWidget _eventTimeLeft;
    private SceneObject _freePassBadge;
    private RectTransform _poster;
    private ButtonFace _playFace;

    public IClickRegistrator playButton => _playClickRegistrator;

    /// <summary>
    /// Can be called again on the same poster, as each part is set on or off every time. A
    /// LockedState with 1200 shows the lock row with that rating and hides the button, timer and
    /// badge.
    /// </summary>
    public void Fill(Context context)
    {
        // Null for a locked state, and the tests below lean on that: a null here turns off the
        // timer and the badge without a case of their own.
        var unlocked = context.state as Context.UnlockedState;
        _lockedGo.SetActive(unlocked == null);
        _playClickRegistrator.sceneObject.SetActive(unlocked != null);
        _eventTimeLeft.sceneObject.SetActive(unlocked?.eventTimeLeft != null);
        _freePassBadge.SetActive(unlocked is { hasFreePass: true });
        // A state that is null or of some third class matches neither branch and ends in the
        // exception, so a new state class needs a branch here.
        if (context.state is Context.LockedState locked)
            _ratingCondition.Prepare(locked.ratingToUnlock, false);
        else if (unlocked == null)
            throw new ArgumentOutOfRangeException(nameof(context));
        else if (unlocked.eventTimeLeft != null)
            _eventTimeLeft.Launch(unlocked.eventTimeLeft);
    }

    public override void SetDistance(float distance)
    {
        base.SetDistance(distance);
        // Scales the inner column and not the widget's own rect, which the base class moves. The
        // card therefore keeps its full size while the poster in it shrinks or grows.
        _poster.localScale = new(new Vector2(MatchEntryCard.GetScale(distance)), 1);
        // The sign is dropped, so both sides look alike: at -0.4 the button has the Start face, at
        // 0.5 or -1 it has OnDark.
        _playFace.kind = Math.Abs(distance) < .5f ? Start : OnDark;
    }

    public void ShowExample() => Fill(new Context
    {
        state = new Context.UnlockedState
        {
            eventTimeLeft = new() { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(30)) },
            hasFreePass = true,
        },
    });

    /// <summary>
    /// Assigns the fields that Fill and SetDistance use. The play button and the lock row follow
    /// each other in the column, but Fill shows only one of them at a time.
    /// </summary>
    protected override Node Build() => Box(
            Column(
                    Icon(Art.Events.EventLook.brawl.logo, 280),
                    Spacer(),
                    Text("VipBrawlEntryTitle", Title),
                    Text("VipBrawlEntryText", Body).Style(Centered),
                    New(static () => new TimerWidget(RowNumber), out _eventTimeLeft),
                    Spacer(),
                    BigButton(Start, "ClubPlay").Flex().As(out _playClickRegistrator).As(out _playFace),
                    Row(Icon("lock", 64), New(static () => new ClubConditionWidget("trophy", "ClubConditionPoints"), out _ratingCondition).Flex())
                        .Spacing(Space.Row).Flex().As(out _lockedGo),
                    Ribbon(Palette.fern, "VipBrawlEntryFreePass").As(out _freePassBadge))
                .On(new Poster(Palette.season, .5f, .27f, false, Corner.LargeCard)).Padding(Space.Padding, Space.Margin, Space.Padding, Space.Padding)
                .Spacing(Space.Snug).Fill().As(out _poster))
        .Size(MatchEntryCard.Width, MatchEntryCard.Height);

    public sealed class Context : BaseMatchEntryContext
    {
        public required BaseState state;

        public abstract class BaseState;

        public sealed class LockedState : BaseState
        {
            public int ratingToUnlock;
        }

        public sealed class UnlockedState : BaseState
        {
            /// <summary>
            /// Null hides the timer, and then nothing is launched.
            /// </summary>
            public CountdownTimerContext? eventTimeLeft;
            public bool hasFreePass;
        }
    }
}

public sealed class VipBrawlEventWidgetProxy : BaseMatchEntryWidgetProxy<VipBrawlEventWidget>, IVipBrawlEventWidget
{
    /// <summary>
    /// Not readonly, unlike in the club's proxy: Fill swaps the whole context instead of changing
    /// its members.
    /// </summary>
    private VipBrawlEventWidget.Context _context;

    public VipBrawlEventWidgetProxy(VipBrawlEventWidget.Context context, WidgetPool<MatchEntryContainerWidget> pool) : base(pool)
    {
        _context = context;
        playButton = Forward(static poster => poster.playButton);
    }

    public IClickRegistrator playButton { get; }

    protected override BaseMatchEntryContext entryContext => _context;

    public void Fill(VipBrawlEventWidget.Context context)
    {
        _context = context;
        // Out of view, storing the context is enough, because FillInternal reads entryContext when
        // a card arrives. In view, the poster keeps its distance, which Fill doesn't touch.
        typedWidget?.Fill(context);
    }
}
