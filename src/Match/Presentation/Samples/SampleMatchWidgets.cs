using Art.Icons;
using Art.Table;
using Art.Theme;
using Common.Core.Common.Ui;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Pool8.UI;
using Common.Ui.Widgets;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Samples;

/// <summary>The widgets that the screens of all matches share, for the gallery.</summary>
[Original("Samples/MatchWidgets")]
public sealed class SampleMatchWidgets : KelvoBehavior, IExample
{
    private CueCardSelectorWidget _cueCard;
    private CueChargePanelWidget _chargePanel;
    private CueChargePanelWidget _unlimitedPanel;
    private CoreParametersBoosterCardInfoWidget _boosterCard;
    private CoreParametersBoosterCardInfoWidget _noBooster;
    private CoreParametersBoosterInfoWidget _boosterInfo;
    private CoreParametersBuffImpactWidget _impact;
    private ForceControlBoosterFrameWidget _frame;
    private OpenDeckWidget _openDeck;
    private LockableWidget _locked;
    private ProgressBarCounterAnimationWidget _counter;

    public void ShowExample()
    {
        _cueCard.Prepare(new CueCardSelectorWidget.Context
        {
            chargeContext = new CueCardSelectorWidget.Context.ChargeContext(),
            cueCardWidgetContext = Examples.cueCard,
        });
        _chargePanel.Prepare(new CueChargePanelWidget.Context
        {
            charge = new CueChargePanelWidget.Context.ConsumableCharge
            {
                consumableChargeWidgetContext = new ConsumableCueChargeWidget.Context
                {
                    currentChargesCount = 3, maxChargesCount = 10, isAutoChargeUp = true, chargeUpSoftCurrencyPrice = 250, isChargeUpButtonInteractable = true,
                },
            },
        });
        _unlimitedPanel.Prepare(new CueChargePanelWidget.Context { charge = new CueChargePanelWidget.Context.UnlimitedCharge() });
        _boosterCard.Prepare(Examples.boosterCard);
        _noBooster.Prepare(null);
        _boosterInfo.Prepare(new CoreParametersBoosterInfoWidget.Context
        {
            boosterIcon = Icons.Sprite("box violet"), buffsContexts = [Buff("energy"), Buff("compass")],
        });
        _impact.Prepare(new CoreParametersBuffImpactWidget.Context
        {
            buffIcon = Icons.Sprite("energy"), backgroundGradient = Examples.violet, impactValueText = "+12%",
        });
        _frame.Prepare(new ForceControlBoosterFrameWidget.Context { isEffectActive = true, frameGradient = Examples.violet });
        _openDeck.SetCue(Examples.cuePreview);
        _openDeck.Refresh(true);
        _locked.SetLocked(true);
        _counter.Fill(3, 5, 10);
        _counter.SetProgress(1);
    }

    protected override Node Build() => Box(
        Row(
            Column(New(out _cueCard), New(out _chargePanel), New(out _unlimitedPanel), ProgressBar(Palette.fern, 36, out ProgressBarWidget _)
                .Add(BarText(out _)).Width(400).As(out _counter))
            .Align(Anchor.TopLeft).Spacing(Space.Margin),
            Column(
                New(out _boosterCard), New(out _noBooster), New(out _boosterInfo),
                Row(New(out _impact), New(out _openDeck), Box(New(out _frame)).On(new MatchBody(30)).Size(84, 200)).Spacing(Space.Margin),
                Row(
                    Button(Start, "Play"), Row(Button(Start, "Play"), Icon("gem", 64)).Spacing(Space.Row).As(out _locked)).Spacing(Space.Row))
            .Align(Anchor.TopLeft).Spacing(Space.Margin))
        .Align(Anchor.TopLeft).Spacing(Space.Margin * 2).Fill(Space.Margin)).Fill().On(new Room());

    private static CoreParametersBuffInfoWidget.Context Buff(string icon) => new()
    {
        buffIcon = Icons.Sprite(icon), backgroundGradient = Examples.azure, level = 2,
    };
}
