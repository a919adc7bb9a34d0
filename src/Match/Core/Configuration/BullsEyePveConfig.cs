using System.Numerics;
using Orvex;

namespace Common.Core.Configuration;

public class BullsEyePveConfig
{
    public string sceneName { get; init; } = null!;

    /// <summary>By the player's current table.</summary>
    public BullsEyeTableConfig[] bullsEyeTableConfigs { get; init; } = [];
    public string tableVisualizationTemplatePath { get; init; } = null!;
}

/// <summary>One attempt to roll a ball into a target drawn on the cloth. Lengths are in metres.</summary>
public class BullsEyeTableConfig
{
    public BallPosition[] ballsPositions = [];
    public float minPositionShift;
    public float maxPositionShift;
    public float ballRadius;

    /// <summary>In degrees.</summary>
    public Vector3 baseRotation;

    // ball view ids
    public string cueBallId = null!;
    public string objectBallId = null!;

    public Vector2 targetPosition;

    /// <summary>The circles of the target, by reward.</summary>
    public float[] targetAreaRadiuses = [];
    public Sprite freeWallsSprite = null!;
    public Sprite paidWallsSprite = null!;
}
