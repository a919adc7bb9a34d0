/*
 * Copies the nickname, the club and the linked accounts to the support service, at once and after
 * each matching event.
 */
using Client.Services.Supportico;

namespace Client.Player;

/// <summary>A request to support says who is asking.</summary>
internal static class SupporticoContextUpdater
{
    /// <summary>
    /// Call it once per player: the handlers stay subscribed, so a second call would send each
    /// later change twice.
    /// </summary>
    public static void Watch(IPlayer player, IController supportico)
    {
        // The events tell only of later changes, so the present values are sent first.
        SetNickname();
        SetClub();
        SetExternalAuthorizations();
        player.nicknameEvents.onNicknameChanged += SetNickname;
        player.clubsEvents.onNextClubUnlocked += SetClub;
        player.facebookEvents.onUserAttached += SetExternalAuthorizations;
        player.signInWithAppleEvents.onUserAttached += SetExternalAuthorizations;

        void SetNickname() => supportico.SetNickname(player.nicknameModel.nickname);

        void SetClub() => supportico.SetClub(player.clubsModel.maxUnlockedClubIndex);

        // Built anew from both models, so that an event of one account keeps the flag of the
        // other.
        void SetExternalAuthorizations() => supportico.SetExternalAuthorizations(
            (player.facebookModel.isAttached ? ExternalAuthorizations.Facebook : ExternalAuthorizations.None)
            | (player.signInWithAppleModel.isAttached ? ExternalAuthorizations.SignInWithApple : ExternalAuthorizations.None));
    }
}
