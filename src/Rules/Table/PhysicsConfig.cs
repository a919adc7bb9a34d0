using Billiard.Physics;
using Common.Matchmaking.Configs.Tables;
using Quelnum;
using TableConfig = Common.Core.Configuration.Table.TableConfig;

namespace Common.Core.Configuration;

/// <summary>How balls roll and bounce. Lengths are in metres, times in seconds.</summary>
public class PhysicsConfig
{
    public float linearDamping;
    public float angularDamping;
    public float angularDampingSpin;

    /// <summary>The struck ball's share of the approach speed.</summary>
    public float ballBallRecoveryFactor;
    public float ballFrozenBallRecoveryFactor;
    public float ballWallRecoveryFactor;
    public float sleepVelocityTreshold;
    public float wallFriction;
    public float timeStep;
    public int maxSubSteps;
    public float maxSpeed;
    public float maxBallRadius;
}

/// <summary>Turns the match's configuration into that of the physics. Every float keeps its bits.</summary>
public static class ConfigPhysicsHelpers
{
    public static BilliardPhysicsConfig GetPhysicsConfig(PhysicsConfig config) => new()
    {
        linearDamping = (quelnum)config.linearDamping,
        angularDamping = (quelnum)config.angularDamping,
        angularDampingSpin = (quelnum)config.angularDampingSpin,
        ballBallRecoveryFactor = (quelnum)config.ballBallRecoveryFactor,
        ballFrozenBallRecoveryFactor = (quelnum)config.ballFrozenBallRecoveryFactor,
        ballWallRecoveryFactor = (quelnum)config.ballWallRecoveryFactor,
        sleepVelocityTreshold = (quelnum)config.sleepVelocityTreshold,
        wallFriction = (quelnum)config.wallFriction,
        timeStep = (quelnum)config.timeStep,
        maxSubSteps = config.maxSubSteps,
        maxSpeed = (quelnum)config.maxSpeed,
        maxBallRadius = (quelnum)config.maxBallRadius,
    };

    public static BilliardTableConfig GetTableConfig(TableConfig config)
    {
        var table = Converter.Convert(TableConfig.GetRawTableConfig(config).billiardTableConfig);
        table.pocketToWallBindings = (config.pocketToWallBindings ?? [])
            .ToDictionary(binding => binding.pocketId, binding => binding.wallId);
        return table;
    }
}
