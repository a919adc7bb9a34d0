/*
 * Reports an extra accuracy use refused because its free period ended.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.FreePeriod;

public sealed class BoosterConsumeTimerExpiredException() : Exception("Cant consume booster - timer expired");
