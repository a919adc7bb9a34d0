using System.Numerics;
using Client.Core;
using Common.Core.Camera;
using Common.Core.Common.Ui;
using Common.Core.Components.CoreParametersBooster;
using Common.Core.Visualizers.Table;
using Common.DataTypes;
using Buff = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using CoreParametersBooster = Common.Core.Components.CoreParametersBooster;
using CueBall = Common.Core.Components.CueBall;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

/// <summary>The row of a participant's buffs that make the aiming lines longer, on that side's end of the table.</summary>
public sealed class PredictBuffsImpactCollectionContextFactory(int participantIndex,
    ControllingParticipant.IModel controllingParticipantModel, CoreParametersBooster.IModel coreParametersBoosterModel,
    CueBall.IModel cueBallModel, IBilliardCamera camera,
    CoreParametersBoosterBuffImpactCalculator coreParametersBoosterBuffImpactCalculator, ITable table)
{
    // from the table's lower corners, in radii of the cue ball on the screen
    private static readonly Vector2 _localParticipantScreenPositionOffset = new(8, 0.32f);
    private static readonly Vector2 _opponentParticipantScreenPositionOffset = new(-8, 0.32f);

    private readonly ScreenTable _screenTable = new(camera, table.walls);

    public CoreParametersBuffsImpactCollectionWidget.Context GetPredictBuffsImpactCollectionWidgetContext() => new()
    {
        positionOnTable = GetPositionOnTable(),
        buffImpactWidgetContexts = GetBuffImpactWidgetContexts(),
    };

    /// <summary>A buff does nothing while the other one plays.</summary>
    public string GetBuffImpactValueText(Buff buff) => BuffImpactText.Format(participantIndex == controllingParticipantModel.controllingIndex
        ? coreParametersBoosterBuffImpactCalculator.CalculateBuffImpact(buff)
        : 0);

    public Vector2 GetPositionOnTable()
    {
        var ball = cueBallModel.ball!;
        var radius = camera.GetScreenBallRadius(ball.radius, ball.viewTransform.position);
        var (leftUp, rightBottom) = _screenTable.GetWallsScreenBorder();
        return participantIndex == controllingParticipantModel.localPlayerIndex
            ? leftUp with { Y = rightBottom.Y } + radius * _localParticipantScreenPositionOffset
            : rightBottom + radius * _opponentParticipantScreenPositionOffset;
    }

    private CoreParametersBuffImpactWidget.Context[]? GetBuffImpactWidgetContexts() => coreParametersBoosterModel
        .GetBuffsByType(BoosterEffectImpactType.Predict)?.Select(CreateBuffWidgetContext).ToArray();

    private CoreParametersBuffImpactWidget.Context CreateBuffWidgetContext(Buff buff) => new()
    {
        buffIcon = buff.buffIcon,
        backgroundGradient = buff.backgroundGradient,
        impactValueText = GetBuffImpactValueText(buff),
    };
}

/// <summary>The percentages follow the aim.</summary>
public sealed class PredictBuffsImpactCollectionRefresher(
    ICoreParametersBuffsImpactCollectionWidget buffsImpactCollectionWidget, IModel coreParametersBoosterModel,
    PredictBuffsImpactCollectionContextFactory predictBuffsImpactCollectionFactory)
{
    private readonly Buff[] _buffs = coreParametersBoosterModel.GetBuffsByType(BoosterEffectImpactType.Predict) ?? [];

    public void Tick()
    {
        // the window may change
        if (_buffs.Length > 0)
            buffsImpactCollectionWidget.SetPosition(predictBuffsImpactCollectionFactory.GetPositionOnTable());
        for (var i = 0; i < _buffs.Length; i++)
            buffsImpactCollectionWidget.buffImpactWidgets[i].SetImpactValueText(predictBuffsImpactCollectionFactory.GetBuffImpactValueText(_buffs[i]));
    }
}
