using System.Collections;
using Common.GameplayProtocols.Player.InstallReferrer;
using QuarnMobile.Processes;
using Attribution = QuarnMobile.TrackWell.IModel;

namespace Client.Player.InstallReferrer;

/// <summary>Tells the server where the install came from, when it wants to know and as soon as that is known.</summary>
public static class PlayerComponent
{
    public static void Report(PlayerContext context, IProcessor parallelProcessor, Attribution trackWellModel, ServerContext state)
    {
        if (state.requested && trackWellModel.initialized)
            parallelProcessor.StartProcess(() => Send(context.GetSender<IServer.ISender>(), trackWellModel));
    }

    private static IEnumerator Send(IServer.ISender server, Attribution trackWellModel)
    {
        while (!trackWellModel.HasInstallReferrerRequestResult())
            yield return null;
        if (trackWellModel.IsInstallReferrerRequestSuccessResult())
            server.SetInstallReferrer(trackWellModel.GetInstallReferrer()!);
    }
}
