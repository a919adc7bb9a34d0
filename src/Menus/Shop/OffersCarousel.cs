using System.Collections;
using Client.Ui.Offers;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using static Orvex.Nodes;

namespace Client.Ui.ShopMenu.Offers;

/// <summary>An endless row made of three slots, each as wide as the view: the one that is left behind moves over to the other end.</summary>
public sealed class ScrollWidget : KelvoBehavior
{
    /// <summary>How far the current card has to go for its neighbour to take over.</summary>
    private const float SwitchDistance = .25f * BaseOfferCardWidget.Width;

    private const float StartCenteringScrollSpeed = 1200;
    private const float GlideSeconds = .35f;
    private const float ShowSeconds = .3f;

    private ScrollView _scrollView;
    private RectTransform _content;
    private SceneObject _raycastLockerGo;
    private SlotWidget[] _slots;
    private Procedure? _centeringProcessCo;
    private float _lastOffset;

    public SlotWidget leftSlotWidget => _slots[0];
    public SlotWidget currentSlotWidget => _slots[1];
    public SlotWidget rightSlotWidget => _slots[2];

    /// <summary>One more for each switch to the right neighbour, one less for each to the left.</summary>
    public int rotatedSlotsCount { get; private set; }

    private float pitch => rect.size.X;

    private float offset
    {
        get => _content.anchoredPosition.X;
        set => _content.anchoredPosition = new(value, 0);
    }

    public void Prepare()
    {
        // also takes it from under a finger
        _scrollView.enabled = false;
        StopCentering();
        _lastOffset = offset = 0;
        rotatedSlotsCount = 0;
        Arrange();
    }

    public void Fill(ISlotFiller? left, ISlotFiller current, ISlotFiller? right)
    {
        leftSlotWidget.Fill(left);
        currentSlotWidget.Fill(current);
        rightSlotWidget.Fill(right);
    }

    public void SetScrollEnable(bool isEnabled) => _scrollView.enabled = isEnabled;

    /// <summary>The count starts anew.</summary>
    public int TakeRotation()
    {
        (var taken, rotatedSlotsCount) = (rotatedSlotsCount, 0);
        return taken;
    }

    /// <summary>Glides to a neighbour, which is the current one afterwards.</summary>
    public IEnumerator Scroll(bool toLeft)
    {
        StopCentering();
        _raycastLockerGo.SetActive(true);
        Switch(toLeft ? -1 : 1);
        yield return Glide();
        _raycastLockerGo.SetActive(false);
    }

    /// <summary>For a card that has taken the place of another.</summary>
    public IEnumerator ShowCurrentSlotContent()
    {
        _raycastLockerGo.SetActive(true);
        yield return new Tween(Ease.Out).Play(ShowSeconds, currentSlotWidget.SetShown);
        _raycastLockerGo.SetActive(false);
    }

    protected override void OnDisabled() => StopCentering();

    protected override void OnUpdate()
    {
        if (_raycastLockerGo.activeSelf)
            return;
        if (_scrollView.isDragging)
            StopCentering();
        if (_centeringProcessCo != null)
            return;
        SwitchSlots();
        if (offset != 0 && !_scrollView.isDragging && Math.Abs(_scrollView.velocity.X) < StartCenteringScrollSpeed)
            _centeringProcessCo = StartProcedure(Center());
    }

    protected override void OnLateUpdate()
    {
        foreach (var (index, slot) in _slots.Index())
            slot.SetDistance(Math.Abs(index - 1 + offset / Math.Max(1, pitch)));
    }

    protected override Node Build()
    {
        var view = Box(Box(Many(3, out _slots)).Fill().As(out _content)).Fill().With<TouchArea>().As(out _scrollView);
        (_scrollView.content, _scrollView.vertical, _scrollView.movement, _scrollView.stopsOnPress) = (_content, false, ScrollMovement.Unrestricted, false);
        _scrollView.decelerationRate = .005f;
        return Box(view, Box().Fill().With<TouchArea>().Active(false).As(out _raycastLockerGo)).With<Mask>();
    }

    /// <summary>Only in the direction of the movement, or the jump after a switch would switch back.</summary>
    private void SwitchSlots()
    {
        var direction = Math.Sign(_lastOffset - offset);
        while (-direction * offset >= SwitchDistance)
            Switch(direction);
        _lastOffset = offset;
    }

    private void Switch(int direction)
    {
        _slots = direction > 0 ? [_slots[1], _slots[2], _slots[0]] : [_slots[2], _slots[0], _slots[1]];
        rotatedSlotsCount += direction;
        _scrollView.Shift(new(direction * pitch, 0));
        Arrange();
    }

    private void Arrange()
    {
        foreach (var (index, slot) in _slots.Index())
            (slot.rect.anchorMin, slot.rect.anchorMax) = (new(index - 1, 0), new(index, 1));
    }

    private IEnumerator Center()
    {
        yield return Glide();
        _centeringProcessCo = null;
    }

    private void StopCentering()
    {
        _centeringProcessCo?.Stop();
        _centeringProcessCo = null;
    }

    private IEnumerator Glide()
    {
        var from = offset;
        _scrollView.velocity = default;
        return new Tween(Ease.Out).Play(GlideSeconds, progress => _lastOffset = offset = from * (1 - progress));
    }
}

public sealed class SlotWidget : KelvoBehavior
{
    /// <summary>Parts of the view's width, between which a card fades on its way out.</summary>
    private const float FadeStart = .1f, FadeEnd = .9f;

    private const float CardScale = 1.14f;

    private CanvasGroup _fade;
    private CanvasGroup _show;

    public BaseOfferCardWidget? card { get; private set; }

    public void Fill(ISlotFiller? filler)
    {
        sceneObject.SetActive(filler != null);
        card = filler?.Fill(_show.sceneObject.rect);
    }

    internal void SetDistance(float distance) => _fade.alpha = 1 - Math.Clamp((distance - FadeStart) / (FadeEnd - FadeStart), 0, 1);

    internal void SetShown(float part)
    {
        _show.alpha = part;
        _show.sceneObject.rect.anchoredPosition = new(0, -24 * (1 - part));
    }

    protected override Node Build() => Box(Stack().Fill().Scale(CardScale).As(out _show)).Fill().As(out _fade);
}
