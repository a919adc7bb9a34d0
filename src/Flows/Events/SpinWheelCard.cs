using System.Collections;
using Client.Scenarios.SpinWheel;
using Client.Ui.Views.Events;
using Common.DataTypes;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

internal sealed class SpinWheelCard(LobbyMainFlowScenariosContext lobby) : EventCard
{
    private readonly Player.SpinWheel.IModel _model = lobby.player.spinWheelModel;

    protected override DateTime? nextRotation => _model.isAvailable ? _model.nextRotationUtc : null;

    public override IEnumerator Open(IStashMenuPoxy menuStash) => new SpinWheelScenario(lobby).Process();

    protected override BaseEventCardView CreateView() => lobby.scenariosContext.spinWheelDataModel switch
    {
        _ when !_model.isAvailable => new UnavailableSpinWheelCardView { unlockRating = _model.unlockRating },
        var wheel when wheel.HasFreeSpin() => new FreeAttemptSpinWheelCardView(),
        var wheel when wheel.CanSpinForTickets(WheelType.Basic) => new BasicAttemptSpinWheelCardView { ticketCount = wheel.GetStoredTickets(WheelType.Basic) },
        var wheel when wheel.CanSpinForTickets(WheelType.Premium) => new PremiumAttemptSpinWheelCardView { ticketCount = wheel.GetStoredTickets(WheelType.Premium) },
        _ => new WaitForRotationSpinWheelCardView
        {
            nextRotationTimeProvider = lobby.scenariosContext.timerDataModel.CountDownTo(_model.nextRotationUtc),
        },
    };
}
