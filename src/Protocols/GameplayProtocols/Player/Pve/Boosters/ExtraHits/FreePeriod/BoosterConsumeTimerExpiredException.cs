/*
 * Reports an extra hits use refused because its free period ended.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.FreePeriod;

public sealed class BoosterConsumeTimerExpiredException() : Exception("Cant consume booster - timer expired");
