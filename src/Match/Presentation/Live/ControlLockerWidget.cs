using System.Numerics;
using Art.Theme;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>Takes all touches while the player can't play, and says so where the player tapped.</summary>
public sealed class ControlLockerWidget : KelvoBehavior, IControlLocker, IPointerDown
{
    private const float NoticeSize = 84;

    private TouchArea _raycastBlock;

    /// <summary>Where the notice may appear.</summary>
    private RectTransform _restricted;
    private RectTransform _restrictedView;
    private SimpleAnimationController _animationController;

    public event Action<PointerEvent>? onPointerDown;

    public void Prepare() => _animationController.SetNormalizedTimeWithStop(0);

    public void SetRayCastBlock(bool isActive) => _raycastBlock.raycastTarget = isActive;

    public void ShowRestrictedHint(Vector2 screenPos)
    {
        var area = _restricted.rect;
        _restrictedView.anchoredPosition = Vector2.Clamp(_restricted.ScreenToLocal(screenPos), area.min, area.max);
        _animationController.SetNormalizedTimeWithStop(0);
        _animationController.Play(1);
    }

    public void OnPointerDown(PointerEvent pointer) => onPointerDown?.Invoke(pointer);

    protected override Node Build() =>
        Box(
            Box(
                Row(Parts.Icon("time", 44)).On(new MatchBody()).Size(NoticeSize, NoticeSize).Style(HudParts.Untouchable).Alpha(0).As(out var notice)
                    .As(out _animationController).As(out _restrictedView))
            .Fill(NoticeSize / 2).As(out _restricted))
        .Fill().As(out _raycastBlock)
        .Style(_ => _animationController.Clip(.9f)
            .Track(alpha => notice.alpha = alpha, (0, 0), (.1f, 1), (.65f, 1), (.9f, 0))
            .Track(x => notice.rect.pivot = new(.5f + x, .5f), (0, 0), (.06f, .1f), (.14f, -.1f), (.22f, .05f), (.3f, 0)));
}
