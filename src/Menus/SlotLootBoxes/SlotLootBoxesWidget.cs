using Art.Theme;
using Client.Ui.SlotLootBoxMenu;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Widgets.SlotLootBoxes;

public abstract record SlotViewContext;

public sealed record EmptySlotViewContext : SlotViewContext;

public abstract record FilledSlotViewContext(CanvasSkeleton lootBoxAnimationPrefab) : SlotViewContext;

public sealed record LockedSlotViewContext(CanvasSkeleton lootBoxAnimationPrefab, string clubText, TimeSpan unlockTimeLength)
    : FilledSlotViewContext(lootBoxAnimationPrefab);

public sealed record UnlockingSlotViewContext(CanvasSkeleton lootBoxAnimationPrefab, CountdownTimerContext unlockCountdownTimerContext, bool adsTimeSkipAvailable)
    : FilledSlotViewContext(lootBoxAnimationPrefab);

public sealed record UnlockedSlotViewContext(CanvasSkeleton lootBoxAnimationPrefab) : FilledSlotViewContext(lootBoxAnimationPrefab);

/// <summary>The lobby's row of won boxes.</summary>
public sealed class SlotLootBoxesWidget : KelvoBehavior
{
    private readonly List<SlotWidget> _slots = [];
    private SlotWidget _slotPrefab;

    public IReadOnlyList<SlotWidget> slots => _slots;

    public void Refresh(SlotViewContext[] slotViewContexts)
    {
        var hasUnlockingLootBoxes = slotViewContexts.Any(static context => context is UnlockingSlotViewContext);
        _slots.Clear();
        transform.ResizeGrid(_slotPrefab, slotViewContexts.Length, (slot, i) =>
        {
            slot.Refresh(slotViewContexts[i], hasUnlockingLootBoxes);
            _slots.Add(slot);
        });
    }

    protected override Node Build()
    {
        Original(out _slotPrefab);
        return Row().Spacing(Space.Row);
    }
}

public sealed class SlotWidget : KelvoBehavior
{
    private const float Width = 196;
    private const float Height = 176;

    private SceneObject _emptyStateGo;
    private SceneObject _lockedStateGo;
    private SceneObject _unlockingStateGo;
    private SceneObject _unlockedStateGo;
    private SceneObject _lockGo;
    private SceneObject _adsTimeSkipLabelGo;
    private SceneObject _noAdsLabelGo;
    private TimerWidget _unlockTimer;
    private Text _clubText;
    private SceneObject _hintGo;
    private Text _hintTimeText;
    private LootBoxStand _lootBoxView;
    private UiInputClickRegistrator _clickRegistrator;
    private SlotViewContext? _context;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public bool IsEmpty() => _context is EmptySlotViewContext;

    public void SetEmpty() => Refresh(new EmptySlotViewContext(), false);

    /// <summary>A locked box says how long it takes only while it could be started.</summary>
    public void Refresh(SlotViewContext context, bool hasUnlockingLootBoxes)
    {
        _context = context;
        _emptyStateGo.SetActive(context is EmptySlotViewContext);
        _lockedStateGo.SetActive(context is LockedSlotViewContext);
        _unlockingStateGo.SetActive(context is UnlockingSlotViewContext);
        _unlockedStateGo.SetActive(context is UnlockedSlotViewContext);
        _lockGo.SetActive(context is LockedSlotViewContext && hasUnlockingLootBoxes);
        _hintGo.SetActive(!hasUnlockingLootBoxes);
        _adsTimeSkipLabelGo.SetActive(context is UnlockingSlotViewContext { adsTimeSkipAvailable: true });
        _noAdsLabelGo.SetActive(context is UnlockingSlotViewContext { adsTimeSkipAvailable: false });
        _clickRegistrator.uiInputEventListener.enabled = context is FilledSlotViewContext;
        _lootBoxView.Show((context as FilledSlotViewContext)?.lootBoxAnimationPrefab);
        switch (context)
        {
            case LockedSlotViewContext locked:
                _clubText.text = locked.clubText;
                _hintTimeText.text = Texts.Of(locked.unlockTimeLength);
                break;
            case UnlockingSlotViewContext unlocking:
                _unlockTimer.Launch(unlocking.unlockCountdownTimerContext);
                break;
        }
    }

    protected override Node Build() => Clickable(Box(
        Face(Icon("chest empty", 92), Text("SlotEmpty", Small).Height(44)).As(out _emptyStateGo),
        Face(Column(Text("", Small).As(out _clubText), Timer(out _hintTimeText).As(out _hintGo)).Height(60)).As(out _lockedStateGo),
        Face(Column(Text("SlotUnlocking", Small), New(out _unlockTimer)).Height(60)).As(out _unlockingStateGo),
        Face(SmallButton(Receive, "SlotOpen").Width(Width - 2 * Space.Row).Style(ClickThrough))
            .Style(Paper, Ready).As(out _unlockedStateGo),
        New(out _lootBoxView).At(Anchor.Top, 0, Space.Row).Size(116, 116),
        Sign("lock sign", 30).At(Anchor.TopRight, -Space.Snug, -Space.Snug).As(out _lockGo),
        Icon("video", 48).At(Anchor.TopRight, -Space.Tiny, -Space.Tiny).As(out _adsTimeSkipLabelGo),
        Icon("key", 48).At(Anchor.TopRight, -Space.Tiny, -Space.Tiny).As(out _noAdsLabelGo)))
        .Size(Width, Height).As(out _clickRegistrator);

    private static Node Face(params Node[] content) => Column(content).On(new Hollow(Corner.Card)).Padding(0, Space.Snug).Align(Anchor.Bottom).Fill();
}
