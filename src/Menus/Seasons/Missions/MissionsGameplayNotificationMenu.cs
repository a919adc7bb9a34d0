/*
 * Drops a mission card in from above the top edge, lets its bar fill, keeps it for a moment and
 * lifts it out again. Prepare fills the card and parks it out of sight, so it belongs before each
 * ShowNotification. ShowProcess then runs the steps in turn, and two cancellation tokens decide
 * which of them are cut short. Undisturbed, a show takes 2.75 seconds, the pause at its end
 * included.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Roads;
using Common.CancellationToken;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.GuiElemetns;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>A mission's progress, which drops in over whatever screen is up and leaves again.</summary>
[Original("Prefabs/Menus/MissionsGameplayNotificationMenu")]
public sealed class MissionsGameplayNotificationMenu : BaseMenu, IMenu<MissionNotificationCardWidget.Context>
{
    private const float ShowSeconds = .4f;
    /// <summary>
    /// A share of the entrance: the first .2 of its .4 seconds play even if the card has already
    /// been dismissed.
    /// </summary>
    private const float MandatoryShowPart = .5f;
    private const float DisplaySeconds = 1.2f;
    private const float HideSeconds = .25f;
    private const float PauseSeconds = .2f;

    private MissionNotificationCardWidget _missionNotificationCardWidget;
    private UiInputClickRegistrator _clickRegistrator;
    private UiInputSwipeRegistrator _swipeRegistrator;
    /// <summary>
    /// The last show, kept so that a new one throws while it is unfinished. Once it has finished,
    /// the next may start.
    /// </summary>
    private IAsyncOperation? _show;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public IUiInputSwipeRegistrator swipeRegistrator => _swipeRegistrator;

    public void Prepare(MissionNotificationCardWidget.Context context)
    {
        _missionNotificationCardWidget.Fill(context, fillToTarget: false);
        // Puts the card above the edge, where the entrance begins.
        Lower(0);
    }

    /// <param name="dismissed">Cuts the entrance and the fill short, and saves the pause before the next card.</param>
    /// <param name="inTheWay">Ends the card's stay as well.</param>
    public IAsyncOperation ShowNotification(ICancellationToken dismissed, ICancellationToken inTheWay) => _show = _show is { isFinished: false }
        ? throw new Exception("Animation is already playing")
        : this.StartOperation(ShowProcess(new CancellationToken(dismissed, inTheWay), inTheWay));

    public override void ShowExample()
    {
        Prepare(SeasonExamples.notification);
        Lower(1);
    }

    protected override Node Build() => Overlay(
        Clickable(New(static () => new MissionNotificationCardWidget(560), out _missionNotificationCardWidget))
            .At(Anchor.Top).As(out _clickRegistrator).As(out _swipeRegistrator));

    /// <summary>
    /// The first token is cancelled by either cause, the second only by something in the way.
    /// Swapping them would let a mere dismissal end the stay too.
    /// </summary>
    private IEnumerator ShowProcess(CancellationToken cancellationToken, ICancellationToken inTheWay)
    {
        // Linear, because the callback compares the time with MandatoryShowPart and does the
        // easing itself; an eased value would reach that part at another moment.
        var entrance = new Tween(Ease.Linear);
        yield return entrance.Play(ShowSeconds, time =>
        {
            Lower(Ease.OutBack(time));
            if (time > MandatoryShowPart && cancellationToken.IsCancellationRequested())
                entrance.Stop();
        });
        // A cancelled fill still sets the bar to its end, so the card shows the right result
        // during its stay.
        yield return _missionNotificationCardWidget.PlayProgressFillAnimation(cancellationToken, 1).WaitFinishedProcess();
        yield return new Pace(inTheWay, inTheWay).Wait(DisplaySeconds);
        // Gets neither token, so the card also slides out when it was dismissed, and does not
        // vanish at once.
        yield return Pace.calm.Play(HideSeconds, value => Lower(1 - value), Ease.In);
        yield return new Pace(cancellationToken, cancellationToken).Wait(PauseSeconds);
    }

    /// <summary>Tall windows have room for it below the tabs.</summary>
    private void Lower(float part)
    {
        // The height beyond the reference size is used, but at most TabsRoom. A window no taller
        // than the reference puts the card right below the top panel.
        var top = TopPanelHeight + Math.Clamp(rect.size.Y - Canvas.ReferenceSize.Y, 0, TabsRoom);
        // At 0 the card lies its own height of 168 and a margin above the edge, at 1 it rests
        // below the panel. The value is not clamped, so an entrance that overshoots 1 dips a
        // little lower and comes back.
        _missionNotificationCardWidget.rect.anchoredPosition = new(0, float.Lerp(MissionNotificationCardWidget.Height + Space.Wide, -top, part));
    }
}
