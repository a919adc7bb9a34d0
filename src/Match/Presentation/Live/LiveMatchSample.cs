using Common.DataTypes;
using Orvex;
using QuarnMobile.AsyncOperation;
using static Common.Core.Pool8.UI.ITutorialHintsView;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

using CancellationToken = global::Common.CancellationToken.CancellationToken;

/// <summary>The live match in the moment after a foul, for the gallery.</summary>
[Original("Samples/LiveMatchFoul")]
internal sealed class LiveMatchSample : KelvoBehavior, IExample
{
    private MainMenu _menu;

    public void ShowExample()
    {
        Examples.AddTable(sceneObject);
        var context = Examples.CreateMatch(engine);
        (context.playerWidgetContext.needShowTimer, context.playerWidgetContext.isParticipantInfoLocked) = (false, true);
        (context.opponentPlayerWidgetContext.needShowTimer, context.opponentPlayerWidgetContext.isParticipantInfoLocked) = (true, false);
        context.opponentPlayerWidgetContext.turnTimeLeft = TimeSpan.FromSeconds(7);
        _menu.Prepare(context);
        _menu.opponentControlsAnimationController.SetNormalizedTimeWithStop(1);
        _menu.opponentCuePullInputView.SetCuePosition(new(0, -100, 0));
        _menu.tutorialHintsView.ShowHint(new MenuButtonHintContext());
        StartProcedure(_menu.opponentReactionShowerWidget.ShowReaction(new() { phraseContext = new() { localizedPhrase = "Oops!" } }));
        var message = _menu.messagesWidget.fallReasonMessageWidget;
        message.sceneObject.SetActive(true);
        StartProcedure(message.Show(FallReason.CueBallPocketed, hasPlayerBallInHand: true, new CancellationToken(), new AsyncOperation()));
    }

    protected override Node Build() => Box(New(out _menu).Fill()).Fill().With<Canvas>();
}
