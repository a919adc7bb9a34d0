/*
 * Declares the authorization requests twice, as the caller starts them and as the executor answers
 * them. The ProvideAccount methods yield an account with a session, and Login yields a session for
 * a token that the caller already has.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;

namespace Common.PlayerAuthorization;

public interface IRequest : IRpcRequestProtocol<IRequest.ICaller, IRequest.IExecutor>
{
    public interface ICaller : IRpcRequestCaller
    {
        /// <summary>
        /// Needs no external identity, unlike the three methods below, which add a user id and a
        /// token to the same account data.
        /// </summary>
        IAsyncOperation<RegistrationInfo> ProvideAccountAndLogin(AccountCreationInfo accountCreationInfo);
        IAsyncOperation<RegistrationInfo> ProvideAccountByFacebookOAuthAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<RegistrationInfo> ProvideAccountByFacebookOpenIdAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<RegistrationInfo> ProvideAccountBySignInWithAppleAndLogin(AccountCreationInfo accountCreationInfo, string userId, string token);
        IAsyncOperation<ExistingAccount> GetAccountByNickname(string nickname);
        IAsyncOperation<PlayerServerClientInfo> Login(string loginToken);
    }

    /// <summary>
    /// Each method repeats one of ICaller with the result holder put first, because an iterator
    /// returns steps and cannot return the answer itself. A change to a signature must be made on
    /// both sides.
    /// </summary>
    public interface IExecutor : IRpcRequestExecutor
    {
        IEnumerator ProvideAccountAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo);
        IEnumerator ProvideAccountByFacebookOAuthAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);
        IEnumerator ProvideAccountByFacebookOpenIdAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);
        IEnumerator ProvideAccountBySignInWithAppleAndLogin(RpcResult<RegistrationInfo> result, AccountCreationInfo accountCreationInfo, string userId, string token);

        /// <summary>Gives another player's login token away, so it must refuse every caller who may not use cheats.</summary>
        IEnumerator GetAccountByNickname(RpcResult<ExistingAccount> result, string nickname);

        IEnumerator Login(RpcResult<PlayerServerClientInfo> result, string loginToken);
    }
}
