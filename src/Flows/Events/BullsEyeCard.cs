using System.Collections;
using Client.Scenarios.BullsEye;
using Client.Ui.Views.Events;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

internal sealed class BullsEyeCard(LobbyMainFlowScenariosContext lobby) : EventCard
{
    private readonly Player.IPlayer _player = lobby.player;

    protected override DateTime? nextRotation => _player.bullsEyeModel.isAvailable ? _player.bullsEyeModel.nextRotationUtc : null;

    public override IEnumerator Open(IStashMenuPoxy menuStash) => new SessionScenario(lobby).Process(menuStash);

    protected override BaseEventCardView CreateView() => _player switch
    {
        { bullsEyeModel.isAvailable: false } => new UnavailableCardView { unlockRating = _player.bullsEyeModel.unlockRating },
        { bullsEyeFreeTokensModel.tokensAmount: > 0 } => new FreeAttemptCardView(),
        { bullsEyePaidTokensModel.tokensAmount: > 0 and var tokens } => new PaidAttemptEyeCardView { tokensAmount = tokens },
        _ => new WaitForRotationCardView
        {
            nextRotationTimeProvider = lobby.scenariosContext.timerDataModel.CountDownTo(_player.bullsEyeModel.nextRotationUtc),
        },
    };
}
