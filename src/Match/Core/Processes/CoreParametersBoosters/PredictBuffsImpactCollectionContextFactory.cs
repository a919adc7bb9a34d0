using System.Numerics;
using Common.Core.Camera;
using Common.Core.Common.Ui;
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

    public CoreParametersBuffsImpactCollectionWidget.Context GetPredictBuffsImpactCollectionWidgetContext() => new()
    {
        positionOnTable = GetPositionOnTable(),
        buffImpactWidgetContexts = GetBuffImpactWidgetContexts(),
    };

    public string GetBuffImpactValueText(Buff buff) =>
        BuffImpactText.Format(coreParametersBoosterBuffImpactCalculator.CalculateBuffImpact(buff));

    private Vector2 GetPositionOnTable()
    {
        var ball = cueBallModel.ball!;
        var radius = camera.GetScreenBallRadius(ball.radius, ball.viewTransform.position);
        var (left, right, bottom) = GetWallsScreenBorder();
        return participantIndex == controllingParticipantModel.localPlayerIndex
            ? new Vector2(left, bottom) + radius * _localParticipantScreenPositionOffset
            : new Vector2(right, bottom) + radius * _opponentParticipantScreenPositionOffset;
    }

    private (float left, float right, float bottom) GetWallsScreenBorder()
    {
        var (size, center) = (table.walls.size / 2, table.walls.position);
        var leftUp = camera.GetScreenPosition(center + new Vector3(-size.X, 0, size.Y));
        var rightBottom = camera.GetScreenPosition(center + new Vector3(size.X, 0, -size.Y));
        return (leftUp.X, rightBottom.X, rightBottom.Y);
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
