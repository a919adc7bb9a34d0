using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Offers.CoreParametersBoostersOffer;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Reaction;
using Common.AvatarWidget;
using Common.DataTypes;
using Orvex;
using TextFormatting;
using static Orvex.Nodes;
using Sign = TextFormatting.Sign;

namespace Client.Ui.Offers.OffersConstructor.Widgets;

public abstract class FillableCurrencyGoodWidget<TView>(string icon, Currency currency) : FillableGoodWidget<TView>(icon, Sign.Plus) where TView : BaseGoodView
{
    public bool drawCurrencySprite { get; init; }

    protected void Show(long amount) => counter.SetCount(amount, drawCurrencySprite ? text => CurrencyHelpers.FormatPrice(currency, Position.Prefix, text) : null);
}

public sealed class FillableHardCurrencyGoodWidget() : FillableCurrencyGoodWidget<HardCurrencyGoodView>("gem", Currency.Hard)
{
    protected override void Fill(HardCurrencyGoodView view) => Show(view.delta);
}

public sealed class FillableSoftCurrencyGoodWidget() : FillableCurrencyGoodWidget<SoftCurrencyGoodView>("coin", Currency.Soft)
{
    protected override void Fill(SoftCurrencyGoodView view) => Show(view.delta);
}

public sealed class FillableAvatarGoodWidget() : FillableGoodWidget<AvatarGoodView>("help")
{
    private AvatarWidget _avatarImageWidget;

    protected override void Fill(AvatarGoodView view)
    {
        _avatarImageWidget.SetAvatar(view.avatarProvider);
        counter.SetCount(1);
    }

    protected override Node BuildOverIcon() => New(out _avatarImageWidget).Size(IconSize, IconSize);
}

public sealed class FillableAssistantEnergyTokensGoodWidget() : FillableGoodWidget<AssistantsEnergyTokensGoodView>("token energy")
{
    protected override void Fill(AssistantsEnergyTokensGoodView view) => counter.SetCount(view.count);
}

public sealed class FillableCoreParametersBoosterGoodWidget() : FillableGoodWidget<CoreParametersBoosterGoodView>("glove random")
{
    private BuffsWidget _buffsWidget;
    private BuffsWidget _buffsExtraWidget;

    /// <summary>They need a wide place.</summary>
    public bool showsBuffs { get; init; }

    protected override void Fill(CoreParametersBoosterGoodView view)
    {
        Show(view.boosterIcon, view.count);
        _buffsWidget.Fill(BuffsWidget.GetStates(view, isExtra: false));
        _buffsExtraWidget.Fill(BuffsWidget.GetStates(view, isExtra: true));
    }

    protected override Node BuildBelow() => Row(New(out _buffsWidget), New(out _buffsExtraWidget)).Spacing(Space.Tiny).Active(showsBuffs);
}

public sealed class FillableLootBoxGoodWidget() : FillableGoodWidget<LootBoxGoodView>("chest")
{
    protected override void Fill(LootBoxGoodView view) => Show(view.icon, 1);
}

public sealed class FillableLootBoxPackGoodWidget() : FillableGoodWidget<LootBoxPackGoodView>("chest")
{
    protected override void Fill(LootBoxPackGoodView view) => Show(view.lootBoxGoodView.icon, view.count);
}

public sealed class FillableAccountProgressGoodWidget() : FillableGoodWidget<AccountProgressGoodView>("experience", Sign.Plus)
{
    protected override void Fill(AccountProgressGoodView view) => counter.SetCount(view.experienceToAdd);
}

public sealed class FillableAssistantAdditionalEnergyGoodWidget() : FillableGoodWidget<AssistantAdditionalEnergyGoodView>("energy", Sign.Plus)
{
    protected override void Fill(AssistantAdditionalEnergyGoodView view) => counter.SetCount(view.energyCount);
}

public sealed class FillableAssistantGoodWidget() : FillableGoodWidget<AssistantGoodView>("friends")
{
    protected override void Fill(AssistantGoodView view) => Show(view.icon, view.name);
}

public sealed class FillableCueGoodWidget() : FillableGoodWidget<CueGoodView>("cue")
{
    protected override void Fill(CueGoodView view) => Show(view.cue.squareIcon, view.count);
}

