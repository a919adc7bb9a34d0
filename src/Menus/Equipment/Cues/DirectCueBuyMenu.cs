/*
 * Offers the cards of one cue for gems, a fixed number per purchase. Prepare hands the cue and the
 * rank bonuses to ShowCue, then fills in what belongs to the offer: price, cards per purchase,
 * what is left and the time to the next refresh. The purchase isn't made here; the owner listens
 * to the button through buyCardClickRegistrator.
 */
using Client.Ui.Equipment;
using Client.Ui.Views;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyClientState;

/// <summary>The cards of one cue for gems, as many as the shop has left of them.</summary>
[Original("Prefabs/Menus/DirectCueBuyMenu")]
public sealed class DirectCueBuyMenu : BaseCueCardMenu<CueParametersWithOutUpgradeWidget>, IMenu<DirectCueBuyMenu.Context>
{
    private UiInputClickRegistrator _buyCardClickRegistrator;
    private HardCurrencyPriceWidget _buyCardPriceWidget;
    private TimerWidget _timerWidget;
    private TextLocalization _cardsText;
    private TextLocalization _cardsLeftText;
    private GraphicColorModifier _compareButtonGraphicColorModifier;

    public IClickRegistrator buyCardClickRegistrator => _buyCardClickRegistrator;

    public void Prepare(Context context)
    {
        ShowCue(context.cue, context.rankBonusesView);
        // Set on each Prepare, so that a value left from an earlier showing doesn't stay on the
        // compare button.
        _compareButtonGraphicColorModifier.SetValue(1);
        _buyCardPriceWidget.SetPriceWithFormat(new() { amount = context.price });
        _cardsText.Format(context.cardsPerStep);
        _cardsLeftText.Format(Shortening.Perform(context.stepsLeftCount));
        // Takes the provider itself rather than one reading of it, so the timer has a source to
        // ask again.
        _timerWidget.Launch(context.timeToRefreshProvider);
    }

    public override void ShowExample()
    {
        // Here 12 gems buy 5 cards, 3 purchases are left, and the 312 minutes to the refresh are 5
        // hours and 12 minutes.
        Prepare(new(EquipmentExamples.cue, new() { force = 4 }, 12, 5, 3, new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(312))));
        base.ShowExample();
    }

    protected override Node Build() => CueDialog(
        CompareButton().As(out _compareButtonGraphicColorModifier),
        Spacer(),
        Column(Pattern("CueCardsLeft", Strong, out _cardsLeftText), New(out _timerWidget)).Align(Anchor.Right),
        Pattern("ShopCueCards", RowNumber, out _cardsText),
        Button(Pay, "CueBuyCard", New(out _buyCardPriceWidget)).As(out _buyCardClickRegistrator));

    /// <param name="price">Of one purchase, which brings <paramref name="cardsPerStep"/> cards, in gems.</param>
    public sealed record Context(Cue cue, RankBonusesView rankBonusesView, long price, int cardsPerStep, int stepsLeftCount,
        IDynamicDataProvider<TimeSpan> timeToRefreshProvider);
}
