using Common.Core.Common.Ui;
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Messages;

/// <summary>Says whose turn it is, and which booster helps that player.</summary>
public sealed class BilliardTurnChangedMessageUi() : BilliardCoreMessageUi(MessageLook.Turn, Describe)
{
    private CoreParametersBoosterInfoWidget _coreParametersBoosterInfoWidget;

    public override void Setup(BilliardCoreMessage message)
    {
        base.Setup(message);
        var booster = ((BilliardTurnChangedCoreMessage)message).coreParametersBoosterInfoWidgetContext;
        _coreParametersBoosterInfoWidget.sceneObject.SetActive(booster != null);
        if (booster != null)
            _coreParametersBoosterInfoWidget.Prepare(booster);
    }

    protected override Node BuildBelowTitle() => Stack(New(out _coreParametersBoosterInfoWidget));

    private static MessageContent Describe(BilliardCoreMessage message)
    {
        var turn = (BilliardTurnChangedCoreMessage)message;
        var hasBooster = turn.coreParametersBoosterInfoWidgetContext != null;
        return Announcements.Turn(turn.isOpponentTurn, hasBooster) with { hasMore = hasBooster };
    }
}
