/*
 * Names the buffs a client can buy or spend; numbering differs from BuffType.
 */
namespace Common.GameplayProtocols.Player.Pve.CoreTransmitter;

public enum SpendableBuffType
{
    DragCueBall = 0,
    BlastHit = 1,
    ReverseStep = 2,
    RemoveClosedPocket = 3,
}
