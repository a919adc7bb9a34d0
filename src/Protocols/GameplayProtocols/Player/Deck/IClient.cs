/*
 * Tells the client which cue, assistant or booster is now selected. Every message changes one
 * choice and leaves the others alone. Clearing the booster has its own message, so the select call
 * never needs a null key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Deck;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SelectCue(RpcBatch batch, string cueKey);
        void SelectAssistant(RpcBatch batch, string assistantKey);
        void SelectCoreParametersBooster(RpcBatch batch, string coreParametersBoosterKey);
        void UnselectCoreParametersBooster(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SelectCue(string cueKey);
        void SelectAssistant(string assistantKey);
        void SelectCoreParametersBooster(string coreParametersBoosterKey);
        void UnselectCoreParametersBooster();
    }
}
