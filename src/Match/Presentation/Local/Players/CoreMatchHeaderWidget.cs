using Common.Core.Pool8Match;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Players;

/// <summary>What the match is about.</summary>
public sealed class CoreMatchHeaderWidget : KelvoBehavior
{
    private CoreMatchBetWidget _coreMatchBetWidget;
    private WinStreakMatchHeaderWidget _winStreakMatchHeaderWidget;

    protected override Node Build() => Box(New(out _coreMatchBetWidget), New(out _winStreakMatchHeaderWidget));

    protected override void OnStarted()
    {
        var context = Billiard8Pool.instance.parameters.context.headerWidgetContext;
        _coreMatchBetWidget.sceneObject.SetActive(context is ClubMatchHeaderWidgetContext);
        _winStreakMatchHeaderWidget.sceneObject.SetActive(context is WinStreakMatchHeaderWidgetContext);
        switch (context)
        {
            case ClubMatchHeaderWidgetContext clubMatch:
                _coreMatchBetWidget.Fill(clubMatch.softCurrencyReward);
                break;
            case WinStreakMatchHeaderWidgetContext winStreak:
                _winStreakMatchHeaderWidget.Fill(winStreak.logo);
                break;
            default:
                throw new InvalidOperationException("Unhandled IHeaderWidgetContext");
        }
    }
}
