/*
 * Carries the purchases and spending a client reports during a match. Calls about attempts and
 * buffs name the match and a simulation id, while cue calls name just the cue. Sender methods
 * return an operation to await, and the receiver answers each with a coroutine.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.CoreTransmitter;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation BuyAttempts(string matchId, int simulationId);
        IAsyncOperation BuyBuff(SpendableBuffType buffType, string matchId, int simulationId);
        IAsyncOperation ConsumeBuff(SpendableBuffType buffType, string matchId, int simulationId);
        IAsyncOperation RechargeCue(string cueKey);
        IAsyncOperation ConsumeCueCharge(string cueKey);
        IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoChargeUp);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator BuyAttempts(string matchId, int simulationId);
        IEnumerator BuyBuff(SpendableBuffType buffType, string matchId, int simulationId);
        IEnumerator ConsumeBuff(SpendableBuffType buffType, string matchId, int simulationId);
        IEnumerator RechargeCue(string cueKey);
        IEnumerator ConsumeCueCharge(string cueKey);
        IEnumerator SetAutoChargeUp(string cueKey, bool isAutoChargeUp);
    }
}

/// <summary>
/// Convert to MatchServerContext.BuffType by name, not by number: DragCueBall is 0 here but 2
/// there, where 0 is AddAttempt.
/// </summary>
public enum SpendableBuffType
{
    DragCueBall = 0,
    BlastHit = 1,
    ReverseStep = 2,
    RemoveClosedPocket = 3,
}
