/*
 * Declares the calls that move a client through the states of a match. The sender can follow each
 * call through its operation; the receiver handles it at once and returns nothing, so both sides
 * must change together.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.GameState;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetStateResult(DateTime timestamp, MatchStateResult matchMatchState);
        IAsyncOperation SetNewState(DateTime timestamp, NewMatchState newMatchState);
        IAsyncOperation SetGameBegun();
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetStateResult(DateTime timestamp, MatchStateResult matchMatchState);
        void SetNewState(DateTime timestamp, NewMatchState newMatchState);
        void SetGameBegun();
    }
}
