using Common.Core.Common.Ui;
using Common.Core.Configuration;
using Common.DataTypes;
using Common.Sounds;

namespace Client.Core.Messages;

/// <summary>A large announcement in the middle of the screen.</summary>
/// <param name="viewConfigKey">Says which view shows it.</param>
public abstract record BilliardCoreMessage(string viewConfigKey)
{
    public virtual bool isSkippable => true;
    public virtual string uiSoundName => sounds.inARowSoundName;

    protected static SoundsConfig sounds => CoreConfigurationStaticContainer.instance.soundsConfig;
}

/// <param name="isOpponentTurn">Whose turn it is now.</param>
/// <param name="coreParametersBoosterInfoWidgetContext">None when that side has no booster.</param>
public sealed record BilliardTurnChangedCoreMessage(
    bool isOpponentTurn, CoreParametersBoosterInfoWidget.Context? coreParametersBoosterInfoWidgetContext)
    : BilliardCoreMessage("TurnChanged")
{
    public override string uiSoundName => isOpponentTurn ? sounds.opponentTurnSoundName : sounds.playerTurnSoundName;
}

/// <param name="hasPlayerBallInHand">False when the opponent has it; none when the foul has ended the match.</param>
public sealed record BilliardCoreFallReasonMessage(FallReason fallReason, bool? hasPlayerBallInHand = null) : BilliardCoreMessage("CoreFallReason")
{
    public override string uiSoundName => sounds.foulSoundName;
}

/// <summary>The balls that the local player has to pot from now on.</summary>
public sealed record Pool8BallsTypeDefinedCoreMessage(PlayerBallsTargets ballsTargets) : BilliardCoreMessage("Pool8BallsType")
{
    public override string uiSoundName => sounds.ballTypeDefinedSoundName;
}

public sealed record StreakCoreWarning(int streak) : BilliardCoreMessage("Streak");

public sealed record BilliardCorePerfectRowWarning() : BilliardCoreMessage("PerfectRow");

/// <summary>The winner cleared the table before the opponent had a turn.</summary>
public sealed record BilliardCoreDenialMessage() : BilliardCoreMessage("CoreDenial");

public sealed record BilliardCoreWinnerMessage() : BilliardCoreMessage("Winner")
{
    public override string uiSoundName => sounds.fireworksLoopSoundName;
}

/// <summary>Teaches the player to call pockets.</summary>
public sealed record PoolCallingPocketMessage(PoolCallingPocketMessage.CallingType callingType)
    : BilliardCoreMessage("CallingPocket")
{
    public override bool isSkippable => false;
    public override string uiSoundName => sounds.ballTypeDefinedSoundName;

    public enum CallingType
    {
        Ball8 = 0,
        All = 1,
    }
}
