using Art.Theme;
using Common.Core.Hud;
using Common.Core.Pve.Api;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

public sealed class SpendableBuffsWidget : KelvoBehavior
{
    private readonly Dictionary<BuffType, SpendableBuffWidget> _buffs = [];

    public SpendableBuffWidget GetBuffWidget(BuffType buffType) => _buffs[buffType];

    public void Prepare(IReadOnlyDictionary<BuffType, BaseView> views)
    {
        if (views.Count != _buffs.Count)
            throw new ArgumentException("Wrong buff contexts count");
        foreach (var (type, button) in _buffs)
            button.Prepare(views[type]);
    }

    protected override Node Build()
    {
        var row = Row(Many(BuffTypes.spendable.Count, out SpendableBuffWidget[] buttons)).Spacing(Space.Cards).Fit();
        foreach (var (type, button) in BuffTypes.spendable.Zip(buttons))
            _buffs[type] = button;
        return row;
    }
}

/// <summary>Its corner shows how many are left, that more can be bought, that it is free, or a lock.</summary>
public sealed class SpendableBuffWidget : KelvoBehavior
{
    private const float MarkSize = 38;
    private const float UnavailableAlpha = .35f;

    private UiInputClickRegistrator _clickRegistrator;
    private Surface _graphicCollider;
    private Node _picture;
    private Image _image;
    private Text _amountText;
    private SceneObject _amountGo;
    private SceneObject _plusGo;
    private SceneObject _infiniteGo;
    private SceneObject _lockerGo;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(BaseView view)
    {
        _image.sprite = view.icon;
        _picture.alpha = view.isAvailable ? 1 : UnavailableAlpha;
        _graphicCollider.raycastTarget = view.isAvailable;
        _amountText.text = $"{(view as RegularView)?.amount}";
        _amountGo.SetActive(view is RegularView { amount: > 0 });
        _plusGo.SetActive(view is RegularView { amount: < 1 });
        _infiniteGo.SetActive(view is InfiniteView { isAvailable: true });
        _lockerGo.SetActive(view is LockedView);
    }

    protected override Node Build() => Clickable(Box(
            Icon("booster blast hit", 62).At(Anchor.Center).As(out _image).As(out _picture),
            Mark(Palette.petrol.Lighter(4), Text("", SmallNumber).As(out _amountText)).As(out _amountGo),
            Mark(Palette.fern, Sign("plus", 24)).As(out _plusGo),
            Mark(Palette.coral, Sign("endless", 28)).As(out _infiniteGo),
            Icon("lock", MarkSize).At(Anchor.BottomRight, 8, -8).As(out _lockerGo)))
        .On(new MatchBody()).Size(MainMenu.StripHeight, MainMenu.StripHeight).As(out _graphicCollider).As(out _clickRegistrator);

    private static Node Mark(SKColor color, Node content)
        => Row(content).On(new Art.Theme.Badge(color)).Style(HudParts.Untouchable).At(Anchor.BottomRight, 12, -10).Size(MarkSize, MarkSize);
}
