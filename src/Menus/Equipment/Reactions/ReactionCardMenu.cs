using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Equipment.Reaction;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsDirectSale;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyClientState;

/// <summary>One emoji or phrase: in the deck, ready for it, for sale, or locked.</summary>
[Original("Prefabs/Menus/ReactionCardMenu")]
public sealed class ReactionCardMenu : ClosableMenu, IMenu<ReactionCardMenu.Context>
{
    private UiInputClickRegistrator _selectForDeckClickRegistrator;
    private LargeReactionWidget _reaction;
    private Text _title;
    private Text _description;
    private SceneObject _selectedStateRoot;
    private Text _lockReason;
    private DirectSaleProductWidget _directSaleWidget;

    public IClickRegistrator selectForDeckClickRegistrator => _selectForDeckClickRegistrator;
    public IClickRegistrator directSaleBuyButton => _directSaleWidget.clickRegistrator;

    public void Prepare(Context context)
    {
        var reaction = context.reactionView;
        var kindKey = reaction is EmojiView ? "ReactionEmoji" : "ReactionPhrase";
        _reaction.Fill(reaction);
        (_title.text, _description.text) = (Texts.Get(kindKey), Texts.Get(kindKey + "Info"));

        var shown = context.reactionsDeckView.ContainsReaction(reaction.reactionKey) ? _selectedStateRoot
            : reaction.isUnlocked ? _selectForDeckClickRegistrator.sceneObject
            : PrepareLocked(reaction.sourceView, context.directSaleProductView);
        foreach (var state in new[] { _selectedStateRoot, _selectForDeckClickRegistrator.sceneObject, _lockReason.sceneObject, _directSaleWidget.sceneObject })
            state.SetActive(state == shown);
    }

    public override void ShowExample()
    {
        Prepare(new(EquipmentExamples.emoji, new() { emojiSlots = [], phraseSlots = [] }, null));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Rare, Stack(New(out _reaction)).Height(400),
        Text("", DialogTitle).As(out _title),
        Text("", Message).As(out _description),
        Spacer(),
        Choices(
            SelectedLabel("ReactionInDeck").As(out _selectedStateRoot),
            Text("", Strong).As(out _lockReason),
            Button(Receive, "EquipmentSelect").Flex().As(out _selectForDeckClickRegistrator),
            New(out _directSaleWidget).Flex()));

    private SceneObject PrepareLocked(ReactionSourceView source, DirectSaleProductView? product)
    {
        switch (source.source)
        {
            case ReactionSource.Starter:
                throw new Exception("Starter reaction is always unlocked");
            case ReactionSource.DirectSale:
                _directSaleWidget.Prepare(product ?? throw new Exception("Missing DirectSale product for locked reaction"));
                return _directSaleWidget.sceneObject;
            case ReactionSource.Assistant or ReactionSource.Other:
                _lockReason.text = WithLock(source.lockReason);
                return _lockReason.sceneObject;
            default:
                throw new ArgumentOutOfRangeException(nameof(source));
        }
    }

    /// <param name="directSaleProductView">None if the reaction isn't on sale.</param>
    public sealed record Context(ReactionView reactionView, ReactionsDeckView reactionsDeckView, DirectSaleProductView? directSaleProductView);
}

/// <summary>The button that buys a reaction; its price is red while the player is short.</summary>
public sealed class DirectSaleProductWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private Text _priceText;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(DirectSaleProductView product)
    {
        _priceText.text = product.price switch
        {
            Views.Prices.HardCurrencyPriceView gems => CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, gems.amount),
            Views.Prices.SoftCurrencyPriceView chips => CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, chips.amount),
            _ => throw new ArgumentOutOfRangeException(nameof(product)),
        };
        _priceText.color = (product.enoughCurrency ? Palette.honeyInk : Palette.cherry.Darker(8)).ToColor();
    }

    protected override Node Build() => Button(Pay, "ReactionBuy", Text("", ButtonNumber).As(out _priceText)).As(out _clickRegistrator);
}
