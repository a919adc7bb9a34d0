/*
 * Requests wheel spins. The three calls take no arguments, so the choice of method alone tells
 * which wheel is spun and whether for free; the outcome comes back as an AppliedReward.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SpinWheel;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<AppliedReward> SpinBasicWheelForFree();
        IAsyncOperation<AppliedReward> SpinBasicWheel();
        IAsyncOperation<AppliedReward> SpinPremiumWheel();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SpinBasicWheelForFree(RpcResult<AppliedReward> result);
        IEnumerator SpinBasicWheel(RpcResult<AppliedReward> result);
        IEnumerator SpinPremiumWheel(RpcResult<AppliedReward> result);
    }
}
