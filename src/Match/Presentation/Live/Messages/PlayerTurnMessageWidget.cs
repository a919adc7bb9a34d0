/*
 * Announces the next turn, with the booster of the player whose turn it is below the text. Prepare
 * fills one booster widget per side and remembers which sides have one. Show then picks the widget
 * for each turn, so it needs an earlier Prepare but no booster data of its own.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.Core.Hud;
using Orvex;
using QuarnMobile.AsyncOperation;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>Says whose turn it is, and which booster helps that player.</summary>
public sealed class PlayerTurnMessageWidget() : SkippableMessageWidget(MessageLook.Turn)
{
    private CoreParametersBoosterInfoWidget _playerCoreParametersBoosterInfoWidget;
    private CoreParametersBoosterInfoWidget _opponentCoreParametersBoosterInfoWidget;
    private bool _playerBoosterExists;
    private bool _opponentBoosterExists;

    public void Prepare(Context context)
    {
        // The overload without arguments is the base class's own reset.
        Prepare();
        _playerBoosterExists = Prepare(_playerCoreParametersBoosterInfoWidget, context.playerBoosterInfoWidgetContext);
        _opponentBoosterExists = Prepare(_opponentCoreParametersBoosterInfoWidget, context.opponentBoosterInfoWidgetContext);
    }

    public IEnumerator Show(bool isLocalPlayer, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
    {
        // At most one of the two is on. If only the local player has a booster, the opponent's
        // turn switches both off and hasMore becomes false.
        _playerCoreParametersBoosterInfoWidget.sceneObject.SetActive(isLocalPlayer && _playerBoosterExists);
        _opponentCoreParametersBoosterInfoWidget.sceneObject.SetActive(!isLocalPlayer && _opponentBoosterExists);
        var hasBooster = isLocalPlayer ? _playerBoosterExists : _opponentBoosterExists;
        // Turn takes the opposite flag, hence the negation. The with expression changes a copy,
        // not the announcement that Turn returned.
        return Show(Announcements.Turn(!isLocalPlayer, hasBooster) with { hasMore = hasBooster }, cancellationToken, asyncOperation);
    }

    /// <summary>
    /// Both widgets share one place, which works because Show never has both on.
    /// </summary>
    protected override Node BuildMore() =>
        Stack(New(out _playerCoreParametersBoosterInfoWidget), New(out _opponentCoreParametersBoosterInfoWidget));

    /// <summary>
    /// Returns whether there is a booster. On null the widget keeps its old contents, and the
    /// stored false keeps it hidden.
    /// </summary>
    private static bool Prepare(CoreParametersBoosterInfoWidget widget, CoreParametersBoosterInfoWidget.Context? context)
    {
        if (context != null)
            widget.Prepare(context);
        return context != null;
    }

    public class Context
    {
        /// <summary>None without a booster.</summary>
        public CoreParametersBoosterInfoWidget.Context? playerBoosterInfoWidgetContext;
        public CoreParametersBoosterInfoWidget.Context? opponentBoosterInfoWidgetContext;
    }
}
