using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using SkiaSharp;
using TextFormatting;
using static Client.Ui.Offers.OfferParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers
{
    /// <summary>A heap of one currency, and how much more that is than usual.</summary>
    public abstract class AmountOfferCardWidget(SKColor color, string heapIcon, string icon, string sloganKey)
        : SinglePriceOfferWidget(color), IOfferCard<AmountOfferCardWidget.Context>, IExample
    {
        private Text _rewardText;
        private Text _profitText;

        public void Prepare(Context context)
        {
            Show(context.terms);
            (_rewardText.text, _profitText.text) = (context.rewardText, context.profitText);
        }

        public void ShowExample() => Prepare(new(OfferExamples.terms, "26 000", "40% more"));

        protected override Node Build() => Showcase(
            Box(Thing(heapIcon, 420, 0, 50)),
            sloganKey,
            Column(Amount(icon, out _rewardText, Number with { size = 104 }), Tag(Palette.coral, Text("", ButtonNumber).As(out _profitText)).Height(60))
                .Spacing(Space.Cards).Style(Well));

        public sealed record Context(OfferTerms terms, string rewardText, string profitText);
    }

    namespace HardOffer
    {
        public sealed class OfferCardWidget() : AmountOfferCardWidget(Palette.season, "gems 6", "gem", "HardOfferSlogan");
    }

    namespace BankruptcyOffer
    {
        public sealed class OfferCardWidget() : AmountOfferCardWidget(OfferLooks.wine, "coins 6", "coin", "BankruptcyOfferSlogan");
    }

    namespace StarterPack
    {
        public sealed class OfferCardWidget() : SinglePriceOfferWidget(Palette.offer), IOfferCard<OfferCardWidget.Context>, IExample
        {
            private Text _hardCurrencyAmountText;
            private Text _energyTokensCountText;
            private Text _coreParametersBoostersCountText;
            private Text _spinWheelTicketsCountText;
            private Text _spinWheelPremiumTicketsCountText;

            public void Prepare(Context context)
            {
                Show(context.terms);
                _hardCurrencyAmountText.text = Shortening.Perform(context.hardCurrency);
                _energyTokensCountText.text = $"x{context.assistantEnergyCount}";
                _coreParametersBoostersCountText.text = $"x{context.coreParametersBoostersCount}";
                _spinWheelTicketsCountText.text = $"x{context.spinWheelTicketsCount}";
                _spinWheelPremiumTicketsCountText.text = $"x{context.spinWheelPremiumTicketsCount}";
            }

            public void ShowExample() => Prepare(new(OfferExamples.terms, 10, 5, 3, 2, 300));

            protected override Node Build() => Showcase(
                Box(
                    Thing("glove leather", 190, -110, 190, 18), Thing("token wheel paid", 170, 120, 185, -16), Thing("gift", 290, 0, 50),
                    Thing("gems 2", 190, -115, -85), Thing("token bullseye paid", 120, 130, -80)),
                "StarterPackSlogan",
                Column(
                    Row(Amount("gem", out _hardCurrencyAmountText, Number with { size = 84 })).Style(Well).Height(0).Flex(1, 1),
                    Row(
                        Tile("token energy", out _energyTokensCountText), Tile("glove leather", out _coreParametersBoostersCountText),
                        Tile("token bullseye paid", out _spinWheelTicketsCountText), Tile("token wheel paid", out _spinWheelPremiumTicketsCountText))
                        .Spacing(Space.Row))
                    .Stretch().Spacing(Space.Row));

            private static Node Tile(string icon, out Text count) =>
                Column(Icon(icon, 98), Text("", CardNumber).As(out count)).Style(Well).Spacing(Space.Tiny).Size(0, 184).Flex();

            /// <param name="spinWheelTicketsCount">Tokens for the bull's-eye, despite the name.</param>
            public sealed record Context(
                OfferTerms terms, int assistantEnergyCount, int coreParametersBoostersCount,
                int spinWheelTicketsCount, int spinWheelPremiumTicketsCount, long hardCurrency);
        }
    }

    namespace ProgressionOffer
    {
        public sealed class OfferCardWidget(SKColor color, string sloganKey) : SinglePriceOfferWidget(color), IOfferCard<OfferCardWidget.Context>, IExample
        {
            private CueImage _cueImage;
            private TextLocalization _cueCardsAmountLocalization;
            private SceneObject _unlimitedCueChargeGo;
            private GoodsListWidget _goodsListWidget;

            public void Prepare(Context context)
            {
                Show(context.terms);
                _cueImage.Show(context.cueReward.cue.icon);
                _cueCardsAmountLocalization.Format(context.cueReward.count, context.cueReward.name);
                _goodsListWidget.Prepare(context.additionalRewardGoodViews);
                _unlimitedCueChargeGo.SetActive(context.isCueChargeUnlimited);
            }

            public void ShowExample() =>
                Prepare(new(OfferExamples.terms, OfferExamples.Good<CueGoodView>(),
                    [OfferExamples.Good<HardCurrencyGoodView>(), OfferExamples.Good<LootBoxPackGoodView>()], true));

            protected override Node Build() => Showcase(
                Box(
                    New(static () => new CueImage(560, lean: 54), out _cueImage).At(Anchor.Center, 0, 50),
                    Tag(Palette.fern, Sign("endless", 32), Text("OfferEndlessCharge", SmallNumber))
                        .At(Anchor.TopLeft, Space.Padding, -Space.Margin).As(out _unlimitedCueChargeGo)),
                sloganKey,
                Column(
                    Row(Icon("cue", 72), Pattern("OfferCueCards", CardNumber, out _cueCardsAmountLocalization)).Spacing(Space.Row).Style(Well).Height(0).Flex(1, 1),
                    New(out _goodsListWidget)).Stretch().Spacing(Space.Row));

            public sealed record Context(OfferTerms terms, CueGoodView cueReward, IReadOnlyList<BaseGoodView> additionalRewardGoodViews, bool isCueChargeUnlimited);
        }

        /// <summary>What comes with the cue.</summary>
        public sealed class GoodsListWidget : KelvoBehavior
        {
            private UniversalGoodCardWidget _cardPrefab;

            public void Prepare(IReadOnlyList<BaseGoodView> goodViews) => rect.ResizeGrid(_cardPrefab, goodViews.Count, (card, i) => card.Fill(
                goodViews[i] is AvatarGoodView or HardCurrencyGoodView or SoftCurrencyGoodView or LootBoxPackGoodView or CueGoodView
                    ? goodViews[i]
                    : throw new Exception("Unhandled BaseGoodView type")));

            protected override Node Build()
            {
                Original(static () => new UniversalGoodCardWidget(.72f), out _cardPrefab);
                return Row().Spacing(Space.Row);
            }
        }
    }
}
