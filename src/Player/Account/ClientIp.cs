/*
 * Looks up the device's public address in a process of its own and sends it to the server. Report
 * starts that process only on request; Send waits for the lookup and picks the message by the form
 * of the address.
 */
using System.Collections;
using Common.GameplayProtocols.Player.ClientIp;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;

namespace Client.Player.ClientIp;

/// <summary>Tells the server the device's public address, when it wants to know and the address can be found.</summary>
public static class PlayerComponent
{
    public static void Report(PlayerContext context, IProcessor parallelProcessor, PublicIpProvider publicIpProvider, ServerContext state)
    {
        if (state.requested)
            parallelProcessor.StartProcess(() => Send(context.GetSender<IServer.ISender>(), publicIpProvider));
    }

    private static IEnumerator Send(IServer.ISender server, PublicIpProvider publicIpProvider)
    {
        var address = publicIpProvider.RequestPublicIp();
        yield return address.WaitFinishedProcess();
        // After a failed lookup nothing is sent, not even an empty answer.
        if (address.isFailed)
            yield break;
        // The text goes out either way; the number goes along only if the address converts to one.
        if (IpAddressConverter.ConvertToUInt(address.result, out var number))
            server.SendClientIpWithV4Int(address.result.ToString(), number);
        else
            server.SendClientIp(address.result.ToString());
    }
}
