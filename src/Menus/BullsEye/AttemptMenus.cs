/*
 * Shows the screens around a bull's-eye attempt: a menu button over the table, a dialog that names
 * the tokens a forfeit costs, and two notices that present a won reward. Build creates the nodes
 * and stores the parts that change, along with the click registrators, in fields through out
 * arguments. Prepare then writes a context into those fields, so it needs a menu that is already
 * built. What a click leads to is left to whoever holds the registrators.
 */
using Art.Icons;
using Art.Table.Hud;
using Art.Theme;
using Client.Core.Forfeits;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.BullsEyeCore;

/// <summary>Lies over the table during an attempt.</summary>
[Original("Prefabs/Menus/BullsEye/BullsEyeAttemptMenu")]
public sealed class BullsEyeAttemptMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _settingClickRegistrator;

    public IClickRegistrator settingClickRegistrator => _settingClickRegistrator;

    /// <summary>
    /// Empty because the interface asks for it, while nothing in this menu depends on a context.
    /// </summary>
    public void Prepare() { }

    protected override Node Build() =>
        FadingOverlay(HudParts.AroundTable(HudParts.Button(MatchButton.menu, 72).Style(LeadsBack).At(Anchor.TopLeft, 52, -38).As(out _settingClickRegistrator)));
}

[Original("Prefabs/Menus/BullsEye/BullsEyeForfeitMenu")]
public sealed class BullsEyeForfeitMenu : ClosableMenu, IMenu<BullsEyeForfeitMenu.Context>
{
    private UiInputClickRegistrator _confirmClickRegistrator;
    private Image _tokenIcon;
    private Text _tokensLoseText;

    public IClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    /// <summary>
    /// Writes into the icon box and the empty text that Build left in the row of losses.
    /// </summary>
    public void Prepare(Context context) => (_tokenIcon.sprite, _tokensLoseText.text) = (context.tokenIcon, context.tokensLoseAmount);

    public override void ShowExample()
    {
        // Filled before the base call, so that the example opens with its icon and amount in
        // place.
        Prepare(new(Icons.Sprite("token bullseye paid"), "1"));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(760,
        Text("BullsEyeForfeitTitle", DialogTitle),
        Text("BullsEyeForfeitText", Message),
        ForfeitParts.Losses(Row(Box().Size(72, 72).As(out _tokenIcon), Text("", ForfeitParts.Loss).As(out _tokensLoseText)).Spacing(Space.Snug)),
        ForfeitParts.Choice(out _confirmClickRegistrator));

    /// <summary>
    /// The amount comes as finished text and is shown unchanged, so the caller formats the number.
    /// </summary>
    public sealed record Context(Sprite tokenIcon, string tokensLoseAmount);
}

/// <summary>A won reward; the only way out is to take it.</summary>
/// <param name="key">With which the keys of its title and text begin.</param>
public abstract class BaseCollectMenu(string key) : BaseMenu, IMenu<BaseCollectMenu.Context>
{
    private UiInputClickRegistrator _collectClickRegistrator;
    /// <summary>
    /// The stack around the reward card. Build gives it a neutral picture, which Prepare replaces.
    /// </summary>
    private Surface _panel;
    private UniversalGoodCardWidget _rewardPreviewWidget;

    public IClickRegistrator collectClickRegistrator => _collectClickRegistrator;

    /// <summary>
    /// The colour behind the reward tells where it was won: fern for a free table, cherry for a
    /// paid one.
    /// </summary>
    public void Prepare(Context context)
    {
        _panel.picture = new PictureField(context.isFree ? Palette.fern : Palette.cherry, true, Corner.Row);
        _rewardPreviewWidget.Fill(context.goodView);
    }

    public override void ShowExample()
    {
        Prepare(new(Goods.GoodExamples.lootBox, isFree: true));
        base.ShowExample();
    }

    /// <summary>
    /// The key "BullsEyeReward" leads to the texts BullsEyeRewardTitle and BullsEyeRewardText, so a
    /// new subclass needs both entries for its own key.
    /// </summary>
    protected override Node Build() => Notice(
        Stack(New(out _rewardPreviewWidget)).On(new PictureField(Palette.dailyRack, true, Corner.Row)).Padding(0, Space.Margin).As(out _panel),
        key + "Title",
        Text(key + "Text", Message),
        Buttons(BigButton(Receive, "RewardClaim").Style(Closes).As(out _collectClickRegistrator)));

    /// <param name="isFree">It was won on a free table.</param>
    public sealed record Context(BaseGoodView goodView, bool isFree);
}

[Original("Prefabs/Menus/BullsEye/BullsEyeCollectRewardsMenu")]
public sealed class BullsEyeCollectRewardsMenu() : BaseCollectMenu("BullsEyeReward");

[Original("Prefabs/Menus/BullsEye/BullsEyeDeferredRewardsMenu")]
public sealed class BullsEyeDeferredRewardsMenu() : BaseCollectMenu("BullsEyeDeferred");
