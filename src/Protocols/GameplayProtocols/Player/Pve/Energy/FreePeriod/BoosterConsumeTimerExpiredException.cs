/*
 * Reports an energy use refused because its free period ended.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.FreePeriod;

public sealed class BoosterConsumeTimerExpiredException() : Exception("Cant consume booster - timer expired");
