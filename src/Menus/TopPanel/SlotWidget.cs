using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyTopMenu;

/// <summary>A place in the top panel. It slides in from above while its neighbours make room.</summary>
public abstract class SlotWidget : KelvoBehavior
{
    private const float Seconds = .24f;
    private const float Rise = 48;

    private PingPongAnimationController _animationController;
    private UiInputClickRegistrator _clickRegistrator;
    private bool _isWanted;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>In its place, and no longer moving.</summary>
    public bool isShown => _isWanted && _animationController.normalizedTime >= 1;

    public void Show() => Slide(true);

    public void Hide() => Slide(false);

    protected virtual void Jump(bool isWanted)
    {
        sceneObject.SetActive(_isWanted = isWanted);
        _animationController.SetNormalizedTimeWithStop(isWanted ? 1 : 0);
    }

    protected override void OnLateUpdate()
    {
        if (!_isWanted && _animationController.normalizedTime <= 0)
            sceneObject.SetActive(false);
    }

    /// <param name="width">Without one it takes the room that it is given.</param>
    protected Node Slot(Node content, float? width)
    {
        var inside = Box(content).Fill();
        var slot = Box(inside).As(out _animationController);
        content.As(out _clickRegistrator);
        var clip = _animationController.Clip(Seconds)
            .Track(value => inside.alpha = value, 0, 1, Seconds / 3, ease: Ease.Linear)
            .Track(value => inside.rect.anchoredPosition = new(0, value), Rise, 0, ease: Ease.Out);
        if (width is { } full)
        {
            content.At(Anchor.Left).Width(full);
            clip.Track(value => slot.Width(value), 0, full + Space.Row);
            slot.Width(full + Space.Row);
        }
        return slot;
    }

    private void Slide(bool isWanted)
    {
        if (_isWanted == isWanted)
            return;
        _isWanted = isWanted;
        sceneObject.SetActive(true);
        _animationController.Play(isWanted);
    }
}

public abstract class SlotWidget<TContent> : SlotWidget where TContent : class
{
    /// <summary>There or gone at once, as the panel opens.</summary>
    public void Prepare(TContent? content)
    {
        Jump(content != null);
        if (content != null)
            Fill(content);
    }

    public abstract void Fill(TContent content);
}

/// <summary>A hollow with an icon at its left, to which rewards fly.</summary>
public abstract class CounterSlotWidget<TContent> : SlotWidget<TContent> where TContent : class
{
    protected const float Height = 60;

    private const float PlusSize = 44;

    private static readonly Curve _plusScale = new((0, 0), (.16f, 1.12f), (.26f, 1));

    private RectTransform _fxAnchor;
    private Node _counter;
    private PingPongAnimationController _plusAnimation;

    public Transform fxAnchor => _fxAnchor;

    /// <summary>An inactive counter takes no clicks and has no plus.</summary>
    protected void SetButtonActive(bool isActive)
    {
        _counter.With<CanvasGroup>(group => group.blocksRaycasts = isActive);
        if (_plusAnimation is { isPlaying: true })
            _plusAnimation.Stop();
        _plusAnimation?.Play(isActive);
    }

    protected override void Jump(bool isWanted)
    {
        base.Jump(isWanted);
        _plusAnimation?.SetNormalizedTimeWithStop(isWanted ? 1 : 0);
    }

    protected Node Counter(string icon, float width, params Node?[] content) => Slot(
        Clickable(Row(Icon(icon, Height).As(out _fxAnchor), Group(content)))
            .On(new Hollow(Height / 2)).Padding(0, 0, Space.Small, 0).Spacing(Space.Small).Align(Anchor.Left).Height(Height).As(out _counter),
        width);

    /// <summary>The way to more of it. The whole counter is its button.</summary>
    protected Node Plus()
    {
        var plus = Row(Sign("plus", 22)).On(Art.Theme.Badge.possible).Size(PlusSize, PlusSize).At(Anchor.Right);
        var room = Box(plus).Size(PlusSize, PlusSize).As(out _plusAnimation);
        _plusAnimation.Clip(.26f).Track(value => plus.Scale(value), _plusScale).Track(value => room.Width(value), 0, PlusSize);
        return room;
    }
}
