using Common.Core.Components.ControlState;
using Common.Core.Configuration.Pockets;
using Common.Core.Visualizers.Table;
using CalledPocket = Common.Core.Components.CalledPocket;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;

namespace Common.Core.Processes.PocketsHighlighting;

/// <summary>Shows the called pocket in the colour of the player who called it.</summary>
public sealed class PocketsHighlighting(ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
    CalledPocket.IModel calledPocketModel, IModel controlStateModel, IEvents controlStateEvents,
    IReadOnlyList<IPocketBinding> pocketsPockets, Highlight pocketsHighlightConfig)
    : PocketsHighlightingLegacy(calledPocketModel, controlStateModel, controlStateEvents, pocketsPockets,
        pocket => pocket.SetCalledColor(controllingParticipantModel.isPlayerTurn
            ? pocketsHighlightConfig.localPlayerColor
            : pocketsHighlightConfig.opponentColor));
