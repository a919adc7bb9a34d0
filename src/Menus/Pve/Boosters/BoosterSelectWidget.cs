/*
 * Shows one booster of a fixed type and its state before a level. Build chooses the picture and
 * the name from the type, once; Refresh sets all that depends on the BoosterView, whose runtime
 * type is the state. A click changes nothing here: it goes out through clickRegistrator, and the
 * choice is seen only when a new view comes to Refresh.
 */
using Art.Theme;
using Client.Ui.Views.Pve.Boosters;
using Common.DataTypes.Pve;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Boosters;

/// <summary>A booster in a level's lobby: locked, to be chosen for a ticket, or free for a while.</summary>
public sealed class BoosterSelectWidget(PveMetaBoosterType type) : KelvoBehavior
{
    /// <summary>
    /// Static, so the widgets of all boosters share these two grounds and Refresh only swaps
    /// between them.
    /// </summary>
    private static readonly Ribbon _selected = new(Palette.fern.Mix(Palette.ivory, .72f), Corner.Hollow);
    private static readonly Hollow _notSelected = new(onPaper: true);

    private UiInputClickRegistrator _clickRegistrator;
    private CanvasGroup _group;
    private Surface _background;
    private Node _picture;
    private SceneObject _lockedBooster;
    private SceneObject _selectedIcon;
    private Text _amount;
    private TimerWidget _timerWidget;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>The key of its name; with "Info" at its end, of what it does.</summary>
    public static string GetNameKey(PveMetaBoosterType type) => $"Good{type}";

    public void Refresh(BoosterView view)
    {
        // A free period counts as selected without a flag of its own: tickets with selected false
        // give false, a free period gives true.
        var isSelected = view is FreePeriodBoosterView or TicketsBoosterView { selected: true };
        // Only a booster paid with tickets can be switched, so the other states let no clicks in.
        _group.blocksRaycasts = view is TicketsBoosterView;
        _picture.alpha = view is LockedBoosterView ? .3f : 1;
        _background.picture = isSelected ? _selected : _notSelected;
        _selectedIcon.SetActive(isSelected);
        _lockedBooster.SetActive(view is LockedBoosterView);
        _amount.sceneObject.SetActive(view is TicketsBoosterView);
        _timerWidget.sceneObject.SetActive(view is FreePeriodBoosterView);
        // Three tickets read "x3". In other states the old text stays, hidden with its object.
        if (view is TicketsBoosterView tickets)
            _amount.text = $"x{tickets.amount}";
        // Comes after the timer's object was switched on above.
        if (view is FreePeriodBoosterView free)
            _timerWidget.Launch(free.timeLeftProvider);
    }

    protected override Node Build() => Clickable(Column(
            _picture = Icon(type switch
            {
                PveMetaBoosterType.ExtraHits => "booster extra hits",
                PveMetaBoosterType.BallRemoval => "booster ball removal",
                _ => "booster extra accuracy"
            }, 104),
            Text(GetNameKey(type), Small).Style(Centered).Width(196),
            Row(Sign("lock sign", 30).As(out _lockedBooster), Text("", RowNumber).As(out _amount), New(out _timerWidget)).Height(36),
            Check().At(Anchor.TopRight, Space.Small, Space.Small).As(out _selectedIcon)))
        .On(_notSelected, true).Size(0, 204).Flex().As(out _clickRegistrator).As(out _group).As(out _background);
}
