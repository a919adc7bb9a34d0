using Client.Ui.LobbyTopMenu;
using Orvex;

namespace Client.Scenarios.TopPanels;

/// <summary>Where rewards fly to, from the first time that the panel was open.</summary>
public sealed class LobbyTopMenuSlotAnchors
{
    private LobbyTopMenu? _menu;

    public Transform softCurrencySlotAnchorTransform => menu.softCurrencySlotWidget.fxAnchor;
    public Transform hardCurrencySlotAnchorTransform => menu.hardCurrencySlotWidget.fxAnchor;
    public Transform clubPointsSlotAnchorTransform => menu.clubsPointsSlotWidget.fxAnchor;
    public Transform cuesProgressionPointsSlotAnchorTransform => menu.cuesProgressPointsSlotWidget.fxAnchor;

    private LobbyTopMenu menu => _menu ?? throw new Exception("LobbyTopMenuSlotAnchors not initializes");

    public void Init(LobbyTopMenu lobbyTopMenu) => _menu = lobbyTopMenu;
}
