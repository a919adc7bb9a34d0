using Common.Core.Common.Ui;
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pve.UI;

/// <summary>All messages of a level. Whoever shows one switches its object on before and off after it.</summary>
public sealed class MessagesWidget : KelvoBehavior
{
    private WinnerMessageWidget _winnerMessageWidget;
    private StreakMessageWidget _streakMessageWidget;
    private SmallMessageWidget _chargeUpSmallMessageWidget;
    private CueOutOfChargeMessageWidget _cueOutOfChargeMessageWidget;

    public WinnerMessageWidget winnerMessageWidget => _winnerMessageWidget;
    public StreakMessageWidget streakMessageWidget => _streakMessageWidget;
    public SmallMessageWidget chargeUpSmallMessageWidget => _chargeUpSmallMessageWidget;
    public CueOutOfChargeMessageWidget cueOutOfChargeMessageWidget => _cueOutOfChargeMessageWidget;

    public void Prepare()
    {
        _streakMessageWidget.Prepare();
        foreach (var message in new KelvoBehavior[] { _winnerMessageWidget, _streakMessageWidget, _chargeUpSmallMessageWidget, _cueOutOfChargeMessageWidget })
            message.sceneObject.SetActive(false);
    }

    protected override Node Build() => Box(
        HudParts.AroundTable(
            New(out _streakMessageWidget).Anchor(.5f, HudParts.TableMiddle, .5f, HudParts.TableMiddle),
            New(() => new("SmallMessageCueCharged"), out _chargeUpSmallMessageWidget).At(Anchor.Top, 0, -HudParts.SmallMessageTop),
            New(out _cueOutOfChargeMessageWidget).At(Anchor.Top, 0, -HudParts.SmallMessageTop)),
        New(out _winnerMessageWidget).Fill());
}
