/*
 * Reports a full refill refused because energy is already full.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

public sealed class EnergyIsFullException() : Exception("Cant buy full recharge - amount is full");
