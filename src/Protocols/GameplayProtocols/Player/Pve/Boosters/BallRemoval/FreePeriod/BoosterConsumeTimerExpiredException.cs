/*
 * Reports a ball removal use refused because its free period ended.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.FreePeriod;

public sealed class BoosterConsumeTimerExpiredException() : Exception("Cant consume booster - timer expired");
