using System.Collections;
using Art.Icons;
using Art.Theme;
using Common.Core.Pve.Api;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.MenuSystem;
using SkelmoAnimationsLibrary.Pve.Core;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>Sells a pack of a buff that has run out.</summary>
[Original("Prefabs/Menus/Pve/Match/BuffPurchaseApplyMenu")]
public sealed class BuffPurchaseApplyMenu : BaseMenu, IMenu<BuffPurchaseApplyMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundCloseClickRegistrator;
    private Image _icon;
    private Text _packCount;
    private Text _buffName;
    private Text _description;
    private GemPaymentWidget _payment;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator backgroundCloseClickRegistrator => _backgroundCloseClickRegistrator;
    public IUiInputClickRegistrator purchaseClickRegistrator => _payment.clickRegistrator;

    public void Prepare(Context context)
    {
        var view = context.spendableBuffView;
        _icon.sprite = view.icon;
        _packCount.text = $"x{view.buyPackCount}";
        _buffName.text = view.buffName;
        _description.text = Texts.Get($"LevelUse{context.buffType}");
        _payment.Prepare(view.hardCurrencyPrice, context.hardCurrencyAmount);
    }

    public override void ShowExample()
    {
        Prepare(new Context(BuffType.BlastHit, new(true, "Blast", Icons.Sprite("booster blast hit"), 0, 5, 3), 2));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Rare,
        LevelParts.Thing(Icon("booster blast hit", 220).As(out _icon), out _packCount), out _closeClickRegistrator, out _backgroundCloseClickRegistrator,
        Text("", DialogTitle).As(out _buffName),
        Text("", Message).As(out _description),
        New(() => new GemPaymentWidget("LevelBuy"), out _payment));

    /// <param name="hardCurrencyAmount">What the player has.</param>
    public sealed record Context(BuffType buffType, RegularView spendableBuffView, long hardCurrencyAmount);
}

/// <summary>Says what a buff will do before it is spent.</summary>
[Original("Prefabs/Menus/Pve/Match/PveCoreSpendableApproveMenu")]
public sealed class PveCoreSpendableApproveMenu : ClosableMenu, IMenu<PveCoreSpendableApproveMenu.Context>
{
    private const float PictureSize = 260;

    private UiInputClickRegistrator _useClickRegistrator;
    private Image _icon;
    private ReverseAnimationWidget _reverseAnimationWidget;
    private Text _buffName;
    private Text _description;

    public IUiInputClickRegistrator useClickRegistrator => _useClickRegistrator;

    public void Prepare(Context context)
    {
        _icon.sprite = context.view.icon;
        _icon.sceneObject.SetActive(context.buffType != BuffType.ReverseStep);
        _reverseAnimationWidget.sceneObject.SetActive(context.buffType == BuffType.ReverseStep);
        _buffName.text = context.view.buffName;
        _description.text = Texts.Get($"LevelUse{context.buffType}");
    }

    public IEnumerator PlayReverseAnimation() => _reverseAnimationWidget.PlayReverseAnimation();

    public override void ShowExample()
    {
        Prepare(new Context(BuffType.ReverseStep, new InfiniteView(true, "Take back", Icons.Sprite("booster reverse step"))));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Rare,
        Stack(Icon("booster blast hit", PictureSize).As(out _icon), New(() => new ReverseAnimationWidget(PictureSize), out _reverseAnimationWidget)).Padding(Space.Wide),
        Text("", DialogTitle).As(out _buffName),
        Text("", Message).As(out _description),
        Buttons(BigButton(Start, "LevelUse").As(out _useClickRegistrator)));

    public sealed record Context(BuffType buffType, BaseView view);
}

/// <summary>A clock that runs backward.</summary>
public sealed class ReverseAnimationWidget(float size) : KelvoBehavior
{
    private CanvasSkeleton _skeleton;

    public IEnumerator PlayReverseAnimation() => _skeleton.Play(ConsumableClock.Rotate, loop: false, trackIndex: 0).WaitFinished();

    protected override Node Build()
    {
        var (hour, minute) = (Hand(.2f, 14).Turn(60), Hand(.29f, 10).Turn(-60));
        var clock = Box(Icon("clock face", size).At(Anchor.Center), hour, minute, Icon("coin", size * .11f).At(Anchor.Center)).Size(size, size).As(out _skeleton);
        _skeleton.Add(ConsumableClock.Rotate.value, .9f)
            .Track(turn => hour.Turn(turn), 60, 60 + 360)
            .Track(turn => minute.Turn(turn), -60, -60 + 3 * 360);
        return clock;
    }

    private Node Hand(float length, float width) => Box().At(Anchor.Center).With<ShapeGraphic>(hand =>
    {
        hand.shape = new RoundedRectangle(new(-width / 2, 0, width, length * size), width / 2);
        hand.color = Palette.ink.ToColor();
    });
}
