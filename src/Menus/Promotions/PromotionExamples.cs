using Art.Theme;
using Client.Ui.Offers;
using Client.Ui.Views;
using Client.Ui.Views.Promotions;
using Orvex;
using Ui.Templates;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Promotions;

/// <summary>Every banner in every state, for the gallery.</summary>
[Original("Gallery/Banners")]
public sealed class PromotionExamples : KelvoBehavior, IExample
{
    private Node _grid;

    public void ShowExample()
    {
        var time = new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(1830));
        var ground = new Poster(Palette.challenge).ToSprite();
        BasePromotionView?[] views =
        [
            new FirstIapGiftPromotionView(),
            new FirstIapGiftPromotionView { isReached = true },
            new ProgressionOfferPromotionView { offerBackground = OfferLooks.GetBanner("velvet"), timeLeftProvider = time },
            new CoreParametersBoostersOfferPromotionView { background = OfferLooks.GetBanner("midweek") },
            new SoftCurrencyAdPromotionView(),
            new StarterPackPromotionView { timeLeftProvider = time },
            new BankruptcyOfferPromotionView { timeLeftProvider = time },
            new HardOfferPromotionView { timeLeftProvider = time },
            new TimeOfferPromotionView { localizedKey = "WeekendOffer", sprite = OfferLooks.GetBanner("weekend"), timeLeftProvider = time },
            new FreeAttemptEyePromotionView(),
            new PaidAttemptEyePromotionView { tokensAmount = 3 },
            new WaitForRotationPromotionView { nextRotationTimeProvider = time },
            new FreeBasicWheelPromotionView(),
            new PremiumWheelPromotionView { ticketsCount = 2 },
            new WaitForRotationWheelPromotionView { nextRotationTimeProvider = time },
            new WinStreakPromotionView { winCountText = "Wins: 4/10", remainingStreak = 1, finishTimeProvider = time },
            new VipBrawlPromotionView { finishTimeProvider = time },
            null,
        ];
        foreach (var view in views)
        {
            _grid.Add(New(out EventsPromotionsLobbyWidget widget));
            widget.Prepare(view);
        }
    }

    protected override Node Build() => Grid(PosterWidth, PosterHeight, 6).Spacing(Space.Row).Align(Anchor.Center).Fill().On(new Room()).As(out _grid);
}