public sealed class FillableCuesCollectionRankGoodWidget() : FillableGoodWidget<CuesCollectionRankGoodView>("shield")
{
    protected override void Fill(CuesCollectionRankGoodView view) => Show(view.avatarFrameIcon, view.avatarFrameNameLocalizedText);
}

public sealed class FillableEmojiGoodWidget() : FillableGoodWidget<EmojiGoodView>("reactions")
{
    protected override void Fill(EmojiGoodView view) => Show(view.emojiImage, 1);
}

public sealed class FillableEventsTokenGoodWidget() : FillableGoodWidget<EventsTokenGoodView>("ticket")
{
    public bool isPrepared { get; private set; }

    protected override void Fill(EventsTokenGoodView view)
    {
        Show(view.goodIconSprite, view.count);
        isPrepared = true;
    }
}

public sealed class FillablePhraseGoodWidget() : FillableGoodWidget<PhraseGoodView>("speech")
{
    protected override void Fill(PhraseGoodView view) => counter.SetRawText(view.phrase);
}

public sealed class FillableRandomCoreParametersBoosterGoodWidget() : FillableGoodWidget<RandomCoreParametersBoosterGoodView>("glove random")
{
    protected override void Fill(RandomCoreParametersBoosterGoodView view) => Show(view.bigBoosterIcon, view.count);
}

public sealed class FillableRandomCueGoodWidget(CueRarity cueRarity)
    : FillableGoodWidget<RandomCueGoodView>(cueRarity switch { CueRarity.Epic => "cards epic", CueRarity.Rare => "cards rare", _ => "cards common" })
{
    protected override void Fill(RandomCueGoodView view) => counter.SetCount(view.count);
}

public sealed class FillableSeasonTokenGoodWidget() : FillableGoodWidget<SeasonTokenGoodView>("star")
{
    protected override void Fill(SeasonTokenGoodView view) => counter.SetCount(view.count);
}

public sealed class FillableSpinWheelSeasonBonusActivationGoodWidget() : FillableGoodWidget<SpinWheelSeasonBonusActivationGoodView>("wheel", Sign.Plus)
{
    protected override void Fill(SpinWheelSeasonBonusActivationGoodView view) => counter.SetCount(view.bonusSpins);
}

/// <summary>All that a timed offer can be laid out with, for the gallery.</summary>
[Original("Gallery/FillableGoods")]
public sealed class FillableGoodSamples : KelvoBehavior, IExample
{
    private FillableGoodWidget[] _widgets;

    public void ShowExample()
    {
        BaseGoodView[] goods =
        [
            new CuesCollectionRankGoodView { avatarFrameIcon = Icons.Sprite("shield gold"), avatarFrameNameLocalizedText = "Gold frame" },
            new RandomCoreParametersBoosterGoodView { bigBoosterIcon = Icons.Sprite("glove random"), count = 2 },
            new RandomCueGoodView { count = 4 }, new SeasonTokenGoodView { count = 50 }, .. GoodExamples.promised,
        ];
        foreach (var widget in _widgets)
            widget.Fill(goods.First(widget.Shows));
    }

    protected override Node Build()
    {
        FillableGoodWidget[] kinds =
        [
            new FillableHardCurrencyGoodWidget { drawCurrencySprite = true }, new FillableSoftCurrencyGoodWidget(), new FillableAvatarGoodWidget(),
            new FillableAssistantEnergyTokensGoodWidget(), new FillableCoreParametersBoosterGoodWidget { showsBuffs = true }, new FillableLootBoxGoodWidget(),
            new FillableLootBoxPackGoodWidget(), new FillableAccountProgressGoodWidget(), new FillableAssistantAdditionalEnergyGoodWidget(),
            new FillableAssistantGoodWidget(), new FillableCueGoodWidget(), new FillableCuesCollectionRankGoodWidget(), new FillableEmojiGoodWidget(),
            new FillableEventsTokenGoodWidget(), new FillablePhraseGoodWidget(), new FillableRandomCoreParametersBoosterGoodWidget(),
            new FillableRandomCueGoodWidget(CueRarity.Rare), new FillableSeasonTokenGoodWidget(), new FillableSpinWheelSeasonBonusActivationGoodWidget(),
        ];
        return Grid(268, 220, 5, Many(kinds.Length, i => kinds[i], out _widgets)).Spacing(Space.Snug).At(Anchor.Center);
    }
}
